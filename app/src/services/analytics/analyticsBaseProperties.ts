/*
 * Builds the text properties that accompany analytics events, one set for visitors and one for
 * members. Both add the device's properties and a fresh session id, so each call starts a new
 * session and a caller has to keep the result for as long as the session lasts.
 */
import { device } from "@/platform/device";
import { getVisitorId } from "@/services/features/visitorId";
import { randomUuid } from "@/services/randomUuid";
import type { Account } from "@/types";

/** Sent with every event. Every value is text. */
export type AnalyticsBaseProperties = Record<string, string>;

/** Text is sent with its quotes: the country as "US" with them. */
const jsonText = (value: unknown) => JSON.stringify(value) ?? "";

const deviceProperties = async () => {
  // The two ids are read at the same time, and if either read fails, the whole set fails.
  const [installid, osbuild] = await Promise.all([device.installId(), device.osBuildId()]);
  return {
    installid,
    model: device.model,
    oemname: device.brand,
    osname: device.osName,
    osversion: device.osVersion,
    appversion: device.appVersion,
    appbuild: device.appBuild,
    osbuild,
  };
};

export const visitorProperties = async (): Promise<AnalyticsBaseProperties> => {
  const own = await deviceProperties();
  const visitorId = getVisitorId();
  // Undefined without a visitor id. The spread below then adds neither id.
  const id = JSON.stringify(visitorId);
  return {
    ...(visitorId && { userAccountId: id, userVisitorId: id }),
    ...own,
    sessionid: randomUuid(),
  };
};

/**
 * Values that are missing become empty text, while null becomes "null". Credits of 2 become "2",
 * and the country gets quotes. The visitor id is passed on as it is.
 */
export const memberProperties = async (account: Account): Promise<AnalyticsBaseProperties> => ({
  userAccountId: jsonText(account.id),
  userVisitorId: getVisitorId() ?? "",
  ...(await deviceProperties()),
  sessionid: randomUuid(),
  userPolicyId: jsonText(account.policy?.id),
  userLastPlan: jsonText(account.lastPlan?.id),
  userFirstAppLogin: jsonText(account.firstAppLogin),
  userBff: account.loyaltyStats?.qualified === true ? "true" : "false",
  userCredits: jsonText(account.credits),
  userCycles: jsonText(account.cycles),
  countryCode: jsonText(account.countryCode),
});
