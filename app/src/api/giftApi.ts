import { apiClient } from "@/api/apiClient";
import { pathSegment, queryValue } from "@/api/encode";
import { device } from "@/platform/device";
import type { GiftLandingPage, Plan } from "@/types";

const segment = "v2/rdvn/";

export const giftApi = {
  /** The pages of the device's country, whatever the account's. */
  getLandingPages: () =>
    apiClient.get<GiftLandingPage[]>(
      `gift/landing?parsed=true&region=${queryValue(device.country())}`,
      segment,
    ),
  getGiftPlan: async (code: string) => apiClient.get<Plan>(`gift/${pathSegment(code)}`, segment),
  redeemGift: async (code: string, body: unknown) =>
    apiClient.put(`gift/${pathSegment(code)}`, body, segment),
};
