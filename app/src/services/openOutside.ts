import { browser } from "@/platform/browser";
import { logger } from "@/services/logger";

/** Opens an address in the app that is meant for it: the mail, the telephone, the browser. */
export const openOutside = (address: string) =>
  void browser.openOutside(address).catch((error) => logger.warn("No app opened an address", error));
