import { hasReached } from "@/services/account/tiers";
import { plansOf } from "@/services/catalogue/plansOf";
import {
  countryFuturePlanPrice,
  countryPolicyAddonPrice,
  countryProductBffPrice,
  countryProductPrice,
  getCountryCouponPrice,
  priceStringToFloat,
} from "@/services/catalogue/prices";
import type { Account, BoxItem, BoxRecord, Plan, Quote } from "@/types";

const prospectTypes: (string | undefined)[] = ["Lead", "User", "Visitor", "Rejoin"];

export const canShipLine = (account: Account | null | undefined) =>
  (prospectTypes.includes(account?.policy?.type) && account?.policy?.subType !== "CC Fail") ||
  Boolean(account?.cycleActions?.canShip);

/** Whether a credit is left for another line. One stays reserved until the month's book is picked. */
export const hasSpareCredit = (box: BoxRecord | null | undefined, credits = 0) => {
  const items = box?.items ?? [];
  const used = items.filter(({ creditApplied }) => creditApplied).length;
  const kept = items.some(({ isSelection }) => isSelection) ? 0 : 1;
  return used > 0 && used < credits - kept;
};

/** What one issue or book costs as an add-on, with the magazine's coupon when there is one. */
export const addOnLinePrices = (account: Account | null | undefined, item: BoxItem | undefined) => ({
  addOnPrice: countryPolicyAddonPrice(
    account?.policy,
    account?.countryCode,
    account?.loyaltyStats?.loyaltyTier,
  ),
  couponPrice: getCountryCouponPrice(item, account?.countryCode),
});

interface LineFacts {
  item: BoxItem;
  account?: Account | null;
  /** The quote of the plan that a joining member buys. */
  quote?: Quote | null;
  selectionPlan?: Partial<Plan>;
  isRejoin?: boolean;
  isSubscriptionLitMag?: boolean;
}

/** A text is shown as it is. For a number, `numberToText` finds the price by the member's tier and country. */
type Price = string | number | undefined;
type Prices = { shown: Price; former?: string };

const dollars = (amount: number | null | undefined) => (amount == null ? undefined : `$${amount}`);

const isRejoining = ({ account, isRejoin }: LineFacts) =>
  account?.policy?.type === "Rejoin" && (isRejoin || account.policy.subType !== "Grace Period");

const futurePlanPrice = ({ account, selectionPlan }: LineFacts) =>
  countryFuturePlanPrice(
    selectionPlan ?? plansOf(account?.policy?.planSet).find(({ cycles }) => cycles === 1),
    account?.countryCode,
  );

/** The plan's later price, when the quoted text names a lower one. */
const laterPrice = (quoted: string | undefined, planPrice: number | undefined) =>
  typeof quoted === "string" &&
  planPrice &&
  priceStringToFloat(quoted.slice(quoted.lastIndexOf("$") + 1)) < planPrice
    ? dollars(planPrice)
    : undefined;

const joiningPickPrices = (facts: LineFacts): Prices => {
  const { promo, subscription } = facts.quote?.lines ?? {};
  const planPrice = futurePlanPrice(facts);
  if (promo?.price) {
    return { shown: promo.price, former: laterPrice(promo.price, planPrice) ?? subscription?.price };
  }
  if (subscription?.discountPrice) {
    return { shown: subscription.discountPrice, former: subscription.price };
  }
  return { shown: subscription?.price, former: laterPrice(subscription?.price, planPrice) ?? "" };
};

const creditPrice = ({ price }: BoxItem) => (price === 1 ? price : "1 credit");

const pickPrices = (facts: LineFacts): Prices => {
  const { item, account } = facts;
  if (account?.policy?.type === "User" || isRejoining(facts)) return joiningPickPrices(facts);
  if (item.creditApplied) return { shown: creditPrice(item) };
  if (item.price === 0) return { shown: "Free" };
  if (account?.policy?.type === "Member") return { shown: dollars(futurePlanPrice(facts) ?? item.price) };
  return { shown: item.price };
};

const otherPrices = (facts: LineFacts): Prices => {
  const { item, account, isSubscriptionLitMag } = facts;
  if (item.creditApplied) return { shown: creditPrice(item) };
  if (item.useCoupon) return { shown: "Free" };
  if (isSubscriptionLitMag && item.price === 0) return { shown: "$0.00" };
  if (item.isEnrollmentLitMag) return { shown: item.price ? `$${item.price}` : "$0.00" };
  if (item.price === 0) return { shown: "Free" };

  const { addOnPrice, couponPrice } = addOnLinePrices(account, item);
  const isBelowPlainPrice = (item.price ?? 0) < (account?.policy?.addOnPrice ?? 0);
  const isReduced = couponPrice || (isRejoining(facts) && item.isAddon && isBelowPlainPrice);
  return { shown: item.price, former: isReduced ? dollars(addOnPrice) : undefined };
};

/** The price by the member's tier and country, or the line's own if the account lacks it. */
const numberToText = (price: number, { item, account }: LineFacts) => {
  const { addOnPrice, couponPrice } = addOnLinePrices(account, item);
  if (!item.isSwag) return dollars((item.isLitMag && couponPrice) || (addOnPrice ?? price));
  const { qualified, boxes } = account?.loyaltyStats ?? {};
  if (!qualified) return dollars(price);
  const priceOf = hasReached("BFF", boxes) ? countryProductBffPrice : countryProductPrice;
  return dollars(priceOf(item.product, account?.countryCode) ?? price);
};

/** What goods cost without a loyal member's discount, to be struck through beside the lower price. */
const formerGoodsPrice = ({ item, account }: LineFacts) =>
  account?.loyaltyStats?.qualified && item.isSwag && (item.price ?? 0) < (item.product.price ?? 0)
    ? dollars(countryProductPrice(item.product, account.countryCode))
    : undefined;

/** What a line of the box costs, and its former price when that was higher. */
export const getLinePrices = (facts: LineFacts) => {
  const { shown, former = formerGoodsPrice(facts) ?? "" } = facts.item.isSelection
    ? pickPrices(facts)
    : otherPrices(facts);
  const price = (typeof shown === "number" ? numberToText(shown, facts) : shown) ?? "";
  return {
    price,
    formerPrice: priceStringToFloat(price) < priceStringToFloat(former) ? former : undefined,
  };
};
