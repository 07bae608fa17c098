import { apiClient } from "@/api/apiClient";
import { pathSegment, queryValue } from "@/api/encode";
import type { BannerDefinition, Promo } from "@/types";

export const promoApi = {
  getBanners: () => apiClient.get<BannerDefinition[]>("promo/banner"),
  getPromoByCode: async (code: string, onSuccess?: () => void, onError?: (message: string) => void) => {
    let promo: Promo;
    try {
      promo = await apiClient.get<Promo>(`promo/${pathSegment(code)}`);
    } catch (error) {
      onError?.((error as Error).message);
      throw error;
    }
    onSuccess?.();
    return promo;
  },
  /** Nothing when the code does not hold for the plan. */
  getPromoToApply: async (code: string, planId: number, trackId = 1) =>
    apiClient.get<Promo | null>(
      `promo/${pathSegment(code)}/${pathSegment(planId)}?trackId=${queryValue(trackId)}`,
    ),
};
