import { hasCanceled } from "@/services/account/accountRules";
import { addOnLimit } from "@/services/account/tiers";
import type { Account, BoxItem, BoxProduct, BoxRecord } from "@/types";
import { monthly } from "./seed/plans";
import type { Member } from "./state";

const cents = (amount: number) => Math.round(amount * 100) / 100;

const isTier = (tier?: string) => tier === "Friend" || tier === "BFF" || tier === "Soulmate";

const addOnPrice = ({ policy, countryCode, loyaltyStats }: Account) => {
  const isCanada = countryCode === "CA";
  const lower = isCanada ? policy?.caDiscountAddOnPrice : policy?.discountAddOnPrice;
  const full = (isCanada ? policy?.cadAddOnPrice : policy?.addOnPrice) ?? 0;
  return isTier(loyaltyStats?.loyaltyTier) ? (lower ?? full) : full;
};

const monthPrice = ({ countryCode }: Account) =>
  (countryCode === "CA" ? monthly.cadPrice : monthly.price) ?? 0;

const goodsPrice = ({ price, cadPrice, bffPrice, cadBffPrice }: BoxProduct, account: Account) => {
  const isCanada = account.countryCode === "CA";
  const lower = isCanada ? cadBffPrice : bffPrice;
  const full = (isCanada ? cadPrice : price) ?? 0;
  return (account.loyaltyStats?.boxes ?? 0) >= 12 ? (lower ?? full) : full;
};

/** An issue of the magazine's subscription. One that is bought alone is an add-on like any book. */
const isOfSubscription = (item: BoxItem) => item.isEnrollmentLitMag || item.isSubscriptionLitMag;

const isGiven = (item: BoxItem) =>
  item.useCoupon || item.isPromo || item.rcReward || item.isFreeYrvn || isOfSubscription(item);

/** Credits pay for the pick first, then for the add-ons in their order; the rest costs money. */
export const reprice = ({ account, address, box }: Member) => {
  const items = box.items ?? [];
  const joins = account.policy?.type !== "Member";
  let credits = account.credits ?? 0;
  for (const item of [...items].sort((a, b) => Number(b.isSelection ?? 0) - Number(a.isSelection ?? 0))) {
    const takesCredit = !isGiven(item) && !item.isSwag && !item.doNotApplyCredit && credits > 0;
    item.creditApplied = takesCredit;
    if (takesCredit) credits -= 1;
    if (takesCredit || isGiven(item)) item.price = 0;
    else if (item.isSwag) item.price = goodsPrice(item.product, account);
    // The plan that a joining reader buys pays for the pick.
    else if (item.isSelection) item.price = joins ? 0 : monthPrice(account);
    else item.price = addOnPrice(account);
  }
  const subtotal = cents(items.reduce((sum, { price = 0 }) => sum + price, 0));
  const tax = cents(subtotal * (address?.taxRate ?? 0));
  // The app applies an add-on coupon to the first of these that is not the selection.
  box.books = items.filter((item) => !item.isSwag && !isOfSubscription(item));
  box.lines = subtotal
    ? [
        { amount: subtotal, resourceType: "Product" },
        { amount: tax, resourceType: "Tax" },
      ]
    : [];
  box.total = cents(subtotal + tax);
  box.countryCode = account.countryCode;
};

/** How many add-ons the box may hold. Paused and lapsed members get one until they are back. */
export const addOnsAllowed = ({ policy, loyaltyTier }: Account) =>
  policy?.subType === "Pause" || hasCanceled(policy) ? 1 : addOnLimit(loyaltyTier);

/** The coupon that pays for an add-on: magazines and audiobooks have their own. */
export const unusedCoupon = ({ coupons = [] }: Account) =>
  coupons.find(
    ({ type, status, isExpired }) =>
      type !== "Literary Magazine" && type !== "Free Audiobook" && status === "Unused" && !isExpired,
  );

export const emptyBox = (id: number, countryCode?: string): BoxRecord => ({
  id,
  items: [],
  books: [],
  lines: [],
  total: 0,
  parsedHardcoverPreorderMessage: null,
  countryCode,
});

export const put = (member: Member, product: BoxProduct, kind: Partial<BoxItem>) => {
  const others = (member.box.items ?? []).filter((item) => item.product.id !== product.id);
  const rest = kind.isSelection ? others.filter((item) => !item.isSelection) : others;
  const line: BoxItem = {
    product,
    price: 0,
    creditApplied: false,
    doNotApplyCredit: false,
    useCoupon: false,
    ...kind,
  };
  member.box.items = kind.isSelection ? [line, ...rest] : [...rest, line];
  reprice(member);
};

export const drop = (member: Member, isDropped: (item: BoxItem) => boolean) => {
  member.box.items = (member.box.items ?? []).filter((item) => !isDropped(item));
  reprice(member);
};
