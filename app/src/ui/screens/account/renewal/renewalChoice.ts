import { readsFromGift } from "@/services/account/accountRules";
import { plansOf } from "@/services/catalogue/plansOf";
import { countryFuturePlanPrice, countryPlanPrice, getCostPerBook } from "@/services/catalogue/prices";
import type { Account, Plan } from "@/types";
import { dearest } from "../gift/conversionPlans";

const isYearly = ({ cycles }: Plan) => cycles >= 12;

/** The plans on the two cards. */
export const offeredPlans = (account: Account, hasOffer: boolean, experimentPlan?: Plan) => {
  const { policy, renewalPlan } = account;
  const plans = policy?.planSet?.tracks?.all ?? plansOf(policy?.planSet);
  const isMonthly = (plan: Plan) => (readsFromGift(account) ? !isYearly(plan) : plan.cycles === 1);
  const ofOffer = (word: string) =>
    hasOffer ? plans.find(({ mustRenew, name }) => mustRenew && name.includes(word)) : undefined;
  return {
    monthly: ofOffer("Monthly") ?? plans.find((plan) => !plan.mustRenew && isMonthly(plan)),
    yearly:
      ofOffer("Annual") ??
      experimentPlan ??
      (renewalPlan && isYearly(renewalPlan) ? renewalPlan : dearest(plans.filter(isYearly))),
  };
};

/**
 * How the two plan cards differ for a member with this renewal plan. The `renewing` card shows the renewal date: the
 * plan's length decides. The `chosen` cards have no "Select" button: the plan's name decides, or its length if the name
 * contains neither "Monthly" nor "Annual".
 */
export const renewalKinds = (plan: Plan | null | undefined) => {
  if (!plan) return {};
  const byLength = isYearly(plan) ? "yearly" : "monthly";
  const byName = (["Monthly", "Annual"] as const).filter((word) => plan.name?.includes(word));
  const chosen =
    byName.length > 0 ? byName.map((word) => (word === "Annual" ? "yearly" : "monthly")) : [byLength];
  return { renewing: byLength, chosen };
};

/** The first selling point of the yearly plan. Empty without a price in the member's country. */
export const yearlyPriceLine = (plan: Plan, country: string | undefined, hasOffer: boolean) => {
  if (hasOffer && country !== "CA") return "Get 12 credits upfront for $167.99 – that’s only $13.99 a book.";
  const price = countryPlanPrice(plan, country) || countryFuturePlanPrice(plan, country);
  const perBook = getCostPerBook(price, Math.min(plan.credits, 12), country);
  return perBook ? `Get 12 credits upfront for $${price} – that's only $${perBook} a book.` : "";
};
