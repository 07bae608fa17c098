/*
 * Checks when the first month's offer is shown, which plans a gift member can go on with and what
 * their buttons say. The two helpers fill in the fixed fields, so each case spells out only what
 * it varies.
 */
import type { Account, AppFeature, Plan } from "@/types";
import { conversionPlans, hasFirstMonthOffer, planWords } from "./conversionPlans";

const plan = (id: number, cycles: number, credits: number, price: number, more?: Partial<Plan>) =>
  ({ id, name: "", cycles, credits, price, ...more }) as Plan;
/**
 * Both platforms are off and the population is empty, yet the offer is expected, which proves that
 * only the status counts.
 */
const offer = (status: string): AppFeature[] => [
  { feature: "G2M Offer", status, ios: false, android: false, population: "" },
];

test.each([
  ["no plan to renew into", "Active", null, true],
  ["a plan that must be chosen anew", "Active", plan(1, 1, 1, 5, { mustRenew: true }), true],
  ["a lasting plan", "Active", plan(1, 1, 1, 17), false],
  ["another status of the switch", "Beta", null, false],
])("the offer with %s", (_, status, renewalPlan, isShown) => {
  expect(hasFirstMonthOffer({ id: 1, renewalPlan }, offer(status))).toBe(isShown);
});

// Plan 3 is the dearest monthly one but must renew, so plan 2 wins at 17. Plan 4 has 13 credits
// for 12 cycles and drops out, which leaves plan 5 at 180.
test("offers the dearest monthly and yearly plans with a credit a month, except those that must renew", () => {
  const plans = [
    plan(1, 1, 1, 15),
    plan(2, 1, 1, 17),
    plan(3, 1, 1, 99, { mustRenew: true }),
    plan(4, 12, 13, 200),
    plan(5, 12, 12, 180),
    // As a text, this would come after "180".
    plan(6, 12, 12, "99.99" as never),
  ];
  const account = { id: 1, policy: { type: "Member", planSet: { tracks: { 1: plans } } } } as Account;
  const { monthly, yearly } = conversionPlans(account);
  expect([monthly?.id, yearly?.id]).toEqual([2, 5]);
  expect(conversionPlans({ id: 1 }).monthly).toBeUndefined();
  account.policy!.planSet!.tracks = null;
  expect(conversionPlans(account).monthly).toBeUndefined();
});

// Without the offer the yearly price is divided by 12: 179.99 gives just under 15 and shows as
// 14.99, and 244.99 gives about 20.416 and shows as 20.42. With it the future price comes back
// undivided, as a number.
test.each([
  ["US", false, "14.99"],
  ["CA", false, "20.42"],
  ["US", true, 179.99],
  ["CA", true, 244.99],
])("the price on a yearly plan in %s, with the offer %s", (country, hasOffer, price) => {
  const prices = { cadPrice: 244.99, futureRenewalPlanPrice: 179.99, cadFutureRenewalPlanPrice: 244.99 };
  expect(planWords(plan(12, 12, 12, 179.99, prices), country, hasOffer)).toEqual({
    title: "Yearly",
    price,
    unit: "per book",
  });
});
