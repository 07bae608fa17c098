import { browser } from "@/platform/browser";
import { logger } from "@/services/logger";
import { settings } from "@/settings";

const open = (address: string) =>
  void browser.openOutside(address).catch((e) => logger.warn("TCL: BFF contact -> e", e));

/** The two ways to reach the club that only its BFFs are told of. */
export const writeToClub = () => open(`mailto:${settings.bffEmail}`);
export const callClub = () => open(`tel:${settings.bffHotline.digits}`);
