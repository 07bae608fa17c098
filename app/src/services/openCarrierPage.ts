import { browser } from "@/platform/browser";
import { logger } from "@/services/logger";

/** Opens a carrier's page without the member's sign-in, which is for the club's own pages only. */
export const openCarrierPage = (address: string) => {
  if (/^https?:\/\//i.test(address)) {
    browser.open(address).catch((error) => logger.warn("The carrier's page did not open", error));
  } else {
    logger.warn("A tracking link to something other than a web page was not opened");
  }
};
