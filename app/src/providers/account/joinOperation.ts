import { accountApi } from "@/api/accountApi";
import { ApiError } from "@/api/apiClient";
import type { BoxAnswer } from "@/api/boxApi";
import type { Join } from "@/providers/account/accountContext";
import type { AccountDeps } from "@/providers/account/accountDeps";
import type { Run } from "@/providers/account/accountHolder";
import { refreshAccount } from "@/providers/account/refreshAccount";
import { readAccount } from "@/services/account/readAccount";
import { signedInMember } from "@/services/account/signedInMember";
import { logger } from "@/services/logger";
import { isRefusedForGood, mayHaveArrived, mayHaveCharged, tryRead } from "@/services/outcome";
import { setBox, setNewOrderHistory } from "@/store/actions";
import { refreshBox } from "@/store/operations/boxLine";
import { shipOnce } from "@/store/operations/boxMonth";
import { askForOrders } from "@/store/operations/orderHistory";
import type { Account, JoinRequest } from "@/types";

const line = "e.message";

/**
 * A join that is running, or that has failed although the member may have paid. Its completed steps, above all the
 * charge, are never repeated.
 */
interface Unfinished {
  key: string;
  run: Run;
  done: Set<"charge" | "save" | "ship">;
  /** The account before the charge. */
  before: Account;
  /** The response to a charge was lost or tells of a failure of the club, so the member may have paid. */
  isUnsure: boolean;
}

const isRunning = ({ policy }: Account) => policy?.type === "Member" && policy.subType !== "CC Fail";

/** What is bought, and the account as it was before the purchase. */
export type Joining = Pick<JoinRequest, "account" | "plan" | "isUpsell">;

/** A gift membership doesn't count: its member may buy one of their own. */
const hasOwnMembership = ({ policy }: Account) => policy?.type === "Member" && policy.subType === "Credit";

const showsPurchase = (latest: Account, { account, plan, isUpsell }: Joining) => {
  if (isUpsell) return latest.lastPlan?.id === plan.id && account.lastPlan?.id !== plan.id;
  return hasOwnMembership(latest) || (isRunning(latest) && !isRunning(account));
};

/**
 * Whether the member has paid already, although the app doesn't know it: it was closed during the payment, or the
 * club has renewed the membership by itself.
 */
const hasJoinedMeanwhile = async (joining: Joining) => {
  const latest = await readAccount(joining.account.id);
  return latest !== undefined && showsPurchase(latest, joining);
};

/**
 * Whether an order whose response was lost has been paid. It has added the plan's credits, but another device may have
 * used them since. Throws if the account can't be read: a second order could charge the member twice.
 */
export const hasLostOrderArrived = async (joining: Joining) => {
  const { account, plan } = joining;
  const latest = (await accountApi.login({ accountId: account.id })).account;
  // Somebody without a membership may have got credits as a present. If they have joined, their policy shows it.
  const hasNewCredits =
    isRunning(account) && (latest.credits ?? 0) >= (account.credits ?? 0) + (plan.credits || 1);
  return hasNewCredits || showsPurchase(latest, joining);
};

/**
 * For the steps after the charge. The member has paid, so the purchase is done even if the club rejects one of them for
 * good. A 409 counts as well: it would come again at each press.
 */
const evenIfRefused = async <Answer>(command: () => Promise<Answer>): Promise<Answer | undefined> => {
  try {
    return await command();
  } catch (e) {
    const isConflict = e instanceof ApiError && e.status === 409;
    if (!isConflict && !isRefusedForGood(e)) throw e;
    logger.warn(line, e);
    return undefined;
  }
};

const charge = async (request: JoinRequest, unfinished: Unfinished) => {
  const joining = { ...request, account: unfinished.before };
  const isPaid = await (unfinished.isUnsure ? hasLostOrderArrived(joining) : hasJoinedMeanwhile(joining));
  if (isPaid) return;
  try {
    await accountApi.join(request);
  } catch (e) {
    unfinished.isUnsure = mayHaveCharged(e);
    if (unfinished.isUnsure && (await hasLostOrderArrived(joining))) return;
    // An order whose response was lost may still be under way, and be paid later.
    unfinished.isUnsure = mayHaveArrived(e);
    throw e;
  }
};

