import { logger } from "@/services/logger";

/**
 * Without a connection the browser would put its own error page in the app's place, from which no one is led
 * back.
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
