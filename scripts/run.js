// node scripts/run.js NAME: installs the packages when they are missing or the lock file has changed, then runs
// scripts/NAME.ts. The one script in plain JavaScript, since a fresh clone can't run any other yet.
const { spawn, spawnSync } = require("node:child_process");
const fs = require("node:fs");
const path = require("node:path");

const root = path.dirname(__dirname);
const installed = path.join(root, "node_modules", ".installed-lock");
const lock = fs.readFileSync(path.join(root, "package-lock.json"), "utf8");
const run = (command, args) =>
  spawnSync(command, args, { cwd: root, stdio: "inherit", shell: process.platform === "win32" }).status ?? 1;

if (!fs.existsSync(installed) || fs.readFileSync(installed, "utf8") !== lock) {
  console.log("Installing the packages ...");
  const command = fs.existsSync(path.dirname(installed)) ? "install" : "ci";
  const status = run("npm", [command, "--no-audit", "--no-fund", "--loglevel=error"]);
  if (status) process.exit(status);
  fs.writeFileSync(installed, lock);
}

const [name, ...args] = process.argv.slice(2);
const script = spawn(process.execPath, ["--import", "tsx", path.join("scripts", `${name}.ts`), ...args], {
  cwd: root,
  stdio: "inherit",
});
for (const signal of ["SIGINT", "SIGTERM"]) process.on(signal, () => script.kill(signal));
script.on("exit", (code) => process.exit(code ?? 1));
