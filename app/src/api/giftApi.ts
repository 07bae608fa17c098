/*
 * Sells, looks up and redeems gifts. Requests that name a gift code run through withCode, which
 * settles what a 403 means by checking the member's token: with an account the code is reported as
 * used, without one the app is told that the sign-in has ended.
 */
import { accountApi } from "@/api/accountApi";
import { ApiError, apiClient } from "@/api/apiClient";
import { pathSegment, queryValue } from "@/api/encode";
import { device } from "@/platform/device";
import { appEmitter } from "@/services/appEmitter";
import type { GiftLandingPage, GiftPurchaseRequest, Plan } from "@/types";

const segment = "v2/rdvn/";

/** The club also answers 403 for a used code, which says nothing about the sign-in. */
const withCode = async <Answer>(code: string, ask: (path: string) => Promise<Answer>) => {
  try {
    return await ask(`gift/${pathSegment(code)}`);
  } catch (error) {
    // Other failures pass through unchanged, including the refusal of "..", since the path is
    // built inside the try.
    if (!(error instanceof ApiError && error.status === 403)) throw error;
    const holder = await accountApi.validateToken();
    if (holder?.accountId) throw new ApiError("The gift code you entered has already been redeemed.", 403);
    // Listeners hear of the ended sign-in before the caller gets the original error.
    appEmitter.emit("authenticationError", { errorMessage: "Not Authorized" });
    throw error;
  }
};

export const giftApi = {
  /** The pages of the device's country, whatever the account's. */
  getLandingPages: () =>
    apiClient.get<GiftLandingPage[]>(
      `gift/landing?parsed=true&region=${queryValue(device.country())}`,
      segment,
    ),
  purchaseGift: (order: GiftPurchaseRequest) =>
    apiClient.post<{ getCoupon?: boolean }>("gift", order, segment),
  getGiftPlan: (code: string) => withCode(code, (path) => apiClient.get<Plan>(path, segment, true, false)),
  redeemGift: (code: string, body: unknown) =>
    withCode(code, (path) => apiClient.put(path, body, segment, true, false)),
};
