/*
 * Runs the project's checks and adds their results to one shared tally, which decides the exit
 * code. Builds, types and lint run side by side first; the unit tests follow, together with the
 * phone checks if asked for. The size check and the walks need the browser bundle, so they are
 * left out when it fails to build.
 */
import { readFileSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { runWalks } from "../e2e/harness/runWalks";
import { buildWeb, dist } from "./buildWeb";
import { bundleLimit, firstBundleSize } from "./firstBundle";
import { compileForHermes, exportPhoneBundles, startOnPhone } from "./phoneBundles";
import { checkPhoneProjects } from "./phoneProjects";
import { run } from "./processes";

const total = { passed: 0, failed: 0 };

/**
 * Takes work that has already started, so several checks can overlap. A rejection isn't counted
 * here but passes to the caller.
 */
const check = async (name: string, work: Promise<{ ok: boolean; output: string }>) => {
  const start = Date.now();
  const { ok, output } = await work;
  total[ok ? "passed" : "failed"]++;
  console.log(`${ok ? "ok    " : "FAILED"} ${name} (${Math.round((Date.now() - start) / 1000)} s)`);
  if (!ok) console.log(output);
  return ok;
};

const unitTests = async () => {
  const report = join(tmpdir(), `readvane-tests-${process.pid}.json`);
  const { ok, output } = await run("jest", ["--ci", "--silent", "--json", `--outputFile=${report}`], {
    env: { CI: "1" },
  });
  try {
    const { numPassedTests, numFailedTests, numRuntimeErrorTestSuites } = JSON.parse(
      readFileSync(report, "utf8"),
    );
    // With 40 passed tests, 2 failed ones and 1 suite that broke, this adds 40 and 3.
    total.passed += numPassedTests;
    // A run can fail without a failed test: a file that can't be read, a coverage limit.
    total.failed += Math.max(numFailedTests + numRuntimeErrorTestSuites, ok ? 0 : 1);
    console.log(`${ok ? "ok    " : "FAILED"} unit and component tests: ${numPassedTests}`);
  } catch {
    // Without a readable report, the whole run counts as one failure.
    total.failed++;
  }
  rmSync(report, { force: true });
  if (!ok) console.log(output.replace(/^PASS .*\n/gm, "").replace(/^\{"numFailedTestSuites.*$/m, ""));
};

const walkThrough = async () => {
  try {
    const { passed, failed } = await runWalks();
    total.passed += passed;
    total.failed += failed;
  } catch (error) {
    // No browser, or a walk that can't be read: the other results still count.
    total.failed++;
    console.log("FAILED walks", error);
  }
};

const smallStart = async () => {
  // Rounding comes before the comparison, so 0.4 KB above a whole-number limit still passes.
  const size = Math.round(firstBundleSize(dist));
  return { ok: size <= bundleLimit, output: `It has ${size} KB. "npm run bench" lists what it is made of.` };
};

const phones = async () => {
  const folder = join(tmpdir(), `readvane-phones-${process.pid}`);
  // Not awaited yet, so that it runs alongside the export; the last line collects it.
  const projects = check("projects for iOS and Android", checkPhoneProjects());
  if (await check("bundles for iOS and Android", exportPhoneBundles(folder))) {
    const checks = (["ios", "android"] as const).flatMap((platform) => [
      check(`start on ${platform}`, startOnPhone(folder, platform)),
      check(`bytecode for ${platform}`, compileForHermes(folder, platform)),
    ]);
    // Both platforms read the exported folder, so it can only be removed once these have ended.
    await Promise.all(checks);
  }
  rmSync(folder, { recursive: true, force: true });
  await projects;
};

/** `--phones` bundles the app for the phones too, starts it, and checks their projects. */
const test = async () => {
  const [built] = await Promise.all([
    check("bundle for the browser", buildWeb()),
    check("types for phones, club and scripts", run("tsc", ["--noEmit", "-p", "tsconfig.json"])),
    check("types for the browser", run("tsc", ["--noEmit", "-p", "tsconfig.web.json"])),
    check("lint and format", run("biome", ["ci", "--colors=off", "."])),
  ]);
  // Without the flag, `false` stands in the list, and `Promise.all` accepts it as already done.
  await Promise.all([unitTests(), process.argv.includes("--phones") && phones()]);
  if (built) {
    await check(`first bundle of ${bundleLimit} KB at most`, smallStart());
    await walkThrough();
  }
  console.log(`${total.passed} passed, ${total.failed} failed`);
  process.exit(total.failed ? 1 : 0);
};

void test();
