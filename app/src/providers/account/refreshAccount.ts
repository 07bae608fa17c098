import { accountHistoryApi } from "@/api/accountHistoryApi";
import { addressApi } from "@/api/addressApi";
import { trancheApi } from "@/api/trancheApi";
import type { Run } from "@/providers/account/accountHolder";
import { tryRead } from "@/services/outcome";
import type { Account, Address } from "@/types";

/**
 * Holds the account as the server has just saved it, with the fields that the answer leaves out. The change
 * is made by then: a field that cannot be read keeps its value, or takes the one that was sent, and the next edit
 * never sends back the record from before the change.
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
