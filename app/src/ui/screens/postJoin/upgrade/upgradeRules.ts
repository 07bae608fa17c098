import { plansOf } from "@/services/catalogue/plansOf";
import {
  centsText,
  countryFuturePlanPrice,
  countryPlanPrice,
  getCostPerBook,
  toCents,
} from "@/services/catalogue/prices";
import type { Account, Plan } from "@/types";

const LONG = 12;

export type UpgradeGuard =
  "upgraded" | "yearlyMember" | "rejoinMember" | "badCCMember" | "cancellingMember" | "giftMember";

interface Standing {
  account: Account;
  upgraded: boolean;
  forJoin: boolean;
  isPaying: boolean;
}

/** Why a member can't upgrade, or need not. */
export const upgradeGuard = ({
  account: { policy, lastPlan, renewalPlan },
  upgraded,
  forJoin,
  isPaying,
}: Standing): UpgradeGuard | undefined => {
  const isMember = policy?.type === "Member";
  const isYearly = Number(lastPlan?.credits) >= LONG || Number(renewalPlan?.cycles) >= LONG;
  if (isMember && isYearly && !isPaying && !forJoin) return upgraded ? "upgraded" : "yearlyMember";
  if (policy?.subType === "CC Fail") return "badCCMember";
  if (policy?.subType === "Grace Period") return "cancellingMember";
  if (isMember && policy.subType === "Gift") return "giftMember";
  return policy?.type === "Rejoin" ? "rejoinMember" : undefined;
};

/** The yearly plan that is shown and bought: the most expensive one. */
export const offeredPlan = (account: Account): Plan | undefined =>
  plansOf(account.policy?.planSet)
    .filter(({ cycles }) => Number(cycles) >= LONG)
    .sort((a, b) => b.price - a.price)[0];

/** The monthly plan that the savings are compared with. Right after an upgrade `renewalPlan` is the yearly one. */
const comparisonPlan = (account: Account) =>
  [account.renewalPlan, ...plansOf(account.policy?.planSet)].find(
    (plan) => plan && Number(plan.cycles) < LONG,
  );

/** What the yearly plan costs a member, without dollar signs. */
export const upgradeAmounts = (account: Account, plan: Plan) => {
  const { countryCode, renewalPlan, address } = account;
  const price = countryPlanPrice(plan, countryCode) ?? 0;
  // The server may send a string, and either a rate (0.08) or a factor (1.08).
  const rate = Number.parseFloat(String(address?.taxRate ?? 0)) || 0;
  const tax = toCents(price * (rate < 1 ? rate : rate - 1));
  const compared = countryPlanPrice(comparisonPlan(account), countryCode);
  return {
    price: String(price),
    perCredit: getCostPerBook(price, plan.credits, countryCode),
    perMonth: getCostPerBook(price, plan.cycles, countryCode),
    currentPrice: countryFuturePlanPrice(renewalPlan, countryCode)?.toFixed(2),
    saving: compared ? Math.round(compared) * 12 - Math.round(price) : undefined,
    tax: centsText(tax),
    total: centsText(toCents(price) + tax),
  };
};
