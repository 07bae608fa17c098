/*
 * Sends the account-history requests through `apiClient` and hands its promises on unchanged, so a
 * failure reaches the caller. The reads can be served by a response requested ahead, while opting
 * in or out is a PUT, which discards such responses.
 */
import { apiClient } from "@/api/apiClient";
import type { CreditCommitHistory, LoyaltyStats, OrderHistory } from "@/types";

export const accountHistoryApi = {
  getAnchorResponse: () => apiClient.get("account_history/anchorResponse"),
  getCreditCommitHistory: () => apiClient.get<CreditCommitHistory>("account_history/creditCommitHistory"),
  getEffectivePolicyDate: () => apiClient.get("account_history/effectiveDate"),
  getLoyaltyStats: () => apiClient.get<LoyaltyStats>("account_history/loyaltyStats"),
  getOrderHistory: () =>
    apiClient.get<OrderHistory | null>("account_history/displayed?parsed=true", "v2/rdvn/"),
  // The choice is in the query alone; the body is the default `{}`.
  optIntoLitMagSample: () => apiClient.put("account_history/litMagSample?optIn"),
  optOutOfLitMagSample: () => apiClient.put("account_history/litMagSample?optOut"),
  optIntoLoyaltyTote: () => apiClient.put<LoyaltyStats>("account_history/loyaltyTote?optIn"),
  optOutOfLoyaltyTote: () => apiClient.put<LoyaltyStats>("account_history/loyaltyTote?optOut"),
};
