import { accountHistoryApi } from "@/api/accountHistoryApi";
import { addressApi } from "@/api/addressApi";
import { trancheApi } from "@/api/trancheApi";
import type { Run } from "@/providers/account/accountHolder";
import { tryRead } from "@/services/outcome";
import type { Account, Address } from "@/types";

/**
 * Stores the account as the server has just saved it, and reads the fields that the response lacks. If a read fails,
 * the field keeps its value, and the address takes the sent one. Otherwise the next edit would send the old address
 * back.
 */
export const refreshAccount = async (
  run: Run,
  saved: Partial<Account>,
  line: string,
  {
    addressId = saved.addressId,
    sentAddress,
  }: Pick<Account, "addressId"> & { sentAddress?: Address | null } = {},
) => {
  const loyaltyStats = await tryRead(line, () => accountHistoryApi.getLoyaltyStats());
  const renewal = await tryRead(line, async () => ({ renewalDate: await trancheApi.getRenewalDate() }));
  const address = addressId
    ? await tryRead(line, async () => ({ address: await addressApi.get(addressId) }))
    : { address: undefined };
  const sent = sentAddress && { address: sentAddress };
  run.overlay({ ...saved, ...(loyaltyStats ? { loyaltyStats } : {}), ...renewal, ...(address ?? sent) });
};
