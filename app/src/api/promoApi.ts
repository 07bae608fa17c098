/*
 * Reads the club's banners and looks up promo codes. The plain lookup reports through callbacks,
 * while the lookup for a plan hands its answer straight to the caller.
 */
import { apiClient } from "@/api/apiClient";
import { pathSegment, queryValue } from "@/api/encode";
import { reported } from "@/services/outcome";
import type { BannerDefinition, Promo } from "@/types";

export const promoApi = {
  // Null, or anything else that isn't an array, becomes an empty list. A failed request still
  // rejects.
  getBanners: async () => {
    const banners = await apiClient.get<BannerDefinition[] | null>("promo/banner");
    return Array.isArray(banners) ? banners : [];
  },
  getPromoByCode: (code: string, onSuccess?: () => void, onError?: (message: string) => void) =>
    reported(() => apiClient.get<Promo>(`promo/${pathSegment(code)}`), onSuccess, onError),
  /** Null if the code isn't valid for the plan. */
  getPromoToApply: async (code: string, planId: number, trackId = 1) =>
    apiClient.get<Promo | null>(
      `promo/${pathSegment(code)}/${pathSegment(planId)}?trackId=${queryValue(trackId)}`,
    ),
};
