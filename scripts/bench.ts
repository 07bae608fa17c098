import { mkdtempSync, readFileSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { gzipSync } from "node:zlib";
import { type Browser, chromium } from "playwright-core";
import { startClub } from "../club/server";
import { findBrowser } from "./browser";
import { buildWeb, dist } from "./buildWeb";
import { quietBuild, run } from "./processes";

const listLength = 2000;
const rounds = 5;

/** Bundles one of benchPages/ into a folder that the club can serve in place of the app. */
const buildPage = async (name: string) => {
  const folder = mkdtempSync(join(tmpdir(), "readvane-bench-"));
  const files = ["--bundle-output", join(folder, "page.js"), "--assets-dest", folder];
  const entry = ["--entry-file", `scripts/benchPages/${name}.tsx`, "--platform", "web", "--dev", "false"];
  const built = await run("expo", ["export:embed", ...entry, ...files], { env: quietBuild });
  if (!built.ok) throw new Error(built.output);
  const html = readFileSync(join(dist, "index.html"), "utf8");
  writeFileSync(join(folder, "index.html"), html.replace(/src="[^"]+\.js"/, 'src="/page.js"'));
  return folder;
};

/** The scripts that the page names are those loaded before anything shows. */
const firstBundle = (folder: string) => {
  const sources = [...readFileSync(join(folder, "index.html"), "utf8").matchAll(/<script src="([^"]+)"/g)];
  return sources.reduce((sum, [, file]) => sum + gzipSync(readFileSync(join(folder, file ?? ""))).length, 0);
};

const timeToFirstControl = async (browser: Browser, url: string) => {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  const start = Date.now();
  await page.goto(url, { waitUntil: "commit" });
  await page.getByRole("button").filter({ visible: true }).first().waitFor();
  const time = Date.now() - start;
  await context.close();
  return time;
};

const median = (values: number[]) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0;

const longTasks = async (browser: Browser, url: string) => {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  await page.goto(url);
  await page.getByRole("button").first().waitFor();
  await page.waitForTimeout(1000);
  await page.evaluate(`window.tasks = [];
    new PerformanceObserver((list) => tasks.push(...list.getEntries().map((task) => task.duration)))
      .observe({ type: "longtask" })`);
  await page.mouse.move(195, 500);
  for (let turn = 0; turn < 100; turn++) {
    await page.mouse.wheel(0, 600);
    await page.waitForTimeout(30);
  }
  const tasks: number[] = await page.evaluate("tasks");
  await page.close();
  return tasks;
};

const bench = async () => {
  const built = await buildWeb();
  if (!built.ok) throw new Error(built.output);
  const folders = { empty: await buildPage("emptyPage"), titles: await buildPage("titleList") };
  const app = await startClub({ port: 0, dist });
  const empty = await startClub({ port: 0, dist: folders.empty });
  const titles = await startClub({ port: 0, dist: folders.titles });
  const browser = await chromium.launch({ executablePath: await findBrowser(), args: ["--no-sandbox"] });

  const sizes = [dist, folders.empty].map((folder) => `${Math.round(firstBundle(folder) / 1024)} KB`);
  console.log(`First bundle (gzip): ${sizes[0]}; an empty page has ${sizes[1]}`);

  const times = { app: [] as number[], empty: [] as number[] };
  for (let round = 0; round < rounds; round++) {
    times.empty.push(await timeToFirstControl(browser, empty.url));
    times.app.push(await timeToFirstControl(browser, app.url));
  }
  const [own, least] = [median(times.app), median(times.empty)];
  console.log(
    `First usable screen: ${own} ms, ${(own / least).toFixed(1)} times an empty page (${least} ms)`,
  );

  titles.club.reset({ catalogueSize: listLength });
  const tasks = await longTasks(browser, titles.url);
  const longest = Math.round(Math.max(0, ...tasks));
  console.log(`Scrolling ${listLength} titles: ${tasks.length} long tasks, the longest ${longest} ms`);

  await browser.close();
  for (const folder of Object.values(folders)) rmSync(folder, { recursive: true });
  process.exit();
};

void bench();
