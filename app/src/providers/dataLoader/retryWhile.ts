import { logger } from "@/services/logger";
import { wait } from "@/services/wait";

/** Seconds before each retry. */
const pauses = [2, 5, 15];

/**
 * Retries a start or a sign-in after a failed request, as long as `isWanted` returns true. Throws the last attempt's
 * error.
 */
export const retryWhile = async (attempt: () => Promise<void>, isWanted: () => boolean) => {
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
