/*
 * Carries out a member's choices about the loyalty tote and the magazine, and reads referrals, the
 * box and the order history again. Where an answer belongs in the account, the operation takes a
 * run from the holder before the request and merges through it, so that an answer arriving after a
 * sign-out is dropped. The sample choices leave the account as it is, and the magazine's renewal
 * hands the new account to its caller instead of merging it.
 */
import { accountApi } from "@/api/accountApi";
import { accountHistoryApi } from "@/api/accountHistoryApi";
import { litMagApi } from "@/api/litMagApi";
import type { AccountOperations } from "@/providers/account/accountContext";
import type { AccountDeps } from "@/providers/account/accountDeps";
import { isPresent } from "@/providers/account/isPresent";
import { orderMagazineOnce } from "@/providers/account/magazineOrder";
import { sendCommand, tryRead } from "@/services/outcome";
import { refreshBox } from "@/store/operations/boxLine";
import { readOrderHistory } from "@/store/operations/orderHistory";

type BenefitOperations = Pick<
  AccountOperations,
  | "optOutOfLoyaltyTote"
  | "optIntoLoyaltyTote"
  | "optIntoLitMagSample"
  | "optOutOfLitMagSample"
  | "litMagCCFailRenew"
  | "getReferrals"
  | "getReferrer"
  | "refetchBox"
  | "refetchOrderHistory"
>;

/** The loyalty tote, the magazine, referrals, and the re-reads of box and order history. */
export const createBenefitOperations = ({ holder, store }: AccountDeps): BenefitOperations => {
  const refetchBox = async () => {
    await store.dispatch(refreshBox());
  };

  return {
    refetchBox,
    refetchOrderHistory: () => store.dispatch(readOrderHistory()),

    optOutOfLoyaltyTote: async (onSuccess, onFailure) => {
      const run = holder.run();
      const line = "TCL: optOutOfLoyaltyTote -> e";
      const change = async () => {
        const loyaltyStats = await accountHistoryApi.optOutOfLoyaltyTote();
        if (isPresent(loyaltyStats)) run.overlay({ loyaltyStats });
        // The opt-out is done by now, so tryRead keeps a failed read of the box from turning it
        // into a failure. Without onSuccess the box isn't read again.
        if (onSuccess) await tryRead(line, refetchBox);
      };
      await sendCommand(change, { onSuccess, onFailure, line, failsOn: true });
    },

    optIntoLoyaltyTote: async (onSuccess, onFailure) => {
      const run = holder.run();
      const change = async () => {
        const loyaltyStats = await accountHistoryApi.optIntoLoyaltyTote();
        // An empty answer ends the change here, and the order history isn't read either.
        if (!isPresent(loyaltyStats)) return;
        run.overlay({ loyaltyStats });
        await store.dispatch(readOrderHistory());
      };
      await sendCommand(change, { onSuccess, onFailure, failsOn: true });
    },

    optIntoLitMagSample: async (onSuccess, onFailure) => {
      await sendCommand(() => accountHistoryApi.optIntoLitMagSample(), {
        onSuccess,
        onFailure,
        failsOn: true,
      });
    },
    optOutOfLitMagSample: async (onSuccess, onFailure) => {
      await sendCommand(() => accountHistoryApi.optOutOfLitMagSample(), {
        onSuccess,
        onFailure,
        failsOn: true,
      });
    },
    litMagCCFailRenew: async (body, price) => {
      const accountId = holder.get()?.id;
      if (accountId === undefined) throw new Error("Not logged in");
      // Orders are joined by account: a second call while the first is pending gets the outcome of
      // the first, and its own body is never sent.
      return orderMagazineOnce(accountId, price, () => litMagApi.litmagCCFailRenew(body));
    },

    getReferrals: async () => {
      const run = holder.run();
      const referrals = await tryRead("Error getting account referrals", accountApi.getReferrals);
      // An empty list is truthy and replaces the old referrals. A failed read gives undefined,
      // which keeps them and makes the result false.
      if (referrals) run.overlay({ referrals });
      return referrals !== undefined;
    },
    getReferrer: (code) => tryRead("Error getting referrer", () => accountApi.getReferrer(code)),
  };
};
