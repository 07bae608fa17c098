import { giftApi } from "@/api/giftApi";
import { readAccount } from "@/services/account/readAccount";
import { mayHaveArrived } from "@/services/outcome";
import type { Account, Address, Plan } from "@/types";

/**
 * The last redemption whose result the member hasn't seen, since the response was lost or they had left the page.
 * `credits` are those before it.
 */
let untold: { code: string; accountId: number; credits: number; plan: Partial<Plan> } | undefined;

export const forgetRedemption = () => {
  untold = undefined;
};

/** The code's plan if `untold` is its redemption and has succeeded. Only the member's added credits tell. */
export const redeemedPlan = async (code: string, { id }: Account) => {
  const last = untold;
  if (last?.code !== code || last.accountId !== id) return undefined;
  return ((await readAccount(id))?.credits ?? 0) > last.credits ? last.plan : undefined;
};

/** Redeems the code for the member, once, and yields their record as it is now, as far as it can be read. */
export const redeemGift = async (
  code: string,
  plan: Partial<Plan>,
  account: Account,
  /** The shipping address of somebody who becomes a member with this gift. */
  address?: Address,
) => {
  const { id: accountId, credits } = account;
  if (!(await redeemedPlan(code, account))) {
    untold = { code, accountId, credits: credits ?? 0, plan };
    try {
      await giftApi.redeemGift(code, { ...account, ...(address && { address, plan }) });
    } catch (error) {
      if (!mayHaveArrived(error)) forgetRedemption();
      if (!(await redeemedPlan(code, account))) throw error;
    }
  }
  return readAccount(accountId);
};
