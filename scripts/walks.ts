import { runWalks } from "../e2e/harness/runWalks";
import { buildWeb } from "./buildWeb";

/** `npm run walks -- some words`: only the walks whose file or name holds these words. */
const start = async () => {
  const built = await buildWeb();
  if (!built.ok) throw new Error(built.output);
  const { passed, failed } = await runWalks(process.argv.slice(2).join(" "));
  console.log(`${passed} passed, ${failed} failed`);
  process.exit(failed ? 1 : 0);
};

void start();
