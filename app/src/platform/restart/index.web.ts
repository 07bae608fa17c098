import { logger } from "@/services/logger";

/**
 * Starts at the first page: the one in the address bar may be what failed. Without a connection the browser
 * would put its own error page in the app's place, from which no one is led back.
 */
export const restartApp = async (): Promise<void> => {
  try {
    await fetch("/", { method: "HEAD", cache: "no-store" });
  } catch (e) {
    logger.warn("The app stays open, as it could not be loaded again", e);
    return;
  }
  window.location.assign("/");
};
