import { createHash } from "node:crypto";
import { readdirSync, readFileSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { quietBuild, run } from "./processes";

/** The path under which the local club serves pages in place of the member website's. */
export const clubWebsitePath = "website?page=";

export const dist = "dist";
const mark = join(dist, ".sources");

const sources = [
  "metro.config.js",
  "app.json",
  "app.config.ts",
  "babel.config.js",
  "package-lock.json",
  "public",
  "app",
];
// The local club that serves the app receives its event log too, and is the host in the testers' menu.
process.env.EVENT_LOG_ADDRESS ??= "/_club/events";
process.env.DEVELOPMENT_HOSTS_URL ??= "/_club/hosts";
process.env.CLUB_WEBSITE_PATH ??= clubWebsitePath;

const settings = [
  "APP_API_HOST",
  "EVENT_LOG_ADDRESS",
  "IGNORE_LOGS",
  "DEVELOPMENT_HOSTS_URL",
  "CLUB_WEBSITE_PATH",
  "STATIC_ASSET_HOST",
  "FILE_HOST",
];

const fingerprint = () => {
  const hash = createHash("sha1");
  for (const name of settings) hash.update(`${name}=${process.env[name] ?? ""}\n`);
  for (const source of sources) {
    const files = source.includes(".")
      ? [source]
      : readdirSync(source, { recursive: true, withFileTypes: true })
          .filter((entry) => entry.isFile() && !entry.name.includes(".test."))
          .map((entry) => join(entry.parentPath, entry.name))
          .sort();
    for (const file of files) hash.update(file).update(readFileSync(file));
  }
  return hash.digest("hex");
};

const read = (file: string) => {
  try {
    return readFileSync(file, "utf8");
  } catch {
    return "";
  }
};

/**
 * Postpones the script that late chunks share. The bundler makes the page load it first, although no first screen needs
 * it; `platform/lateFiles` loads it later.
 */
export const postponeSharedFile = (folder: string) => {
  const page = join(folder, "index.html");
  const script = /<script src="([^"]*\/__common-[^"]*)" defer><\/script>/;
  const link = '<link as="script" data-shared href="$1">';
  writeFileSync(page, readFileSync(page, "utf8").replace(script, link));
};

/** Builds the browser app into dist/ unless it is there for these very sources. */
export const buildWeb = async (): Promise<{ ok: boolean; output: string }> => {
  const wanted = fingerprint();
  if (read(mark) === wanted) return { ok: true, output: "" };
  const built = await run("expo", ["export", "--platform", "web", "--output-dir", dist], { env: quietBuild });
  if (built.ok) {
    postponeSharedFile(dist);
    writeFileSync(mark, wanted);
  }
  return built;
};
