import { accountApi } from "@/api/accountApi";
import { accountHistoryApi } from "@/api/accountHistoryApi";
import { boxApi } from "@/api/boxApi";
import type { Join } from "@/providers/account/accountContext";
import type { AccountDeps } from "@/providers/account/accountDeps";
import type { Run } from "@/providers/account/accountHolder";
import { tryRead } from "@/providers/account/outcomes";
import { refreshAccount } from "@/providers/account/refreshAccount";
import { logger } from "@/services/logger";
import { setBox, setNewOrderHistory } from "@/store/actions";
import type { Account } from "@/types";

const line = "e.message";

/** What an unfinished join has already had done: the charge above all is never repeated. */
interface Progress {
  key: string;
  run: Run;
  isCharged: boolean;
  isSaved: boolean;
  isShipped: boolean;
}

export const createJoin = ({ holder, store }: AccountDeps): Join => {
  let progress: Progress | undefined;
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
    const account = holder.get() as Account;
    const key = `${account?.id} ${type} ${plan?.id}`;
    if (underWay === key) return;
    underWay = key;
    const run = holder.run();
    const ships = Boolean(shipBox);
    const isResumed = progress?.key === key && progress.run.isCurrent();
    const done =
      isResumed && progress ? progress : { key, run, isCharged: false, isSaved: false, isShipped: false };
    try {
      if (!done.isCharged) {
        await accountApi.join({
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
        });
        done.isCharged = true;
        progress = done;
      }
      if (!done.isSaved) {
        const saved = await accountApi.updateAccount(account);
        done.isSaved = true;
        await refreshAccount(run, saved || {}, line, saved?.addressId ?? holder.get()?.addressId);
      }
      if (ships && !done.isShipped) {
        await boxApi.ship(true);
        done.isShipped = true;
      }
      progress = undefined;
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
