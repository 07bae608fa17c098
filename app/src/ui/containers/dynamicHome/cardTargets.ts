import { openLink } from "@/navigation/openLink";
import { browser } from "@/platform/browser";
import { handleWebstoreLink, isClubPage } from "@/services/account/memberWebsite";
import { logger } from "@/services/logger";
import { settings } from "@/settings";
import type { Account } from "@/types";

const clubLabels = settings.clubDomains.map((domain) => domain.split(".")[0]);

/** Whether a page can open signed in. Only the club's sub-domains can: its bare domain has no sign-in. */
const takesMember = (url: string) =>
  isClubPage(url) && clubLabels.includes(new URL(url).hostname.split(".")[1]);

export const isExternalLink = (url: string) => url.startsWith("https://");

/** Opens a page outside the app; the club's own already signed in. */
export const openExternalLink = (url: string, account?: Account | null) => {
  const opened = takesMember(url) ? handleWebstoreLink(url, account) : browser.open(url);
  opened.catch((error) => logger.warn("TCL: handleExternalLink -> e", error));
};

export const openAppPath = (path: string) => void openLink(settings.linkScheme + path);
