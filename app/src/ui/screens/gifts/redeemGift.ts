import { accountApi } from "@/api/accountApi";
import { giftApi } from "@/api/giftApi";
import { mayHaveArrived, tryRead } from "@/services/outcome";
import type { Account, Plan } from "@/types";

/** A code whose redemption was sent and never answered, and the member's credits before it. */
let unanswered: { code: string; accountId: number; credits: number } | undefined;

const readAccount = (accountId: number) =>
  tryRead("The account was not read after a gift was redeemed", async () => {
    return (await accountApi.login({ accountId })).account;
  });

/** Every gift brings credits: the one trace of a redemption whose answer was lost. */
export const wasRedeemed = async (code: string, { id }: Account) => {
  if (unanswered?.code !== code || unanswered.accountId !== id) return false;
  return ((await readAccount(id))?.credits ?? 0) > unanswered.credits;
};

/** Redeems the code for the member, once, and yields their record as it is now, as far as it can be read. */
export const redeemGift = async (
  code: string,
  account: Account,
  more?: Partial<Account> & { plan?: Partial<Plan> },
) => {
  const { id: accountId, credits } = account;
  if (!(await wasRedeemed(code, account))) {
    try {
      await giftApi.redeemGift(code, { ...account, ...more });
    } catch (error) {
      if (!mayHaveArrived(error)) throw error;
      unanswered = { code, accountId, credits: credits ?? 0 };
      if (!(await wasRedeemed(code, account))) throw error;
    }
  }
  unanswered = undefined;
  return readAccount(accountId);
};