export const createJoin = ({ holder, store }: AccountDeps): Join => {
  let unfinished: Unfinished | undefined;
  const mayHavePaid = (key: string) =>
    unfinished?.key === key && (unfinished.done.has("charge") || unfinished.isUnsure);
  let underWay: { key: string; outcome: Promise<boolean> } | undefined;

  const readAgain = async (run: Run, accountId: number, shipment?: BoxAnswer) => {
    const history = await tryRead(line, askForOrders);
    const messages = await tryRead(line, () => accountApi.getMessagesByMember());
    if (history && run.isCurrent()) store.dispatch(setNewOrderHistory(history));
    // The new credits may pay for books that had a price before.
    const box = await tryRead(line, () => store.dispatch(refreshBox()));
    // The box has shipped, but the next one couldn't be read. It starts empty.
    if (!box && shipment && run.isCurrent()) store.dispatch(setBox({ items: [], books: [] }));
    const answer = await tryRead(line, () => accountApi.login({ accountId }));
    // The next pages read from the account whether the box has shipped, also if the newest account couldn't be read.
    run.overlay({ ...shipment?.account, ...answer?.account, ...(messages ? { messages } : {}) });
  };

  return async (
    type,
    _shippingAddress,
    plan,
    nonce,
    promoCode,
    _unused,
    holidayCode,
    renewalPlan,
    shipBox,
    onSuccess,
    onFailure,
    stripeInfo,
  ) => {
    const account = holder.get();
    if (!account) {
      onFailure?.();
      return;
    }
    const key = `${account.id} ${type} ${plan?.id}`;
    // Only one purchase runs at a time. If another page has started the same one, this call waits for its outcome and
    // doesn't charge again.
    while (underWay) {
      const { key: earlier, outcome } = underWay;
      const wasDone = await outcome;
      if (earlier !== key) continue;
      if (wasDone) onSuccess?.();
      else onFailure?.(mayHavePaid(key));
      return;
    }
    let end = (_isDone: boolean) => {};
    underWay = { key, outcome: new Promise((resolve) => (end = resolve)) };
    let isDone = false;
    const run = holder.run();
    const ships = Boolean(shipBox);
    if (!unfinished || !mayHavePaid(key) || !unfinished.run.isCurrent()) {
      unfinished = { key, run, done: new Set(), before: account, isUnsure: false };
    }
    const current = unfinished;
    const once = async (step: "charge" | "save" | "ship", command: () => Promise<unknown>) => {
      if (current.done.has(step)) return;
      // The reads between the steps ignore errors, also that of a sign-out. Without this check the next step would
      // act, and pay, for the next member.
      if (signedInMember.id() !== account.id) throw new Error("The member has left");
      await command();
      current.done.add(step);
    };
    try {
      await once("charge", () =>
        charge(
          {
            account,
            plan,
            nonce: nonce ?? undefined,
            promoCode: promoCode ?? null,
            holidayCode: holidayCode ?? null,
            referralCode: null,
            billingUrl: null,
            shipBox: ships,
            isExperiment29: false,
            renewalPlan,
            isUpsell: type === "upsell",
            stripeInfo,
          },
          current,
        ),
      );
      await once("save", async () => {
        const saved = await evenIfRefused(() => accountApi.updateAccount(account));
        const addressId = saved?.addressId ?? holder.get()?.addressId;
        await refreshAccount(run, saved || {}, line, { addressId });
      });
      let shipment: BoxAnswer | undefined;
      const ship = async () => {
        // If it is rejected, the pick stays in the box, where the member can ship or change it.
        shipment = await evenIfRefused(async () => (await shipOnce(account.id, run.overlay, true)) ?? {});
      };
      if (ships) await once("ship", ship);
      unfinished = undefined;
      await readAgain(run, account.id, shipment);
      isDone = true;
    } catch (e) {
      logger.warn(line, e);
      onFailure?.(mayHavePaid(key));
      return;
    } finally {
      underWay = undefined;
      end(isDone);
    }
    onSuccess?.();
  };
};
