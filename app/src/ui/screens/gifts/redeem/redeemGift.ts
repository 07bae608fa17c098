import { giftApi } from "@/api/giftApi";
import { readAccount } from "@/services/account/readAccount";
import { mayHaveArrived } from "@/services/outcome";
import type { Account, Plan } from "@/types";

/**
 * A redemption whose end the member has not heard, and their credits before it: the answer was lost, or they had
 * left the page.
 */
let untold: { code: string; accountId: number; credits: number } | undefined;

export const forgetRedemption = () => {
  untold = undefined;
};

/** Every gift brings credits: the one trace of such a redemption. */
export const wasRedeemed = async (code: string, { id }: Account) => {
  if (untold?.code !== code || untold.accountId !== id) return false;
  return ((await readAccount(id))?.credits ?? 0) > untold.credits;
};

/** Redeems the code for the member, once, and yields their record as it is now, as far as it can be read. */
export const redeemGift = async (
  code: string,
  account: Account,
  more?: Partial<Account> & { plan?: Partial<Plan> },
) => {
  const { id: accountId, credits } = account;
  if (!(await wasRedeemed(code, account))) {
    untold = { code, accountId, credits: credits ?? 0 };
    try {
      await giftApi.redeemGift(code, { ...account, ...more });
    } catch (error) {
      if (!mayHaveArrived(error)) forgetRedemption();
      if (!(await wasRedeemed(code, account))) throw error;
    }
  }
  return readAccount(accountId);
};
