import { accountApi } from "@/api/accountApi";
import { accountHistoryApi } from "@/api/accountHistoryApi";
import { boxApi } from "@/api/boxApi";
import type { Join } from "@/providers/account/accountContext";
import type { AccountDeps } from "@/providers/account/accountDeps";
import type { Run } from "@/providers/account/accountHolder";
import { refreshAccount } from "@/providers/account/refreshAccount";
import { logger } from "@/services/logger";
import { mayHaveArrived, tryRead } from "@/services/outcome";
import { setBox, setNewOrderHistory } from "@/store/actions";
import { shipOnce } from "@/store/operations/boxMonth";
import type { Account, JoinRequest } from "@/types";

const line = "e.message";

/** A join that has not ended yet: what is done, the charge above all, is never repeated. */
interface Unfinished {
  key: string;
  run: Run;
  done: Set<"charge" | "save" | "ship">;
  creditsBefore: number;
  /** The answer to a charge was lost, so the member may have paid. */
  isUnsure: boolean;
}

/** Every join brings credits. */
const hasCharged = async (accountId: number, { creditsBefore }: Unfinished) => {
  const answer = await accountApi.login({ accountId });
  return (answer.account.credits ?? 0) > creditsBefore;
};

const isRunning = ({ policy }: Account) => policy?.type === "Member" && policy.subType !== "CC Fail";

/**
 * What this app knows of the member may be older than their last payment: they closed it while it was under way, or
 * the club has renewed them by itself.
 */
const hasJoinedMeanwhile = async ({ account, plan, isUpsell }: JoinRequest) => {
  const answer = await tryRead(line, () => accountApi.login({ accountId: account.id }));
  const latest = answer?.account;
  if (!latest) return false;
  if (isUpsell) return latest.lastPlan?.id === plan.id && account.lastPlan?.id !== plan.id;
  return isRunning(latest) && !isRunning(account);
};

const charge = async (request: JoinRequest, unfinished: Unfinished) => {
  const { id } = request.account;
  const isPaid = unfinished.isUnsure ? await hasCharged(id, unfinished) : await hasJoinedMeanwhile(request);
  if (isPaid) return;
  try {
    await accountApi.join(request);
  } catch (e) {
    if (!mayHaveArrived(e)) throw e;
    unfinished.isUnsure = true;
    if (!(await hasCharged(id, unfinished))) throw e;
  }
};

export const createJoin = ({ holder, store }: AccountDeps): Join => {
  let unfinished: Unfinished | undefined;
  let underWay: string | undefined;

  const readAgain = async (run: Run, accountId: number) => {
    const history = await tryRead(line, () => accountHistoryApi.getOrderHistory());
    const messages = await tryRead(line, () => accountApi.getMessagesByMember());
    if (history && run.isCurrent()) store.dispatch(setNewOrderHistory(history));
    const box = await tryRead(line, () => boxApi.get());
    if (box && run.isCurrent()) store.dispatch(setBox(box));
    const answer = await tryRead(line, () => accountApi.login({ accountId }));
    run.overlay({ ...answer?.account, ...(messages ? { messages } : {}) });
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
    if (underWay === key) return;
    underWay = key;
    const run = holder.run();
    const ships = Boolean(shipBox);
    if (unfinished?.key !== key || !unfinished.run.isCurrent()) {
      unfinished = { key, run, done: new Set(), creditsBefore: account.credits ?? 0, isUnsure: false };
    }
    const current = unfinished;
    const once = async (step: "charge" | "save" | "ship", command: () => Promise<unknown>) => {
      if (current.done.has(step)) return;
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
        const saved = await accountApi.updateAccount(account);
        await refreshAccount(run, saved || {}, line, saved?.addressId ?? holder.get()?.addressId);
      });
      if (ships) await once("ship", () => shipOnce(account.id, run.overlay, true));
      unfinished = undefined;
      await readAgain(run, account.id);
    } catch (e) {
      logger.warn(line, e);
      onFailure?.();
      return;
    } finally {
      underWay = undefined;
    }
    onSuccess?.();
  };
};
