/*
 * Opens the club only after a successful web build; a failed one sets exit code 1.
 */
import { openClub } from "../club/open";
import { buildWeb } from "./buildWeb";

const start = async () => {
  console.log("Building the app if its sources have changed ...");
  const built = await buildWeb();
  if (built.ok) {
    await openClub();
  } else {
    console.error(built.output);
    process.exitCode = 1;
  }
};

void start();
