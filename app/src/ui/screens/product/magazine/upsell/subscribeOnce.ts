import { accountApi } from "@/api/accountApi";
import type { ApiError } from "@/api/apiClient";
import { litMagApi } from "@/api/litMagApi";
import { checkIsLitMagSubscriber } from "@/services/account/accountRules";
import { mayHaveArrived, tryRead } from "@/services/outcome";
import type { Account } from "@/types";

/** The order that waits for its answer: whoever leaves the page and comes back waits for the same one. */
let underWay: { accountId: number; order: Promise<Account> } | undefined;
/** Whose answer got lost. */
let unsureFor: number | undefined;

const findSubscriber = async (accountId: number) => {
  const { account } = await accountApi.login({ accountId });
  return checkIsLitMagSubscriber(account.litMagPolicy).isLitMagSubscriber ? account : undefined;
};

const subscribe = async (accountId: number) => {
  const earlier = unsureFor === accountId ? await findSubscriber(accountId) : undefined;
  if (earlier) return earlier;
  try {
    return await litMagApi.litmagSubscribe();
  } catch (error) {
    const isRefusedAsSecond = (error as Partial<ApiError>).status === 409;
    if (!mayHaveArrived(error) && !isRefusedAsSecond) throw error;
    unsureFor = accountId;
    const late = await tryRead("The account could not be read after a subscription", () =>
      findSubscriber(accountId),
    );
    if (!late) throw error;
    return late;
  }
};

/**
 * Subscribes the member to the magazine and yields the account as it is then. Nobody pays twice for an order whose
 * answer got lost: the account tells what became of it, now or, if it can't be read, before the next attempt.
 */
export const subscribeOnce = async (accountId: number) => {
  if (underWay?.accountId === accountId) return underWay.order;
  const own = { accountId, order: subscribe(accountId) };
  underWay = own;
  try {
    return await own.order;
  } finally {
    if (underWay === own) underWay = undefined;
  }
};
