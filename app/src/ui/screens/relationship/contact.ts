import { openOutside } from "@/services/openOutside";
import { settings } from "@/settings";

/** The two ways to reach the club that only its BFFs are told of. */
export const writeToClub = () => openOutside(`mailto:${settings.bffEmail}`);
export const callClub = () => openOutside(`tel:${settings.bffHotline.digits}`);
