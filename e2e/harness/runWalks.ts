import { mkdirSync, readdirSync, rmSync } from "node:fs";
import { availableParallelism } from "node:os";
import { join, resolve } from "node:path";
import { type Browser, chromium } from "playwright-core";
import { startClub } from "../../club/server";
import { findBrowser } from "../../scripts/browser";
import { describeFailure } from "./report";
import { type Walk, walks } from "./walk";
import { createWalker, PATIENCE_MS } from "./walker";

const pictures = "e2e/pictures";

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

const load = async (wanted: string): Promise<Walk[]> => {
  const files = readdirSync("e2e", { recursive: true, encoding: "utf8" }).filter((f) =>
    f.endsWith(".walk.ts"),
  );
  for (const file of files.sort()) {
    const before = walks.length;
    await import(resolve("e2e", file));
    for (const one of walks.slice(before)) one.file = file.replace(".walk.ts", "");
  }
  return walks.filter(({ file, name }) => `${file}: ${name}`.toLowerCase().includes(wanted.toLowerCase()));
};

const runOne = async ({ file, name, go }: Walk, browser: Browser) => {
  const start = Date.now();
  // A club for each walk: the last requests of an earlier page can arrive after it has closed.
  const running = await startClub({ port: 0, dist: "dist" });
  const context = await browser.newContext(phone);
  context.setDefaultTimeout(PATIENCE_MS);
  const { walker, unexpectedErrors } = await createWalker(context, running);
  let failure = "";
  try {
    await go(walker);
    failure = unexpectedErrors().join("\n");
  } catch (error) {
    failure = [error instanceof Error ? error.stack : String(error), ...unexpectedErrors()].join("\n");
  }
  const label = `${file}: ${name}`;
  if (failure) {
    const picture = join(pictures, `${label.replace(/[^a-z0-9]+/gi, "-")}.png`);
    await walker.page.screenshot({ path: picture }).catch(() => {});
    const found = await describeFailure(walker.page, running.club);
    console.log(`FAILED ${label}\n${failure}\n${found}\nsee ${picture}\n`);
  } else {
    console.log(`ok     ${label} (${((Date.now() - start) / 1000).toFixed(1)} s)`);
  }
  await context.close();
  await running.close();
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
