import { readdirSync } from "node:fs";
import { join } from "node:path";
import { quietBuild, run } from "./processes";

export type PhonePlatform = "ios" | "android";

/**
 * Builds the release bundles of both phones as plain JavaScript, which Node can run. A build for the stores hands the
 * same text to Hermes' compiler.
 */
export const exportPhoneBundles = (folder: string) => {
  const platforms = ["--platform", "ios", "--platform", "android"];
  return run("expo", ["export", ...platforms, "--no-bytecode", "--no-minify", "--output-dir", folder], {
    env: quietBuild,
  });
};

const bundleOf = (folder: string, platform: PhonePlatform) => {
  const scripts = join(folder, "_expo/static/js", platform);
  return join(scripts, readdirSync(scripts).find((file) => file.endsWith(".js")) ?? "");
};

const compilers: Partial<Record<NodeJS.Platform, string>> = {
  darwin: "osx-bin/hermesc",
  linux: "linux64-bin/hermesc",
  win32: "win64-bin/hermesc.exe",
};

/** Fails on code that Node runs, but Hermes, the phones' JavaScript engine, doesn't compile. */
export const compileForHermes = async (folder: string, platform: PhonePlatform) => {
  const compiler = join("node_modules/hermes-compiler/hermesc", compilers[process.platform] ?? "");
  const bundle = bundleOf(folder, platform);
  const { ok, output } = await run(compiler, ["-O", "-w", "-emit-binary", "-out", `${bundle}.hbc`, bundle]);
  return { ok, output: output.slice(0, 5000) };
};

/** Stops an app with an endless loop, which would block the time limits inside its process. */
const LONGEST_START_MS = 600_000;

/** Runs in a process of its own, so that the app's timers end with it. */
export const startOnPhone = (folder: string, platform: PhonePlatform) =>
  run("node", ["--import", "tsx", "scripts/phoneStart/visit.ts", platform, bundleOf(folder, platform)], {
    timeout: LONGEST_START_MS,
  });
