/*
 * Checks the pure rules behind the order summary with small records that hold only the fields the
 * rules read. The casts let these partial records stand for full ones. Prices, the choice of a
 * plan and the grouping of a box are covered separately.
 */
import type { Account, BoxRecord, Plan } from "@/types";
import { boxGroups, offeredPlan, planPrices } from "./summaryRules";

const monthly = {
  id: 11,
  cycles: 1,
  futureRenewalPlanPrice: 16.99,
  cadFutureRenewalPlanPrice: 22.99,
} as Plan;
/**
 * Has no later price, so comparisons with it are made against NaN and are false.
 */
const yearly = { id: 12, cycles: 12 } as Plan;
const price = (text: string) => ({ price: text });

// Columns: name, quote lines, isRejoin, then the expected price, former price and isDiscounted. In
// the last row discountPrice wins over price, and $16.99 is struck because the member rejoins;
// isDiscounted stays false, since 16.99 is not below 16.99.
test.each([
  ["a plain plan", { subscription: price("$16.99") }, false, "$16.99", undefined, false],
  ["a lower first month", { subscription: price("$9.99") }, false, "$9.99", "$16.99", true],
  ["a promotion", { subscription: price("$16.99"), promo: price("$11.99") }, false, "$11.99", "$16.99", true],
  [
    "a promotion that lowers nothing",
    { subscription: price("$16.99"), promo: price("$16.99") },
    false,
    "$16.99",
    undefined,
    false,
  ],
  [
    "a rejoin at a discount",
    { subscription: { price: "$16.99", discountPrice: "$12.99" } },
    true,
    "$12.99",
    "$16.99",
    false,
  ],
])("%s", (_case, lines, isRejoin, shown, formerPrice, isDiscounted) => {
  expect(planPrices(lines, monthly, { isRejoin })).toEqual({ price: shown, formerPrice, isDiscounted });
});

test("while joining, a promotion strikes through the plan's own price if there is no later one", () => {
  // 5.00 is below 16.99, so both calls count as discounted; only joining falls back to the
  // subscription's price as the former one.
  const lines = { subscription: price("$16.99"), promo: price("$5.00") };
  expect(planPrices(lines, yearly, { isRejoin: false }).formerPrice).toBe("$16.99");
  expect(planPrices(lines, yearly, { isRejoin: true }).formerPrice).toBeUndefined();
});

test("a member whose card failed is offered their last plan, everybody else the monthly one", () => {
  // The yearly plan comes first, so the monthly one must be found by its cycles and not by its
  // position.
  const policy = { type: "Rejoin", planSet: { tracks: { 1: [yearly, monthly] } } } as const;
  const account = { id: 1, policy, lastPlan: yearly } as unknown as Account;
  const failed = { ...account, policy: { ...policy, subType: "CC Fail" } } as unknown as Account;
  expect(offeredPlan(account)).toBe(monthly);
  expect(offeredPlan(failed)).toBe(yearly);
  // Without a last plan the cycles default to 1, which leads to the monthly plan.
  expect(offeredPlan({ ...failed, lastPlan: null })).toBe(monthly);
  expect(offeredPlan(undefined)).toBeUndefined();
});

test("goods and paid extras have a group of their own, prizes and the free finalist have none", () => {
  const pick = { isSelection: true };
  // Lands in addOns because it carries none of the other groups' flags; isAddon itself is not read
  // by that filter.
  const addOn = { isAddon: true };
  const extra = { isUpsell: true };
  const bookmark = { isSwag: true };
  const magazine = { isSubscriptionLitMag: true };
  const prizes = [{ isSwag: true, rcReward: {} }, { isSwag: true, isPromo: true }, { isFreeYrvn: true }];
  // Deliberately not in the order of the groups: the flags alone must sort the items.
  const items = [pick, ...prizes, magazine, bookmark, extra, addOn];
  expect(boxGroups({ items } as unknown as BoxRecord)).toEqual({
    selection: pick,
    addOns: [addOn],
    upsells: [extra],
    goods: [bookmark],
    magazines: [magazine],
  });
});
