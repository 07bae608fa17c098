import { accountApi } from "@/api/accountApi";
import type { ApiError } from "@/api/apiClient";
import { type AgreedPrice, agreeOnPrice, type Price, unlessPaid } from "@/services/agreedPrice";
import { mayHaveCharged, tryRead } from "@/services/outcome";
import type { Account } from "@/types";

type Send = () => Promise<Account>;

/** The pending order. A member who leaves its page and comes back waits for the same one. */
let underWay: { accountId: number; order: Promise<Account> } | undefined;
/** The account whose order's response was lost. */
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
    if (!mayHaveCharged(error) && !isRefusedAsSecond) {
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

/** Call it before a card is saved. */
export const agreeOnMagazine = (accountId: number, price: Price, onFailure: (message?: string) => void) => {
  const hasPaid = async () => unsureFor === accountId && Boolean(await findSubscriber(accountId));
  return agreeOnPrice(unlessPaid(price, hasPaid), onFailure);
};

/**
 * Begins or renews the magazine's subscription, and resolves to the account after it. If the response is lost or the
 * club fails, the account shows whether the order was carried out. If it can't be read either, it is read before the next
 * attempt: the member must not pay twice.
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
