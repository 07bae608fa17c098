import { hasLeft } from "@/services/account/accountRules";
import { countryPlanPrice, priceToShow } from "@/services/catalogue/prices";
import { formatDate } from "@/services/formatDate";
import type { Account, Plan, Promo } from "@/types";
import { _FINE_PRINT_COPY } from "./renewalCopy";

type Price = number | string | null;

export type Renewal = {
  account?: Account;
  promo?: Promo | null;
  planPrice?: Price;
  /** The price after the first month, for a gift member who stays. */
  futurePlanPrice?: Price;
  /** The plan being bought. Only "G2M", a gift member who stays, has a sentence of its own. */
  customPlan?: { type: "Join" | "Rejoin" | "G2M"; plan?: Partial<Plan> | null };
  /** Renews after a failed charge. */
  isCCFail?: boolean;
  /** The purchase renews the membership at once. */
  isPurchaseRenewal?: boolean;
};

export const cancelWords = "cancel your membership";
export const unlessYou = "Unless you skip the month or ";

/** The same day a month earlier, or the last day of that month if it is too short. */
const monthBefore = (value: Date | string) => {
  const date = new Date(value);
  const day = date.getUTCDate();
  date.setUTCMonth(date.getUTCMonth() - 1);
  if (date.getUTCDate() !== day) date.setUTCDate(0);
  return date;
};

/** Removes the "$" that prices from a quote start with. */
const amount = (price: Price | undefined) => String(price ?? "").replace(/^\$/, "");

const renewalSentence = (renewal: Renewal, price: string) => {
  const { account, customPlan, isCCFail, isPurchaseRenewal } = renewal;
  const credits = Number(account?.renewalPlan?.credits ?? customPlan?.plan?.credits ?? 0);
  const cycles = Number(account?.renewalPlan?.cycles ?? customPlan?.plan?.cycles ?? 0);
  const renewalDate = account?.renewalDate || new Date();
  const on = (mask: string) => formatDate(renewalDate, mask);
  const day = on("UTC:dS");
  const date = on("UTC:mmmm dS, yyyy");

  if (isCCFail && account?.renewalPlan) {
    return _FINE_PRINT_COPY.finePrint(cycles, credits, day, date, price, on("UTC:mmmm"), on("UTC:yyyy"));
  }
  if (isPurchaseRenewal) {
    const isSkipped = account?.cycleActions?.cycleResponseIsSkip;
    const due = formatDate(isSkipped ? monthBefore(renewalDate) : renewalDate, "UTC:mm/dd/yyyy");
    return `With this purchase, you will be renewed on ${due} for ${credits} credit${credits > 1 ? "s" : ""} totaling $${price} plus tax.`;
  }
  if (isCCFail) return `You will be renewed today for $${price} plus tax.`;
  if (customPlan?.type === "G2M") {
    const { description } = customPlan.plan ?? {};
    const isMonthly = description && !description.includes("Annual");
    const later = `$${amount(renewal.futurePlanPrice)} ${isMonthly ? "per month" : "for 12 credits"}`;
    return `Once your gift ends, you will be renewed at $${price} for the first month and then ${later} after that.`;
  }
  const start = `${unlessYou}${cancelWords}, you will be renewed on`;
  if ((cycles === 1 && credits === 1) || hasLeft(account?.policy)) {
    return `${start} the ${day} of each month for $${price} plus tax and 1 credit will be added to your account redeemable for your next book.`;
  }
  const more = `for $${price} plus tax and ${credits} credits will be added to your account redeemable for your next books.`;
  if (cycles === 1 && credits > 1) return `${start} the ${day} of each month ${more}`;
  if (cycles === 12) return `${start} ${date} ${more}`;
  return "";
};

/** When, and for how much, a membership renews. Nothing until the prices are known. */
export const autoRenewText = (renewal: Renewal) => {
  const { account, promo, customPlan } = renewal;
  const price = amount(renewal.planPrice);
  if (!price || (customPlan?.type === "G2M" && !amount(renewal.futurePlanPrice))) return "";
  const sentence = renewalSentence(renewal, price);
  if (!(promo?.policy?.mustRenew || customPlan?.plan?.mustRenew)) return sentence;
  const planPrice = countryPlanPrice(customPlan?.plan, account?.countryCode || "US");
  const offer = priceToShow(promo?.value) || priceToShow(planPrice);
  return `${sentence} As part of your ${offer} enrollment offer, you acknowledge that you cannot cancel until after you are renewed at least once.`;
};
