import { stored } from "@/services/storedValues";
import type { OfflineAccount } from "@/types";

/** The stored sign-in claims, read while the server cannot be asked; none when they cannot be read. */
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
