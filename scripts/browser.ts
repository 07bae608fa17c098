/*
 * Finds a Chromium-based browser on this machine, or installs one with the first package manager
 * found on PATH and then searches again. The same PATH lookup serves both browsers and package
 * managers.
 */
import { accessSync, constants } from "node:fs";
import { delimiter, join } from "node:path";
import { run } from "./processes";

const names = ["chromium", "chromium-browser", "google-chrome", "google-chrome-stable", "microsoft-edge"];

const folders: string[] = (process.env.PATH ?? "").split(delimiter);

/**
 * `accessSync` throws instead of returning false, hence the try. The first folder in PATH order
 * wins.
 */
const onPath = (program: string) =>
  folders
    .map((folder) => join(folder, program))
    .find((file) => {
      try {
        accessSync(file, constants.X_OK);
        return true;
      } catch {
        return false;
      }
    });

/**
 * `||` treats an empty CHROMIUM like an unset one. A value that is set is returned unchecked,
 * before PATH is searched.
 */
const find = () => process.env.CHROMIUM || names.map(onPath).find(Boolean);

const installers: [program: string, ...commands: string[]][] = [
  ["apt-get", "apt-get update -q", "apt-get install -qy --no-install-recommends chromium"],
  ["apk", "apk add chromium"],
  ["dnf", "dnf install -y chromium"],
  ["pacman", "pacman -Sy --noconfirm chromium"],
  ["brew", "brew install --cask chromium"],
];

/** The browser for the walks: the one that CHROMIUM names, the one on PATH, or one that this function installs. */
export const findBrowser = async (): Promise<string> => {
  const found = find();
  if (found) return found;
  // Without a known package manager `commands` is empty, so the loop is skipped and the error
  // below is thrown.
  const [program, ...commands] = installers.find(([name]) => onPath(name)) ?? [""];
  const needsRoot = program !== "brew" && process.getuid?.() !== 0;
  for (const command of commands) {
    console.log(`No Chromium here, so: ${command}`);
    const words = needsRoot ? ["sudo", "-n", ...command.split(" ")] : command.split(" ");
    const { ok, output } = await run(words[0] ?? "", words.slice(1));
    if (!ok) console.error(output);
  }
  // This second search decides the outcome, not the commands' results: a failed command is
  // printed, and the next one still runs.
  const installed = find();
  if (!installed)
    throw new Error("The walks need Chromium: install it, or set CHROMIUM to its program file.");
  return installed;
};
