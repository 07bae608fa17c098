import { stored } from "@/services/storedValues";
import type { OfflineAccount } from "@/types";

/** The member's data from the stored claims of the sign-in cookie, for when the server can't be reached. */
export const offlineSmallAccount = async (): Promise<OfflineAccount | undefined> => {
  const claims = await stored.claims.read();
  if (!claims) return undefined;
  return {
    accountId: claims.sub,
    policyType: claims.pol,
    subPolicyType: claims.subPol,
    countryCode: claims.rgn,
    firstName: claims.fnm,
    creditCount: claims.cre,
    avatar: claims.ava,
    paymentProcessor: claims.pap,
  };
};
