import { lifecycle } from "@/platform/lifecycle";
import { logger } from "@/services/logger";
import { isRefusedSignIn } from "@/services/outcome";
import { wait } from "@/services/wait";

/** Seconds before each retry of a start. */
const firstPauses = [2, 5, 15];

/** The same, then up to four minutes, without an end. */
function* growingPauses() {
  yield* firstPauses;
  for (let pause = 30; ; pause = Math.min(2 * pause, 240)) yield pause;
}

/**
 * Retries after a failure, as long as `isWanted` returns true for it. After the last pause the next failure is thrown.
 */
export const retryWhile = async (
  attempt: () => Promise<void>,
  isWanted: (failure: unknown) => boolean | Promise<boolean>,
  pauses: Iterable<number> = firstPauses,
) => {
  for (const pause of pauses) {
    try {
      await attempt();
      return;
    } catch (e) {
      logger.warn("TCL: DataLoader -> e", e);
      if (!(await isWanted(e))) return;
      await wait(pause);
      if (!(await isWanted(e))) return;
    }
  }
  await attempt();
};

/**
 * Retries until the open app has the month: otherwise it would go on selling last month's books. Ends in the background,
 * since the app loads anew when it wakes, and if the club rejects the sign-in: each further rejection would take the
 * member back to the welcome page.
 */
export const retryInView = (attempt: () => Promise<void>, isWanted: () => boolean | Promise<boolean>) =>
  retryWhile(
    attempt,
    (failure) => !isRefusedSignIn(failure) && lifecycle.current() !== "background" && isWanted(),
    growingPauses(),
  );
