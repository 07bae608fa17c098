import { logger } from "@/services/logger";
import { wait } from "@/services/wait";

/** Seconds before each further attempt. */
const pauses = [2, 5, 15];

/**
 * One failed read must not stop a start or a sign-in. Repeats the attempt for as long as it is wanted; the
 * last failure is the caller's.
 */
export const persist = async (attempt: () => Promise<void>, isWanted: () => boolean) => {
  for (const pause of pauses) {
    try {
      await attempt();
      return;
    } catch (e) {
      logger.warn("TCL: DataLoader -> e", e);
    }
    await wait(pause);
    if (!isWanted()) return;
  }
  await attempt();
};
