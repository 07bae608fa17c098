import { ApiError } from "@/api/apiClient";
import { planApi } from "@/api/planApi";
import { promoApi } from "@/api/promoApi";
import type { Price } from "@/services/agreedPrice";
import { countryPlanPrice } from "@/services/catalogue/prices";
import { giftAmounts, unknownAmount } from "@/services/gifts/giftAmounts";
import { useAppDispatch, useAppSelector } from "@/store";
import { resetGiftPromo, selectGiftPurchase, setGiftPlan, setGiftPromo } from "@/store/slices/giftPurchase";
import type { Plan, Promo } from "@/types";
import { useGiftCurrency } from "./useGiftCurrency";

type TaxRate = number | null | undefined;

/** The gift's total on the page, and the way to read it anew; nothing while the tax is unknown. */
export const useGiftPrice = (taxRate: TaxRate, readTaxRate: () => Promise<TaxRate>): Price | null => {
  const dispatch = useAppDispatch();
  const { plan, promo } = useAppSelector(selectGiftPurchase);
  const { country } = useGiftCurrency();
  const totalOf = (sold: Plan | null, applied: Promo, rate: TaxRate) =>
    giftAmounts(countryPlanPrice(sold, country) ?? 0, applied, rate).total;

  const readPromo = async (planId: number) => {
    if (!promo.code) return promo;
    const latest = await promoApi.getPromoToApply(promo.code, planId, 1).catch((error) => {
      // The club no longer knows the code. The gift can be bought without it.
      if (error instanceof ApiError && [400, 404, 410].includes(error.status)) return null;
      throw error;
    });
    dispatch(latest?.id ? setGiftPromo(latest) : resetGiftPromo());
    return latest?.id ? latest : { code: "" };
  };

  const shown = totalOf(plan, promo, taxRate);
  if (!plan || shown === unknownAmount) return null;
  return {
    shown,
    read: async () => {
      const [latest, applied, rate] = await Promise.all([
        planApi.get(plan.id),
        readPromo(plan.id),
        readTaxRate(),
      ]);
      const sold = { ...plan, ...latest };
      dispatch(setGiftPlan(sold));
      return totalOf(sold, applied, rate);
    },
  };
};
