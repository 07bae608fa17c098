/*
 * Saves changes to an account and creates new ones. Each operation takes a run from the holder
 * before its request and passes the answer on with that run, so that a late answer can't end up in
 * the next member's account. The two operations for an existing account also hold back onSuccess
 * once the member has left. The two that create an account mark it as a newcomer's, which has to
 * follow the merge.
 */
import { accountApi } from "@/api/accountApi";
import { device } from "@/platform/device";
import { Klaviyo } from "@/platform/nativeBridges";
import type { AccountOperations } from "@/providers/account/accountContext";
import type { AccountDeps } from "@/providers/account/accountDeps";
import type { Run } from "@/providers/account/accountHolder";
import { isPresent } from "@/providers/account/isPresent";
import { refreshAccount } from "@/providers/account/refreshAccount";
import { countChange } from "@/services/changesUnderWay";
import { sendCommand } from "@/services/outcome";
import { refreshQuote } from "@/store/operations/quote";

type ChangeOperations = Pick<
  AccountOperations,
  "updateAccount" | "changeRenewalPlan" | "createAccount" | "createUserAccount"
>;

/** Skips `onSuccess`, which may navigate on, if the member has signed out meanwhile. */
const unlessGone = (run: Run, onSuccess?: () => void) => () => {
  // Checked when the callback is called, not when it is wrapped, because the member may leave
  // during the request.
  if (run.isCurrent()) onSuccess?.();
};

export const createChangeOperations = ({ holder, store, newcomer }: AccountDeps): ChangeOperations => ({
  updateAccount: async (body, onSuccess, onFailure) => {
    const run = holder.run();
    const line = "TCL: updateAccount -> e";
    const change = async () => {
      const saved = await accountApi.updateAccount(body);
      if (!isPresent(saved)) return;
      await refreshAccount(run, saved, line, { sentAddress: body.address });
      // Not awaited, so the update doesn't wait for the new quote. After a sign-out no quote is
      // asked for.
      if (run.isCurrent()) void store.dispatch(refreshQuote());
    };
    await countChange(sendCommand(change, { onSuccess: unlessGone(run, onSuccess), onFailure, line }));
  },

  changeRenewalPlan: async (planId, onSuccess, onFailure, override = false, plans = undefined) => {
    const run = holder.run();
    const line = "TCL: changeRenewalPlan -> e";
    const change = async () => {
      const saved = await accountApi.changeRenewalPlan(planId, override, plans);
      if (isPresent(saved)) await refreshAccount(run, saved, line);
    };
    await sendCommand(change, { onSuccess: unlessGone(run, onSuccess), onFailure, line });
  },

  createAccount: async (body, onSuccess, onFailure) => {
    const run = holder.run();
    const line = "TCL: createAccount -> e";
    const change = async () => {
      const created = await accountApi.createAccount(body);
      if (!isPresent(created)) return false;
      if (device.platform !== "ios" && created.email) Klaviyo?.setEmailForKlaviyo(created.email);
      await refreshAccount(run, created, line);
      if (run.isCurrent()) newcomer.mark();
      return true;
    };
    const sent = await sendCommand(change, { onFailure, line });
    // An empty answer makes the change return false, so onSuccess is called here, on the result,
    // and isn't handed to sendCommand.
    if (sent?.answer) onSuccess?.();
  },

  createUserAccount: async (body, onSuccess, onFailure) => {
    const run = holder.run();
    const change = async () => {
      const created = await accountApi.createUserAccount(body);
      if (isPresent(created)) run.overlay(created);
      // mark() stores the id that the holder has at this moment, so it must come after the
      // overlay. The run is still current then, although the id is new: if session 0 has no
      // account and the answer brings id 7, the session becomes 1 and the overlay moves the run to
      // 1 as well.
      if (run.isCurrent()) newcomer.mark();
    };
    await sendCommand(change, { onSuccess, onFailure, line: "TCL: createUserAccount -> e" });
  },
});
