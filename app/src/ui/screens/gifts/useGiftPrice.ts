import { planApi } from "@/api/planApi";
import { promoApi } from "@/api/promoApi";
import type { Price } from "@/services/agreedPrice";
import { plansOf } from "@/services/catalogue/plansOf";
import { countryPlanPrice } from "@/services/catalogue/prices";
import { giftAmounts } from "@/services/gifts/giftAmounts";
import { unlessRefused } from "@/services/outcome";
import { useAppDispatch, useAppSelector } from "@/store";
import { resetGiftPromo, selectGiftPurchase, setGiftPlan, setGiftPromo } from "@/store/slices/giftPurchase";
import type { Plan, Promo } from "@/types";
import { useGiftCurrency } from "./useGiftCurrency";

type TaxRate = number | null | undefined;

/** The chosen plan with its current price. It stays as it is if the club no longer lists it. */
const readGiftPlan = async (chosen: Plan): Promise<Plan> => {
  for (const name of ["New Gift", "New Gift Jan 2023"]) {
    const set = await unlessRefused(planApi.getPlanSetByName(name));
    const latest = plansOf(set).find(({ id }) => id === chosen.id);
    if (latest) return { ...chosen, ...latest };
  }
  return chosen;
};

/**
 * The gift's price on the page, and the way to read it again. Without a tax rate the page shows no total, but the price
 * before tax still counts.
 */
export const useGiftPrice = (taxRate: TaxRate, readTaxRate: () => Promise<TaxRate>): Price => {
  const dispatch = useAppDispatch();
  const { plan, promo } = useAppSelector(selectGiftPurchase);
  const { country } = useGiftCurrency();
  const amountsOf = (sold: Plan, applied: Promo, rate: TaxRate) => {
    const { subtotal, discount, total } = giftAmounts(countryPlanPrice(sold, country) ?? 0, applied, rate);
    return [subtotal, discount, total].join();
  };

  const readPromo = async (planId: number) => {
    if (!promo.code) return promo;
    // The club may no longer know the code. The gift can be bought without it.
    const latest = await unlessRefused(promoApi.getPromoToApply(promo.code, planId, 1));
    dispatch(latest?.id ? setGiftPromo(latest) : resetGiftPromo());
    return latest?.id ? latest : { code: "" };
  };

  return {
    shown: plan ? amountsOf(plan, promo, taxRate) : undefined,
    read: async () => {
      if (!plan) return undefined;
      const [sold, applied, rate] = await Promise.all([
        readGiftPlan(plan),
        readPromo(plan.id),
        taxRate ? readTaxRate() : taxRate,
      ]);
      dispatch(setGiftPlan(sold));
      return amountsOf(sold, applied, rate);
    },
  };
};
