import { Platform } from "react-native";
import { accountApi } from "@/api/accountApi";
import { globalApiHost } from "@/api/apiHost";
import { queryValue } from "@/api/encode";
import { browser, type SignInResult } from "@/platform/browser";
import { useAccount } from "@/providers/AccountProvider";
import { logEvent } from "@/services/analytics/analyticsService";
import { logger } from "@/services/logger";
import { settings } from "@/settings";
import type { Account } from "@/types";

/** Addresses come from server content too: only the club's own pages may get the member's authorization. */
export const isClubPage = (address: string) => {
  try {
    const { protocol, hostname } = new URL(address);
    return (
      protocol === "https:" &&
      settings.clubDomains.some((domain) => hostname === domain || hostname.endsWith(`.${domain}`))
    );
  } catch {
    return false;
  }
};

const reachable = (address: string) =>
  settings.clubWebsitePath && isClubPage(address)
    ? `${globalApiHost}${settings.clubWebsitePath}${queryValue(address)}`
    : address;

const openPlainly = (address: string) =>
  Platform.OS === "ios" ? browser.open(reachable(address)) : browser.openOutside(reachable(address));

/** Opens a page of the member website, already signed in as the member. Settles when the browser is closed. */
export const handleWebstoreLink = async (
  address: string,
  account?: Account | null,
  onCancel?: (outcome: SignInResult) => void,
) => {
  if (!account || !isClubPage(address)) {
    await openPlainly(address);
    return;
  }
  const { auth, time } = await accountApi.authenticateUser();
  const returnAddress = queryValue(address);
  const verify = `${globalApiHost}api/v2/rdvn/account/verify?accountId=${account.id}&auth=${auth}&time=${time}&redirectUrl=${returnAddress}`;
  const outcome = await browser.signIn(verify, returnAddress, { closeButton: "done" });
  if (outcome !== "success") onCancel?.(outcome);
};

interface LogData {
  eventName: string;
}

/** Yields the operation that opens a page of the website, signed in when a member is. */
export const useBrowserLink = () => {
  const account = useAccount()?.account;
  return async (address: string, logData?: LogData) => {
    if (logData) void logEvent(logData.eventName);
    const opened = handleWebstoreLink(address, account).catch((e) =>
      logger.warn("TCL: useBrowserLink -> e", e),
    );
    // With a member, `opened` settles only when they close the browser. Nothing should wait for that.
    if (!account) await opened;
  };
};
