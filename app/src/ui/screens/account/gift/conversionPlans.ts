import { maxBy } from "es-toolkit/array/maxBy";
import { plansOf } from "@/services/catalogue/plansOf";
import {
  countryFuturePlanPrice,
  countryPlanPrice,
  getCostPerBook,
  priceStringToFloat,
} from "@/services/catalogue/prices";
import { findFeature } from "@/services/features/showAppFeature";
import type { Account, AppFeature, Plan } from "@/types";

/**
 * The low price of the first month is offered to members without a lasting renewal plan. Of the feature switch only
 * the status counts, not its platforms or countries.
 */
export const hasFirstMonthOffer = (account: Account | undefined, appFeatures: AppFeature[] = []) => {
  const isOpen = !account?.renewalPlan || account.renewalPlan.mustRenew === true;
  return isOpen && findFeature(appFeatures, "G2M Offer")?.status === "Active";
};

export const firstMonthPrice = (country: string | undefined) => (country === "CA" ? "9.99" : "5");

/** Plans' prices come as numbers or as texts. */
export const dearest = (plans: Plan[]) => maxBy(plans, ({ price }) => priceStringToFloat(price) || 0);

/** The monthly and the yearly plan that a gift member can continue with. */
export const conversionPlans = (account: Account | undefined) => {
  const plans = plansOf(account?.policy?.planSet);
  const lasting = (months: number) =>
    dearest(
      plans.filter(({ mustRenew, cycles, credits }) => !mustRenew && cycles === months && credits === months),
    );
  return { monthly: lasting(1), yearly: lasting(12) };
};

/** What the button of a plan says. */
export const planWords = (plan: Plan, country: string, hasOffer: boolean) => ({
  title: plan.cycles === 12 ? "Yearly" : "Monthly",
  price:
    (hasOffer
      ? countryFuturePlanPrice(plan, country)
      : getCostPerBook(countryPlanPrice(plan, country), plan.cycles, country)) ?? undefined,
  unit: "per book",
});
