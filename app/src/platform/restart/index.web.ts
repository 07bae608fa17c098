import { logger } from "@/services/logger";

/**
 * Reloads only if the server can be reached. Otherwise the browser would replace the app by its own error page, which
 * has no way back.
 */
const whileConnected = async (load: () => void) => {
  try {
    await fetch("/", { method: "HEAD", cache: "no-store" });
  } catch (e) {
    logger.warn("The app stays open, as it could not be loaded again", e);
    return;
  }
  load();
};

/** Starts at the first page: the one in the address bar may be what failed. */
export const restartApp = () => whileConnected(() => window.location.assign("/"));

export const reloadPage = () => whileConnected(() => window.location.reload());
