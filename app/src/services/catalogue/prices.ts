import { isNumber } from "@/services/isNumber";
import type { Account, Plan, Policy } from "@/types";

type Price = number | null | undefined;
type Country = string | null | undefined;

/** The club sends some amounts as texts. A text without a number gives undefined. */
const readAmount = (amount: Price) => {
  const value = priceStringToFloat(amount);
  return isNumber(value) ? value : undefined;
};

const inCountry = (country: Country, us: Price, canada: Price) => readAmount(country === "CA" ? canada : us);

interface ProductPrices {
  price?: Price;
  cadPrice?: Price;
  bffPrice?: Price;
  cadBffPrice?: Price;
}

export const countryProductPrice = (product: ProductPrices | null | undefined, country: Country) =>
  product ? inCountry(country, product.price, product.cadPrice) : undefined;

export const countryPlanPrice = (plan: Partial<Plan> | null | undefined, country: Country) =>
  plan ? inCountry(country, plan.price, plan.cadPrice) : undefined;

export const countryFuturePlanPrice = (plan: Partial<Plan> | null | undefined, country: Country) =>
  plan ? inCountry(country, plan.futureRenewalPlanPrice, plan.cadFutureRenewalPlanPrice) : undefined;

/** A plan's prices now and later, for comparing plans. A price that the record leaves out counts as 0. */
export const comparablePrices = (plan: Partial<Plan> | undefined, country: Country) =>
  [countryPlanPrice(plan, country), countryFuturePlanPrice(plan, country)].map((price) => price ?? 0);

export const getCountryAnnualPricePerBook = (country: Country) => (country === "CA" ? "24.17" : "13.99");

const tiersWithDiscount = ["BFF", "Friend", "Soulmate"];

/** The discounted price of the member's tier, else the plain one. */
export const countryPolicyAddonPrice = (
  policy: Policy | null | undefined,
  country: Country,
  loyaltyTier?: string | null,
) => {
  if (!policy) return undefined;
  const discounted = tiersWithDiscount.includes(loyaltyTier ?? "")
    ? inCountry(country, policy.discountAddOnPrice, policy.caDiscountAddOnPrice)
    : undefined;
  return discounted || inCountry(country, policy.addOnPrice, policy.cadAddOnPrice);
};

export const getCountryCouponPrice = (
  item: { couponPrice?: Price; cadCouponPrice?: Price } | null | undefined,
  country: Country,
) => {
  if (!item) return undefined;
  return item.couponPrice ? inCountry(country, item.couponPrice, item.cadCouponPrice) : null;
};

export const countryProductBffPrice = (product: ProductPrices | null | undefined, country: Country) => {
  if (!product?.bffPrice || (country === "CA" && !product.cadBffPrice)) return undefined;
  return inCountry(country, product.bffPrice, product.cadBffPrice);
};

/** Amounts are calculated in whole cents, as binary fractions can't hold 12.10 exactly. */
export const toCents = (amount: number) => Math.round(Number((amount * 100).toFixed(4)));
/** "16.99", of 1699. */
export const centsText = (cents: number) => (cents / 100).toFixed(2);

/** US amounts end in 50 or 99 cents. */
const charmRounded = (cents: number) => {
  const dollars = Math.floor(cents / 100) * 100;
  const rest = cents - dollars;
  if (rest < 10) return dollars - 1;
  return rest < 60 ? dollars + 50 : dollars + 99;
};

export const getCostPerBook = (price: Price, credits: Price, country: Country = "US") => {
  if (!price || !credits) return null;
  const cents = toCents(price / credits);
  return centsText(country === "CA" ? cents : charmRounded(cents));
};

export const getPricing = (
  plan: Partial<Plan> | null | undefined,
  country: Country,
  account?: Pick<Account, "renewalPlan"> | null,
) => {
  const price = countryPlanPrice(plan, country) ?? 0;
  const pricePerCredit = getCostPerBook(price, plan?.credits, country) ?? 0;
  const renewalPlan = account?.renewalPlan;
  const renewalCost = getCostPerBook(countryPlanPrice(renewalPlan, country), renewalPlan?.credits, country);
  const saved = toCents(Number(renewalCost ?? 0)) - toCents(Number(pricePerCredit));
  return {
    PRICE: amountText(price),
    PRICE_PER_CREDIT: pricePerCredit,
    /** Whole dollars, rounded up. */
    SAVINGS_PER_CREDIT: Math.max(0, Math.ceil(saved / 100)),
  };
};

/** Cuts toward minus infinity: 16.999 gives 16.99. */
export const roundToDecimal = (value: number, decimals = 2) =>
  Math.floor(value * 10 ** decimals) / 10 ** decimals;

/** Reads "$1,299.50" as 1299.5. A text without digits gives not-a-number; other values come back as they are. */
export const priceStringToFloat = <T>(value: T) =>
  (typeof value === "string" ? Number.parseFloat(value.replace(/[^\d.-]/g, "")) : value) as T extends string
    ? number
    : T;

/** "28.00"; empty where there is no amount. */
export const amountText = (amount: Price) => readAmount(amount)?.toFixed(2) ?? "";

/** "$16.99"; empty for anything but a number. */
export const priceToShow = (value: unknown) => (isNumber(value) ? `$${value}` : "");
