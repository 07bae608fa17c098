import { spawn } from "node:child_process";
import { delimiter, join } from "node:path";

/** Keeps the bundler from using the network, and from waiting for input. */
export const quietBuild = { EXPO_OFFLINE: "1", EXPO_NO_TELEMETRY: "1", CI: "1" };

interface RunOptions {
  env?: Record<string, string>;
  /** Show the output while it runs; otherwise it is only kept. */
  show?: boolean;
  cwd?: string;
  /** In milliseconds. A program that runs longer is stopped, and counts as failed. */
  timeout?: number;
}

const bin = join(process.cwd(), "node_modules", ".bin");

/** Runs a program (the packages' own ones included) to its end. */
export const run = (command: string, args: string[], { env, show = false, cwd, timeout }: RunOptions = {}) =>
  new Promise<{ ok: boolean; output: string }>((resolve) => {
    const child = spawn(command, args, {
      cwd,
      timeout,
      env: {
        ...process.env,
        FORCE_COLOR: process.stdout.isTTY ? "1" : "0",
        ...env,
        PATH: `${bin}${delimiter}${process.env.PATH}`,
      },
      stdio: show ? "inherit" : ["ignore", "pipe", "pipe"],
      shell: process.platform === "win32",
    });
    // A program that is shown runs until someone stops it, and must not outlive its script.
    if (show)
      for (const signal of ["SIGINT", "SIGTERM"] as const) process.on(signal, () => child.kill(signal));
    let output = "";
    child.stdout?.on("data", (data) => (output += data));
    child.stderr?.on("data", (data) => (output += data));
    child.on("error", (error) => resolve({ ok: false, output: error.message }));
    child.on("close", (code, signal) => {
      if (signal) output += `\n${command} was stopped by ${signal}.`;
      resolve({ ok: code === 0, output });
    });
  });
