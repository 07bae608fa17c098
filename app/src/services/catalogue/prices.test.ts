/*
 * Checks the price helpers and the order of quote lines with fixed amounts. The cases cover US
 * rounding to 50 or 99 cents, Canadian prices left at their own cents, missing amounts, and
 * amounts that arrive as text.
 */
import type { Plan } from "@/types";
import {
  amountText,
  countryPlanPrice,
  countryPolicyAddonPrice,
  countryProductBffPrice,
  getCostPerBook,
  getCountryCouponPrice,
  getPricing,
  priceStringToFloat,
} from "./prices";
import { sortProductsQuoteKeys } from "./sortProductsQuoteKeys";

// 149.99 / 12 gives 1250 cents, which stay 12.50; 120 / 12 gives 1000, whose rest is below 10, so
// it drops to 9.99. A rest of 60, as in 12.60, is the first to go up to 99. An undefined country
// counts as US.
test.each([
  [16.99, 1, "US", "16.99"],
  [149.99, 12, "US", "12.50"],
  [179.88, 12, "US", "14.99"],
  [120, 12, "US", "9.99"],
  [290, 12, "US", "24.50"],
  [12.6, 1, "US", "12.99"],
  [12.1, 1, "US", "12.50"],
  [12.09, 1, undefined, "11.99"],
  [12.1, 1, "CA", "12.10"],
  [12.1, 0, "US", null],
  [undefined, 1, "US", null],
])("%s for %s credits in %s costs %s each", (price, credits, country, expected) => {
  expect(getCostPerBook(price, credits, country)).toBe(expected);
});

test("savings are whole dollars, rounded up", () => {
  const plan = (price: number, cadPrice: number) => ({ price, cadPrice, credits: 1 }) as Plan;
  const savings = (renewal: Plan | null, chosen: Plan, country: string) =>
    getPricing(chosen, country, { renewalPlan: renewal }).SAVINGS_PER_CREDIT;
  expect(savings(plan(16.99, 17.19), plan(13.99, 9.19), "US")).toBe(3);
  // 1719 - 919 is exactly 800 cents; any fraction above that would be rounded up to 9.
  expect(savings(plan(16.99, 17.19), plan(13.99, 9.19), "CA")).toBe(8);
  expect(savings(null, plan(13.99, 9.19), "US")).toBe(0);
  expect(getPricing(undefined, "US")).toEqual({ PRICE: "0.00", PRICE_PER_CREDIT: 0, SAVINGS_PER_CREDIT: 0 });
});

test("the price for a member's tier and country, also from amounts sent as text", () => {
  const policy = { type: "Member", addOnPrice: 12, cadAddOnPrice: 16, discountAddOnPrice: 10 } as const;
  expect(countryPolicyAddonPrice(policy, "US", "Friend")).toBe(10);
  expect(countryPolicyAddonPrice(policy, "US", "New Member")).toBe(12);
  // The policy has no Canadian discount, so the plain Canadian price applies.
  expect(countryPolicyAddonPrice(policy, "CA", "Friend")).toBe(16);
  // A US coupon price of 0 gives null before the Canadian one is read.
  expect(getCountryCouponPrice({ couponPrice: 0, cadCouponPrice: 5 }, "CA")).toBeNull();
  expect(countryProductBffPrice({ bffPrice: 5 }, "CA")).toBeUndefined();
  expect(["$1,299.50", "1 credit", "Free", 12].map(priceStringToFloat)).toEqual([1299.5, 1, Number.NaN, 12]);
  // The cast lets texts stand where the type wants numbers.
  const plan = { price: "28.00", cadPrice: "Free" } as unknown as Plan;
  expect(["US", "CA"].map((country) => countryPlanPrice(plan, country))).toEqual([28, undefined]);
  expect([28, "28.0", null, "Free"].map((amount) => amountText(amount as number))).toEqual([
    "28.00",
    "28.00",
    "",
    "",
  ]);
});

test("quote lines in their order, unknown ones last", () => {
  const keys = ["total", "tax", "products", "subtotal", "tip", "shipping"];
  expect(sortProductsQuoteKeys(keys)).toEqual(["subtotal", "shipping", "tax", "total", "products", "tip"]);
});
