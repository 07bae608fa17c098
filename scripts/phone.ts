import { networkInterfaces } from "node:os";
import { runWithClub } from "./localClub";
import { run } from "./processes";

const networkAddress = () =>
  Object.values(networkInterfaces())
    .flatMap((addresses) => addresses ?? [])
    .find(({ family, internal }) => family === "IPv4" && !internal)?.address;

/**
 * `phone.ts ios` or `phone.ts android`, then any options of `expo run`. Needs the platform's own tools, Xcode or the
 * Android SDK.
 */
const start = async () => {
  const [platform = "", ...options] = process.argv.slice(2);
  // Simulators and emulators reach this machine's club as "localhost", phones only through the network.
  const isPhone = options.some((option) => /^(-d|--device)\b/.test(option));
  if (platform === "android" && !isPhone) {
    const port = `tcp:${process.env.PORT || 4000}`;
    await run("adb", ["reverse", port, port]);
  }
  await runWithClub([`run:${platform}`, ...options], isPhone ? networkAddress() : undefined);
};

void start();
