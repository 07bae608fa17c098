import { apiClient } from "@/api/apiClient";
import { pathSegment, queryValue } from "@/api/encode";
import { logger } from "@/services/logger";
import { reported } from "@/services/outcome";
import { forgetSignIn, stored } from "@/services/storedValues";
import type {
  Account,
  AccountMessage,
  JoinRequest,
  LoginResponse,
  Plan,
  RafSkipRenewalOfferContent,
  Referral,
} from "@/types";

export interface LoginRequest {
  email: string;
  password: string;
  fbId: null;
  fbToken: null;
  /** "true", as text. */
  rememberMe: string;
}

export interface ReferralRequest {
  email: string;
  [field: string]: unknown;
}

const wrongPassword = "The password you entered is not correct. Please try again or choose forgot password";
/** Tells the sign-in screen to offer the password update. */
const weakPassword = "STRONG_PASSWORD_NOT_UPDATED";

/**
 * The pending log-out. Its response clears the session cookie, even that of a newcomer who has signed up meanwhile.
 * Sign-ups therefore wait for it.
 */
let logOutUnderWay: Promise<unknown> = Promise.resolve();

const signIn = async (credentials: LoginRequest | { accountId: number | string }) => {
  if ("email" in credentials && credentials.email && credentials.password) {
    const answer = await apiClient.post<LoginResponse>("account/token_auth", credentials);
    if (!answer.account?.id) throw new Error("The sign-in answer names no account");
    await stored.accountId.write(answer.account.id);
    // Without a token in the response, the session cookie identifies the member. A former member's token would take
    // precedence over it.
    if (answer.token) await stored.token.write(answer.token);
    else await stored.token.clear();
    return answer;
  }
  const accountId = "accountId" in credentials ? credentials.accountId : undefined;
  const answer = await apiClient.get<LoginResponse | string>(
    `account/login?member_id=${queryValue(accountId)}`,
  );
  if (typeof answer === "string") throw new Error(answer);
  return answer;
};

export const accountApi = {
  /** A ticket that opens the member website signed in. */
  authenticateUser: () => apiClient.get<{ auth: string; time: string }>("account/authorization", "v2/rdvn/"),
  changePassword: async (body: { password: string; token: string }) => {
    await apiClient.put("account/changePassword", body);
  },
  changeRenewalPlan: (planId: number, overridePlans = false, plans: Plan[] | null = null) =>
    apiClient.put<Account>(`account/renewInto/${pathSegment(planId)}?overridePlans=${overridePlans}`, {
      plans,
    }),
  checkFreeAudiobookCoupon: () => apiClient.get("account/checkFreeAudiobookCoupon"),
  /** The e-mail address that the token belongs to. */
  checkHasValidPasswordResetToken: async (token: string) =>
    (await apiClient.put<{ tokenEmailAddress?: string }>("account/hasValidToken", { token }))
      ?.tokenEmailAddress,
  createAccount: async (body: unknown) => {
    await logOutUnderWay;
    const created = await apiClient.post<Account>("account", body);
    // The session cookie identifies the newcomer. A former member's token would take precedence over it, valid or
    // not.
    if (created) await forgetSignIn().catch(() => {});
    return created;
  },
  createMessage: (messageId: number, active: boolean) =>
    apiClient.post<AccountMessage[]>("account_message", { messageId, active }),
  createReferral: (body: ReferralRequest, onSuccess: () => void, onError: (message: string) => void) =>
    reported(() => apiClient.post("account/referral", body), onSuccess, onError),
  createUserAccount: (body: unknown) => apiClient.put<Account>("account/createUserAccount", body, "v2/rdvn/"),
  getMessagesByMember: () => apiClient.get<AccountMessage[]>("account_message"),
  getRafSkipRenewalOfferData: async () => {
    try {
      return await apiClient.get<Partial<RafSkipRenewalOfferContent>>(
        "account/rafSkipRenewalOfferData",
        "v0/",
      );
    } catch (error) {
      logger.error("getRafSkipRenewalOfferData", error);
      return null;
    }
  },
  getReferrals: async () => {
    const referrals = await apiClient.get<Referral[] | null>("account/referral");
    return Array.isArray(referrals) ? referrals : [];
  },
  getReferrer: async (code: string) =>
    apiClient.get<Record<string, unknown>>(
      `account/referral/${pathSegment(code)}?referCode=${queryValue(code)}`,
    ),
  getUpdatedAccount: () => apiClient.get<Account>("account/getUpdatedAccount", "v2/rdvn/"),
  join: (request: JoinRequest) => apiClient.post("account/join", request),
  /**
   * Signs in with an e-mail address and a password and stores the sign-in keys, or reads the account for the stored
   * keys. Any error but that for an outdated password is reported as a wrong password.
   */
  login: async (credentials: LoginRequest | { accountId: number | string }) => {
    try {
      return await signIn(credentials);
    } catch (error) {
      const isWeak = (error as Error).message === weakPassword;
      throw new Error(isWeak ? weakPassword : wrongPassword, { cause: error });
    }
  },
  /**
   * Removes the sign-in from the device, then ends it on the server. Doesn't wait for that response, which may never
   * come on a bad connection: the member would still be signed in at the next start.
   */
  logout: async () => {
    const token = await stored.token.read().catch(() => null);
    await forgetSignIn();
    logOutUnderWay = apiClient
      .del("account/revoke_token", {}, "v1/", token)
      .catch((error) => logger.warn("TCL: logout -> e", error));
  },
  markDeleteAccount: () => apiClient.put("account/markDeleteAccount"),
  markMessageAsSeen: (messageId: number) => apiClient.put<AccountMessage[]>("account_message", { messageId }),
  markUnderThirteenAccount: () => apiClient.put("account/markUnderThirteenAccount"),
  resetPassword: (email: string, onSuccess?: () => void, onError?: (message: string) => void) =>
    reported(() => apiClient.get(`account/passwordReset?email=${queryValue(email)}`), onSuccess, onError),
  saveAccountAvatar: (data: unknown, accountId: number, type: string) =>
    apiClient.put("account/saveAccountAvatar", { data, accountId, type }),
  updateAccount: (body: unknown) => apiClient.put<Account>("account", body),
  updateSeenCycleId: (messageId: number) => apiClient.put("account_message/updateSeenCycleId", { messageId }),
  /** The account that the stored token belongs to. */
  validateToken: () => apiClient.get<{ accountId?: number }>("account/check_token"),
};
