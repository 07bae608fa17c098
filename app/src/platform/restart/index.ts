import { reloadAppAsync } from "expo";
import { passedLink } from "@/platform/pageHistory/passedLink";
import { logger } from "@/services/logger";

/** Reloads the app from its entry, dropping everything held in memory. In a browser this stays at the page in front. */
export const reloadPage = async (): Promise<void> => {
  try {
    await reloadAppAsync();
  } catch (e) {
    logger.error("The app could not be restarted", e);
    await passedLink.take();
  }
};

/** Starts at the first page: the link that the app was opened with may be what failed. */
export const restartApp = async () => {
  await passedLink.leave().catch((e) => logger.warn("The launch link will be opened again", e));
  await reloadPage();
};
