import { mkdirSync, readdirSync, rmSync } from "node:fs";
import { availableParallelism } from "node:os";
import { join, resolve } from "node:path";
import { type Browser, type BrowserContext, chromium } from "playwright-core";
import { startClub } from "../../club/server";
import { findBrowser } from "../../scripts/browser";
import { inTime } from "./inTime";
import { describeFailure } from "./report";
import { type RunningClub, type Walk, walks } from "./walk";
import { createWalker, PATIENCE_MS } from "./walker";

const pictures = "e2e/pictures";
/** Far more than any walk needs: it ends those that wait for an answer of a page that hangs. */
const LONGEST_WALK_MS = 300_000;

/** The setting of every walk: a phone of a member in New York. */
const phone = {
  viewport: { width: 390, height: 844 },
  locale: "en-US",
  timezoneId: "America/New_York",
  permissions: ["clipboard-read", "clipboard-write"],
  // Skips animations, which would only take time. A walk about them turns them on: page.emulateMedia({ reducedMotion:
  // null }).
  reducedMotion: "reduce" as const,
};

const labelOf = ({ file, name }: Walk) => `${file}: ${name}`;

const load = async (wanted: string): Promise<Walk[]> => {
  const files = readdirSync("e2e", { recursive: true, encoding: "utf8" }).filter((f) =>
    f.endsWith(".walk.ts"),
  );
  for (const file of files.sort()) {
    const before = walks.length;
    await import(resolve("e2e", file));
    for (const one of walks.slice(before)) one.file = file.replace(".walk.ts", "");
  }
  return walks.filter((one) => labelOf(one).toLowerCase().includes(wanted.toLowerCase()));
};

const stackOf = (error: unknown) => (error instanceof Error ? error.stack : String(error));

/** Goes through the app as the walk says, and returns what went wrong: "" if nothing did. */
const goThrough = async (one: Walk, context: BrowserContext, running: RunningClub) => {
  context.setDefaultTimeout(PATIENCE_MS);
  const { walker, unexpectedErrors } = await inTime(createWalker(context, running), PATIENCE_MS);
  let failure = "";
  try {
    await inTime(one.go(walker), LONGEST_WALK_MS);
    failure = unexpectedErrors().join("\n");
  } catch (error) {
    failure = [stackOf(error), ...unexpectedErrors()].join("\n");
  }
  if (!failure) return "";
  const picture = join(pictures, `${labelOf(one).replace(/[^a-z0-9]+/gi, "-")}.png`);
  await walker.page.screenshot({ path: picture }).catch(() => {});
  return `${failure}\n${await describeFailure(walker.page, running.club)}\nsee ${picture}`;
};

const runOne = async (one: Walk, browser: Browser) => {
  const start = Date.now();
  const closers: (() => Promise<void>)[] = [];
  const open = <Part extends { close: () => Promise<void> }>(part: Promise<Part>) => {
    closers.unshift(async () => (await part).close());
    return inTime(part, PATIENCE_MS);
  };
  let failure = "";
  try {
    // A club for each walk: the last requests of an earlier page can arrive after it has closed.
    const running = await open(startClub({ port: 0, dist: "dist" }));
    failure = await goThrough(one, await open(browser.newContext(phone)), running);
  } catch (error) {
    failure = `The walk's club or page didn't open. ${stackOf(error)}`;
  }
  const seconds = ((Date.now() - start) / 1000).toFixed(1);
  console.log(failure ? `FAILED ${labelOf(one)}\n${failure}\n` : `ok     ${labelOf(one)} (${seconds} s)`);
  // A context that never closes must not keep the run from ending.
  for (const close of closers) await inTime(close(), PATIENCE_MS).catch(() => {});
  return !failure;
};

/** Runs the walks side by side, `wanted` picks some by file and name. */
export const runWalks = async (wanted = ""): Promise<{ passed: number; failed: number }> => {
  rmSync(pictures, { recursive: true, force: true });
  mkdirSync(pictures, { recursive: true });
  const waiting = await load(wanted);
  // CI uses nearly all cores; elsewhere half of them stay free for whoever works on the machine.
  const cores = availableParallelism();
  const lanes = Math.min(waiting.length, Math.max(2, process.env.CI ? cores - 2 : Math.floor(cores / 2)));
  // Containers seldom allow the browser's own sandbox, and the pages are this project's.
  const browser = await chromium.launch({ executablePath: await findBrowser(), args: ["--no-sandbox"] });
  const result = { passed: 0, failed: 0 };
  const walkOn = async () => {
    for (let next = waiting.shift(); next; next = waiting.shift()) {
      result[(await runOne(next, browser)) ? "passed" : "failed"]++;
    }
  };
  await Promise.all(Array.from({ length: lanes }, walkOn));
  await browser.close();
  return result;
};
