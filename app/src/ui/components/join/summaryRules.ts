import { getBoxSections } from "@/services/catalogue/boxSections";
import { plansOf } from "@/services/catalogue/plansOf";
import { countryFuturePlanPrice, priceStringToFloat } from "@/services/catalogue/prices";
import type { Account, BoxItem, BoxRecord, Plan, QuoteLines } from "@/types";

/** The last amount in a text: "was $16.99, now $9.99" gives 9.99. A missing text gives NaN, which is below no price. */
const lastAmount = (text = "") => priceStringToFloat(text.slice(text.lastIndexOf("$") + 1));

/** What a plan's line costs, and its later price where that is higher. */
export const planPrices = (
  lines: QuoteLines,
  plan: Partial<Plan>,
  { countryCode, isRejoin }: { countryCode?: string; isRejoin: boolean },
) => {
  const { subscription, promo } = lines;
  const laterPrice = countryFuturePlanPrice(plan, countryCode);
  const later = laterPrice ?? Number.NaN;
  const promoPrice = lastAmount(promo?.price);
  const isDiscounted =
    lastAmount(subscription?.price) < later ||
    promoPrice < later ||
    promoPrice < lastAmount(subscription?.price);
  const laterText = laterPrice ? `$${laterPrice}` : undefined;
  const isStruck = isDiscounted || (isRejoin && Boolean(subscription?.discountPrice));
  return {
    isDiscounted,
    price: subscription?.discountPrice || promo?.price || subscription?.price,
    formerPrice: isStruck ? (laterText ?? (isRejoin ? undefined : subscription?.price)) : undefined,
  };
};

const isAddOn = (item: BoxItem) =>
  !(item.isSelection || item.isSwag || item.isFreeYrvn || item.isUpsell || item.isSubscriptionLitMag);

/** The box as the summary shows it; without a pick it shows the plan alone. */
export const boxGroups = (box?: BoxRecord | null) => {
  const { selection, upsells, goods, litMagSubscription } = getBoxSections(box);
  return {
    selection,
    addOns: (box?.items ?? []).filter(isAddOn),
    upsells,
    goods,
    magazines: litMagSubscription,
  };
};

/** The plan of a member whose card failed, else the plan that is paid month by month. */
export const offeredPlan = (account: Account | undefined) => {
  const plans = plansOf(account?.policy?.planSet);
  const lasting = (cycles: number) => plans.find((plan) => Number(plan.cycles) === cycles);
  if (account?.policy?.subType !== "CC Fail") return lasting(1);
  return account.renewalPlan ?? lasting(Number(account.lastPlan?.cycles ?? 1)) ?? lasting(1);
};
