import { storage } from "@/services/storage";
import type { OfflineAccount } from "@/types";

/** The stored sign-in claims, read while the server cannot be asked; none when they cannot be read. */
export const offlineSmallAccount = async (): Promise<OfflineAccount | undefined> => {
  const stored = await storage.getStorageObj("jwt");
  if (!stored) return undefined;
  try {
    const claims = JSON.parse(stored);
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
  } catch {
    return undefined;
  }
};
