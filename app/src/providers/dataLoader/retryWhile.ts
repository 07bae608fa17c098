import { logger } from "@/services/logger";
import { wait } from "@/services/wait";

/** Seconds before each retry of a start. */
const firstPauses = [2, 5, 15];

/** The same, then up to four minutes, without an end. */
export function* growingPauses() {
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
