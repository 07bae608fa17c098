/*
 * Holds the rules for delivering a gift: which methods a currency allows, how each is described,
 * and when a mailed card should arrive.
 */
import type { FeaturesByName } from "@/services/features/useAppFeatures";
import type { AppFeature } from "@/types";

export type GiftDeliveryMethod = "email" | "voucher" | "card";

export const deliveryLabels: Record<GiftDeliveryMethod, string> = {
  email: "Email",
  voucher: "Print-at-home card",
  card: "Gift card",
};

/** Cards are mailed within the United States alone. */
export const offeredMethods = (currencyCode: string | null): GiftDeliveryMethod[] =>
  currencyCode === "CAD" ? ["email", "voucher"] : ["email", "voucher", "card"];

const isActive = (feature: AppFeature | undefined) => feature?.status === "Active";

/**
 * The order of the last two checks matters: with both features active, the Christmas warning wins.
 * A status other than "Active", such as "Beta", does not count.
 */
export const describeMethod = (method: GiftDeliveryMethod, features: FeaturesByName) => {
  if (method === "email") {
    return "We'll email your recipient a gift certificate — great for long-distance gift-giving and belated presents.";
  }
  if (method === "voucher") {
    return "Print out your own foldable card — an easy option that’s still fun to give.";
  }
  if (isActive(features["Gift Card Copy"])) {
    return "Due to the holiday post office rush, we suggest considering one of our other delivery methods if you need this by Christmas Day!";
  }
  if (isActive(features["MD Gift Card Delay Message"])) {
    return "It’s getting down to the wire! We suggest considering one of our other delivery methods if you need this by Mother’s Day!";
  }
  return "We’ll mail your recipient a luxe card on double-thick cardstock that feels extra special.";
};

/** The date after this number of business days. */
export const getBusinessDays = (days: number, today = new Date()) => {
  const weekday = today.getDay();
  const isWeekend = weekday === 0 || weekday === 6;
  const toMonday = weekday === 6 ? 2 : weekday === 0 ? 1 : 0;
  // Counts the weekends crossed, a weekend start being treated as the Monday after it. Three days
  // from a Wednesday: (3 - 1 + 3) / 5 gives 1, so 3 + 2 days lead to Monday.
  const weekends = Math.floor((days - 1 + (isWeekend ? 1 : weekday)) / 5);
  // Works on a copy, as setDate changes its object; it also rolls over month ends.
  const date = new Date(today);
  date.setDate(date.getDate() + days + toMonday + 2 * weekends);
  return date;
};
