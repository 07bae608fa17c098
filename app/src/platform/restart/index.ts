import { reloadAppAsync } from "expo";
import { logger } from "@/services/logger";

/** Reloads the app from its entry, dropping everything held in memory. */
export const restartApp = async (): Promise<void> => {
  try {
    await reloadAppAsync();
  } catch (e) {
    logger.error("The app could not be restarted", e);
  }
};

/** In a browser this stays at the page in front. */
export const reloadPage = restartApp;
