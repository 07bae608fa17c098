/*
 * Builds the app for the web, then prints the size of its first bundle and how long pages take to
 * open, fill and scroll. The export has to come first, since the extra pages borrow its index.html
 * and the clubs serve its folder. Each measurement starts a club of its own, and the results go to
 * the console. Only the size of the bundle decides whether the run fails; the times are printed
 * beside their aims.
 */
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { type Browser, chromium } from "playwright-core";
import { startClub } from "../club/server";
import { tellBrowsing } from "./benchBrowsing";
import { signedIn, stallsWhileScrolling, timesToShow, timeToControl } from "./benchTimes";
import { findBrowser } from "./browser";
import { postponeSharedFile } from "./buildWeb";
import { bundleLimit, firstBundleContents, firstBundleSize } from "./firstBundle";
import { quietBuild, run } from "./processes";

const listLength = 2000;
const rounds = 7;
const slowRounds = 3;
/**
 * Everything built goes into this new folder, which is removed when the process ends.
 */
const root = mkdtempSync(join(tmpdir(), "readvane-bench-"));
const app = join(root, "app");

const expo = async (command: string, ...options: string[]) => {
  const built = await run("expo", [command, "--platform", "web", ...options], { env: quietBuild });
  if (!built.ok) throw new Error(built.output);
};

/** Bundles one of benchPages/ into a folder that the club can serve in place of the app. */
const buildPage = async (name: string) => {
  const folder = join(root, name);
  const files = ["--bundle-output", join(folder, "page.js"), "--assets-dest", folder];
  await expo("export:embed", "--entry-file", `scripts/benchPages/${name}.tsx`, "--dev", "false", ...files);
  const html = readFileSync(join(app, "index.html"), "utf8");
  // Only the first script's address is replaced, so the page loads its own bundle in place of the
  // app's. The start element loses its id and is hidden, so it can't be taken for the page's own
  // content.
  writeFileSync(
    join(folder, "index.html"),
    html.replace(/src="[^"]+\.js"/, 'src="/page.js"').replace('id="start"', "hidden"),
  );
  return folder;
};

const tellContents = () => {
  const total = firstBundleSize(app);
  console.log(`First bundle: ${Math.round(total)} KB compressed, of ${bundleLimit}`);
  const contents = firstBundleContents(app);
  for (const { name, size } of contents.filter(({ size }) => size >= 2)) {
    console.log(`${size.toFixed(1).padStart(7)}  ${name}`);
  }
  // Hands back the verdict instead of stopping, so the times are still measured when the bundle is
  // too large.
  return total <= bundleLimit;
};

/**
 * Sorts the given list in place and takes the middle: place 3 of 7 rounds, place 1 of 3. An even
 * number gives the upper of the two middle values, an empty list 0.
 */
const median = (values: number[]) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0;

/** Starts a club that serves the app. The script `before` signs one of its members in. */
const startWithMember = async (isCompressed = false) => {
  const { club, url } = await startClub({ port: 0, dist: app, isCompressed });
  const member = Object.values(club.state.accounts).find(
    ({ account }) => account.email === "member@example.com",
  );
  if (!member) throw new Error("The club's seed has no member");
  // The name of the session is the token that the script from signedIn is given, so the two must
  // match.
  club.state.sessions.bench = member.account.id;
  return { club, url, before: signedIn("bench", member.account.id) };
};

const tellTimes = async (browser: Browser) => {
  const empty = await startClub({ port: 0, dist: await buildPage("emptyPage") });
  const { url, before } = await startWithMember();
  const openings = {
    "an empty page": () => timeToControl(browser, empty.url, "Empty"),
    "a visitor's first page": () => timeToControl(browser, url, "Get Started"),
    "a member's home": () => timeToControl(browser, url, "Make my RDVN", { before }),
  };
  // Each page gets a list of its own; one shared list would mix their times.
  const times = Object.keys(openings).map((): number[] => []);
  // The pages take turns, so that a busy moment of the machine slows all of them.
  for (let round = 0; round < rounds; round++) {
    for (const [i, open] of Object.values(openings).entries()) times[i]?.push(await open());
  }
  const medians = times.map(median);
  for (const [i, name] of Object.keys(openings).entries()) {
    // The empty page is the first opening, so its median is the measure for the others: 300 ms
    // against 100 ms prints 3.00.
    const [time = 0, least = 1] = [medians[i], medians[0]];
    console.log(`Opening ${name}: ${Math.round(time)} ms, ${(time / least).toFixed(2)} times the empty page`);
  }
};

const tellSlowLine = async (browser: Browser) => {
  const { url, before } = await startWithMember(true);
  const openings = [
    { name: "a visitor's first page", control: "Get Started", before: "", aim: 4.5 },
    { name: "a member's home", control: "Make my RDVN", before, aim: 5.8 },
  ];
  for (const { name, control, before, aim } of openings) {
    const times: number[] = [];
    for (let round = 0; round < slowRounds; round++) {
      times.push(await timeToControl(browser, url, control, { before, isSlow: true }));
    }
    console.log(`On a slow line, ${name}: ${(median(times) / 1000).toFixed(1)} s, of ${aim}`);
  }
};

const tellSlowAnswers = async (browser: Browser) => {
  const { club, url, before } = await startWithMember();
  const books = club.state.categories["current-features"]?.children ?? [];
  // The month's heading comes first, then the same button once for each book. Place 0 of a row is
  // therefore the heading, 1 the first book and -1 the last.
  const names = [`${club.currentCycle.label} books`, ...books.map(() => "Make my RDVN")];
  const rows: number[][] = [];
  for (let round = 0; round < slowRounds; round++) {
    rows.push(await timesToShow(browser, url, names, { before, answerMs: 1000 }));
  }
  const seconds = (place: number) => (median(rows.map((row) => row.at(place) ?? 0)) / 1000).toFixed(1);
  console.log(
    `With a second for each answer: the month's page ${seconds(0)} s, of 3; the first book ${seconds(1)} s, of 4.5; ` +
      `the last of the month's books ${seconds(-1)} s, of 5.5`,
  );
};

const tellScrolling = async (browser: Browser) => {
  const { club, url } = await startClub({ port: 0, dist: await buildPage("titleList") });
  // Comes before the page is opened, so that the list is long from its first load.
  club.reset({ catalogueSize: listLength });
  const stalls = await stallsWhileScrolling(browser, url);
  // The 0 keeps the result sensible when there were no stalls, as the maximum of nothing is
  // -Infinity.
  const longest = Math.round(Math.max(0, ...stalls));
  console.log(`Scrolling ${listLength} titles: ${stalls.length} stalls, the longest ${longest} ms`);
};

const bench = async () => {
  await expo("export", "--source-maps", "--output-dir", app);
  postponeSharedFile(app);
  const isSmallEnough = tellContents();
  const browser = await chromium.launch({ executablePath: await findBrowser(), args: ["--no-sandbox"] });
  await tellTimes(browser);
  await tellSlowLine(browser);
  await tellSlowAnswers(browser);
  await tellScrolling(browser);
  await tellBrowsing(browser, app, listLength);
  await browser.close();
  if (!isSmallEnough) console.log(`FAILED The first bundle is over ${bundleLimit} KB`);
  // An explicit exit is needed, since the clubs started above are still listening and would keep
  // the process alive.
  process.exit(isSmallEnough ? 0 : 1);
};

// Also runs after process.exit, where only synchronous work still gets done, hence rmSync.
process.on("exit", () => rmSync(root, { recursive: true, force: true }));
void bench();
