import { accountApi } from "@/api/accountApi";
import type { ApiError } from "@/api/apiClient";
import { type AgreedPrice, agreeOnPrice, type Price, unlessPaid } from "@/services/agreedPrice";
import { mayHaveArrived, tryRead } from "@/services/outcome";
import type { Account } from "@/types";

type Send = () => Promise<Account>;

/** The order that waits for its answer: whoever leaves its page and comes back waits for the same one. */
let underWay: { accountId: number; order: Promise<Account> } | undefined;
/** Whose answer got lost. */
let unsureFor: number | undefined;

const findSubscriber = async (accountId: number) => {
  const { account } = await accountApi.login({ accountId });
  return account.litMagPolicy?.type === "Member" ? account : undefined;
};

const order = async (accountId: number, send: Send) => {
  const earlier = unsureFor === accountId ? await findSubscriber(accountId) : undefined;
  if (earlier) return earlier;
  try {
    return await send();
  } catch (error) {
    const isRefusedAsSecond = (error as Partial<ApiError>).status === 409;
    if (!mayHaveArrived(error) && !isRefusedAsSecond) {
      unsureFor = undefined;
      throw error;
    }
    unsureFor = accountId;
    const late = await tryRead("The account could not be read after an order of the magazine", () =>
      findSubscriber(accountId),
    );
    if (!late) throw error;
    return late;
  }
};

/** Asked before a card is saved. */
export const agreeOnMagazine = (accountId: number, price: Price, onFailure: (message?: string) => void) => {
  const hasPaid = async () => unsureFor === accountId && Boolean(await findSubscriber(accountId));
  return agreeOnPrice(unlessPaid(price, hasPaid), onFailure);
};

/**
 * Begins or renews the magazine's subscription, and yields the account as it is then. Nobody pays twice for an order
 * whose answer got lost: the account tells what became of it, now or, if it can't be read, before the next attempt.
 */
export const orderMagazineOnce = async (accountId: number, price: AgreedPrice, send: Send) => {
  if (!price.isSameMember()) throw new Error("The member has left");
  if (underWay?.accountId === accountId) return underWay.order;
  const own = { accountId, order: order(accountId, send) };
  underWay = own;
  try {
    return await own.order;
  } finally {
    if (underWay === own) underWay = undefined;
  }
};
