import { runWithClub } from "./localClub";
import { run } from "./processes";

/** `phone.ts ios` or `phone.ts android`: needs the platform's own tools, Xcode or the Android SDK. */
const start = async () => {
  const platform = process.argv[2] === "ios" ? "ios" : "android";
  if (platform === "android") {
    // Lets the phone reach this machine's club under its own "localhost".
    const port = `tcp:${process.env.PORT || 4000}`;
    await run("adb", ["reverse", port, port]);
  }
  await runWithClub(`run:${platform}`);
};

void start();
