import { accountApi } from "@/api/accountApi";
import { apiClient } from "@/api/apiClient";
import { device } from "@/platform/device";
import { FBAnalyticsBridge, Klaviyo, NotificationBridge } from "@/platform/nativeBridges";
import type { AccountOperations } from "@/providers/account/accountContext";
import type { AccountDeps } from "@/providers/account/accountDeps";
import type { CardReader } from "@/providers/account/cardReader";
import { analyticsService } from "@/services/analytics/analyticsService";
import { isRefusedSignIn } from "@/services/outcome";
import { forgetSignIn, stored } from "@/services/storedValues";
import { wait } from "@/services/wait";
import { setBox, setBoxStatus, setTempData, setTranche, setWishlist } from "@/store/actions";
import { getShipmentQuoteFromAccountHistory, refreshQuote } from "@/store/operations/quote";
import type { Account, LoginResponse } from "@/types";

type SignInOperations = Pick<AccountOperations, "authenticate" | "setLogin" | "setLogout" | "logout">;

/** The stored sign-in is missing or invalid, so a retry can't succeed. */
const isNoSignIn = (e: unknown) =>
  e instanceof Error && ["Not logged in", "Invalid token"].includes(e.message);

/** How often one sign-in reads the account. */
const MOST_READS = 5;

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

/** Keeps the name that a newcomer has entered while the sign-in was pending: its response may not have it yet. */
const withNewerName = (account: Account, held?: Account): Account =>
  held?.id === account.id && held.lastName && !account.lastName
    ? { ...account, firstName: held.firstName, lastName: held.lastName }
    : account;

/** Tells the phone's marketing and notification SDKs who has signed in. */
const reportAppOpen = ({ email }: Account) => {
  if (device.platform !== "ios" && email) Klaviyo?.setEmailForKlaviyo(email);
  if (email) NotificationBridge?.setUserEmail?.(email);
  NotificationBridge?.trackEvent?.("App Open", { email });
};

export const createSignInOperations = (
  { holder, store, newcomer }: AccountDeps,
  cardReader: CardReader,
): SignInOperations => {
  const { dispatch } = store;

  /** Stores the account and the data that came with it. Doesn't wait for the analytics event or the price. */
  const keepAccount = async (answer: LoginResponse, isWanted = () => true) => {
    await stored.claims.clear().catch(() => {});
    if (!isWanted()) return undefined;
    newcomer.forget();
    // Isn't awaited: the analytics event may have to wait for the event log's settings.
    void analyticsService.login(answer.account);
    const account = withNewerName(accountOf(answer), holder.get());
    holder.overlay(account);
    dispatch(setBox(answer.box));
    dispatch(setTranche(answer.tranche ?? null));
    dispatch(setBoxStatus(answer.boxStatusMessage));
    dispatch(setWishlist(answer.wishlist ?? []));
    const { hasCycleResponse, shipmentTransactionDetails } = account.cycleActions ?? {};
    // A box with products for next month shows its own price. If it is empty, the shipped box's price is shown.
    const hasItems = Boolean(answer.box?.items?.length);
    const shippedId = hasCycleResponse && !hasItems && shipmentTransactionDetails?.id;
    if (shippedId) dispatch(getShipmentQuoteFromAccountHistory(shippedId)).catch(() => {});
    else void dispatch(refreshQuote());
    return account;
  };

  const setLogin: SignInOperations["setLogin"] = async (answer) => {
    await keepAccount(answer);
    await cardReader.read();
  };

  /**
   * Signs out on the device at once. Doesn't wait for the analytics event or for the server, which may not respond.
   */
  const setLogout: SignInOperations["setLogout"] = async (revoke = false) => {
    void analyticsService.logout();
    newcomer.forget();
    apiClient.forgetAhead();
    holder.clear();
    if (!revoke) return;
    // Also clears the typed e-mail address, which the next visitor must not see.
    dispatch(setTempData({}));
    await accountApi.logout();
  };

  const logout = async () => {
    await forgetSignIn();
    await setLogout();
  };

  /**
   * If the member has changed something while the request was pending, its response is outdated. The account is then
   * read again, but not without end: each record that arrives meanwhile counts as a change.
   */
  const readMember = async (accountId: number) => {
    const shown = () => {
      const { box, wishlist } = store.getState();
      return [holder.get(), box, wishlist.wishlistItems];
    };
    for (let reads = 1; ; reads++) {
      const before = shown();
      const answer = await accountApi.login({ accountId });
      const isNewest = shown().every((record, i) => record === before[i]);
      if (isNewest || reads === MOST_READS) return answer;
    }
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
    // `followOtherWindows` can't notice it: this window has no account yet.
    if ((await stored.accountId.read()) !== accountId)
      throw new Error("Another window has changed the sign-in");
    return answer;
  };

  /**
   * Retries once after a failed request. Otherwise the member would see the visitors' pages. The pause is for a phone
   * that has just woken up, and has no connection yet.
   */
  const signInPatiently = (token: string | null) =>
    signInFromStorage(token).catch(async (e: unknown) => {
      if (isNoSignIn(e) || isRefusedSignIn(e)) throw e;
      await wait(2);
      return signInFromStorage(token);
    });

  const authenticate: SignInOperations["authenticate"] = async (onFailure) => {
    const run = holder.run();
    let token: string | null = null;
    try {
      token = await stored.token.read();
      const answer = await signInPatiently(token);
      await FBAnalyticsBridge?.logEvent("LoggedIn").catch(() => {});
      const account = await keepAccount(answer, run.isCurrent);
      if (!account) return holder.get() !== undefined;
      void cardReader.read();
      reportAppOpen(account);
      return true;
    } catch (e) {
      if (!isNoSignIn(e)) {
        onFailure?.(e);
        return false;
      }
      // If another token is stored by now, somebody has signed in meanwhile, and must stay signed in.
      const isSameToken = (await stored.token.read().catch(() => token)) === token;
      // A newcomer has no token before the password is set.
      if (isSameToken && !newcomer.isHeld()) await logout().catch(() => {});
      return false;
    }
  };

  return { authenticate, setLogin, setLogout, logout };
};
