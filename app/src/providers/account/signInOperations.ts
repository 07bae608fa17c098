import { accountApi } from "@/api/accountApi";
import { ApiError, apiClient } from "@/api/apiClient";
import { device } from "@/platform/device";
import { FBAnalyticsBridge, Klaviyo, NotificationBridge } from "@/platform/nativeBridges";
import type { AccountOperations } from "@/providers/account/accountContext";
import type { AccountDeps } from "@/providers/account/accountDeps";
import { analyticsService } from "@/services/analytics/analyticsService";
import { forgetSignIn, stored } from "@/services/storedValues";
import { wait } from "@/services/wait";
import { setBox, setBoxStatus, setTempData, setTranche, setWishlist } from "@/store/actions";
import { getShipmentQuoteFromAccountHistory, refreshQuote } from "@/store/operations/quote";
import type { Account, LoginResponse } from "@/types";

type SignInOperations = Pick<AccountOperations, "authenticate" | "setLogin" | "setLogout" | "logout">;

/** What is stored signs nobody in, however often it is tried. */
const isNoSignIn = (e: unknown) =>
  e instanceof Error && ["Not logged in", "Invalid token"].includes(e.message);

const accountOf = (answer: LoginResponse): Account => ({
  ...answer.account,
  showCoupon: Boolean(answer.account.coupons?.some(({ type }) => type !== "Literary Magazine")),
  anchorResponse: answer.anchorResponse,
  renewalDate: answer.renewalDate,
  litMagRenewalDate: answer.litMagRenewalDate,
  address: answer.address,
  messages: answer.messages,
  pushToken: answer.pushToken,
  effectiveDate: answer.effectiveDate,
});

/** A name that a newcomer gave while the sign-in was still under way is newer than the one in its answer. */
const withNewerName = (account: Account, held?: Account): Account =>
  held?.id === account.id && held.lastName && !account.lastName
    ? { ...account, firstName: held.firstName, lastName: held.lastName }
    : account;

/** Tells the phone's own marketing and notification parts who signed in. */
const reportAppOpen = ({ email }: Account) => {
  if (device.platform !== "ios" && email) Klaviyo?.setEmailForKlaviyo(email);
  if (email) NotificationBridge?.setUserEmail?.(email);
  NotificationBridge?.trackEvent?.("App Open", { email });
};

export const createSignInOperations = (
  { holder, store, newcomer }: AccountDeps,
  getPaymentMethod: AccountOperations["getPaymentMethod"],
): SignInOperations => {
  const { dispatch } = store;

  /** Ends once the account is held: the report, the quote and the card load on. */
  const hold = async (answer: LoginResponse, isWanted = () => true) => {
    await stored.claims.clear().catch(() => {});
    if (!isWanted()) return undefined;
    newcomer.forget();
    // The report may have to wait for the event log's settings, and no sign-in hangs on those.
    void analyticsService.login(answer.account);
    const account = withNewerName(accountOf(answer), holder.get());
    holder.overlay(account);
    dispatch(setBox(answer.box));
    dispatch(setTranche(answer.tranche ?? null));
    dispatch(setBoxStatus(answer.boxStatusMessage));
    dispatch(setWishlist(answer.wishlist ?? []));
    const { hasCycleResponse, shipmentTransactionDetails } = account.cycleActions ?? {};
    // What waits for next month has a price of its own, which its box shows.
    const hasItems = Boolean(answer.box?.items?.length);
    const shippedId = hasCycleResponse && !hasItems && shipmentTransactionDetails?.id;
    if (shippedId) dispatch(getShipmentQuoteFromAccountHistory(shippedId)).catch(() => {});
    else void dispatch(refreshQuote());
    return account;
  };

  const setLogin: SignInOperations["setLogin"] = async (answer) => {
    await getPaymentMethod(await hold(answer));
  };

  /** At the press, whatever the line is like: the report and the server's part follow by themselves. */
  const setLogout: SignInOperations["setLogout"] = async (revoke = false) => {
    void analyticsService.logout();
    newcomer.forget();
    apiClient.forgetAhead();
    holder.clear();
    if (!revoke) return;
    // The next visitor has typed nothing yet.
    dispatch(setTempData({}));
    await accountApi.logout();
  };

  const logout = async () => {
    await forgetSignIn();
    await setLogout();
  };

  /** What the member does while the answer is on its way is newer than the answer: then the club is asked again. */
  const readMember = async (accountId: number) => {
    const read = () => accountApi.login({ accountId });
    const shown = () => {
      const { box, wishlist } = store.getState();
      return [holder.get(), box, wishlist.wishlistItems];
    };
    const before = shown();
    const answer = await read();
    return shown().every((record, i) => record === before[i]) ? answer : read();
  };

  const signInFromStorage = async (token: string | null) => {
    const accountId = await stored.accountId.read();
    if (!token || !accountId) throw new Error("Not logged in");
    const owner: unknown = (await accountApi.validateToken())?.accountId;
    if (typeof owner !== "number" || owner !== accountId) {
      throw new Error("Invalid token");
    }
    const answer = await readMember(accountId);
    if (!answer?.account) throw new Error("Unable to login");
    return answer;
  };

  /**
   * One lost answer would show a member the pages for visitors until the app's next start. A phone that has just
   * woken up needs a moment before anything gets through.
   */
  const signInPatiently = (token: string | null) =>
    signInFromStorage(token).catch(async (e: unknown) => {
      if (isNoSignIn(e) || (e instanceof ApiError && e.status === 403)) throw e;
      await wait(2);
      return signInFromStorage(token);
    });

  const authenticate = async () => {
    const run = holder.run();
    let token: string | null = null;
    try {
      token = await stored.token.read();
      const answer = await signInPatiently(token);
      await FBAnalyticsBridge?.logEvent("LoggedIn").catch(() => {});
      const account = await hold(answer, run.isCurrent);
      if (!account) return holder.get() !== undefined;
      void getPaymentMethod(account);
      reportAppOpen(account);
      return true;
    } catch (e) {
      if (!isNoSignIn(e)) return false;
      // A sign-in that has stored its token in the meantime is not the one that was refused.
      const isSameToken = (await stored.token.read().catch(() => token)) === token;
      // A newcomer has no token before the password is set.
      if (isSameToken && !newcomer.isHeld()) await logout().catch(() => {});
      return false;
    }
  };

  return { authenticate, setLogin, setLogout, logout };
};
