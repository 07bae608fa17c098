/*
 * Checks the rules of the upgrade without rendering a page: which plan is offered, what it costs,
 * and who is turned away. The builders below make a monthly member with a full set of plans, and
 * each case changes only what it is about.
 */
import type { Account, Plan, Policy } from "@/types";
import { offeredPlan, upgradeAmounts, upgradeGuard } from "./upgradeRules";

/**
 * Gives the renewal price the same value as the price, so that current and offered amounts can be
 * compared directly.
 */
const plan = (id: number, cycles: number, credits: number, price: number, cadPrice: number): Plan => ({
  ...{ id, name: `Plan ${id}`, cycles, credits, price, cadPrice },
  futureRenewalPlanPrice: price,
  cadFutureRenewalPlanPrice: cadPrice,
});
const monthly = plan(11, 1, 1, 16.99, 22.99);
const yearly = plan(12, 12, 12, 179.99, 244.99);
/**
 * Same twelve cycles as `yearly` but one more credit and a higher price, which makes it the
 * offered plan.
 */
const yearlyPlusOne = plan(13, 12, 13, 199.99, 269.99);

/**
 * `more` replaces whole fields of the account, while `policy` is merged into the default one and
 * keeps its plans.
 */
const member = (more: Partial<Account> = {}, policy: Partial<Policy> = {}): Account => ({
  id: 1,
  policy: {
    type: "Member",
    subType: "Credit",
    planSet: { tracks: { 1: [monthly, yearly, yearlyPlusOne] } },
    ...policy,
  },
  lastPlan: monthly,
  renewalPlan: monthly,
  address: { taxRate: 0.0825 },
  ...more,
});
const amountsOf = (account: Account) => upgradeAmounts(account, offeredPlan(account)!);

test("the dearest yearly plan is offered, with what it costs and saves", () => {
  expect(offeredPlan(member())).toBe(yearlyPlusOne);
  // Saving: 16.99 rounds to 17, times 12 is 204, less 200 for the rounded yearly price leaves 4.
  // Tax: 199.99 × 0.0825 comes to 16.50 in cents, and the total to 216.49.
  expect(amountsOf(member())).toEqual({
    price: "199.99",
    perCredit: "15.50",
    perMonth: "16.99",
    currentPrice: "16.99",
    saving: 4,
    tax: "16.50",
    total: "216.49",
  });
  expect(offeredPlan(member({}, { planSet: { tracks: { 1: [monthly] } } }))).toBeUndefined();
});

// A rate of 1 or more has 1 taken off, so 1.0825 gives the same tax as 0.0825. With a yearly or
// missing `renewalPlan` the saving falls back on the monthly plan in the set and stays 4. For
// Canada, 23 × 12 − 270 makes 6.
test.each([
  ["a tax factor in place of a rate", { address: { taxRate: 1.0825 } }, { tax: "16.50", total: "216.49" }],
  ["a rate sent as a string", { address: { taxRate: "0.0825" as never } }, { tax: "16.50" }],
  ["no rate", { address: null }, { tax: "0.00", total: "199.99" }],
  ["a member who renews yearly by now", { renewalPlan: yearlyPlusOne }, { saving: 4 }],
  ["no plan to renew into", { renewalPlan: null }, { saving: 4, currentPrice: undefined }],
  [
    "a Canadian",
    { countryCode: "CA" },
    { price: "269.99", perCredit: "20.77", perMonth: "22.50", currentPrice: "22.99", saving: 6 },
  ],
])("amounts with %s", (_case, more, expected) => {
  // Compares only the amounts that a case names.
  expect(amountsOf(member(more))).toMatchObject(expected);
});

const yearlyMember = { lastPlan: yearly, renewalPlan: yearly };
// The order of the checks shows in these cases. A failed card has the type "Rejoin" too, yet must
// be told about the card. `forJoin` lifts only the yearly check, so a leaving member is still
// stopped.
test.each<[string, Account, Partial<Parameters<typeof upgradeGuard>[0]>, string | undefined]>([
  ["a monthly member", member(), {}, undefined],
  ["a yearly member", member(yearlyMember), { upgraded: true }, "upgraded"],
  ["a yearly member while paying", member(yearlyMember), { upgraded: true, isPaying: true }, undefined],
  ["a yearly member who has just joined", member(yearlyMember), { upgraded: true, forJoin: true }, undefined],
  ["who will renew yearly", member({ renewalPlan: yearly }), {}, "yearlyMember"],
  ["a failed card", member({}, { type: "Rejoin", subType: "CC Fail" }), {}, "badCCMember"],
  ["who is leaving", member({}, { subType: "Grace Period" }), { forJoin: true }, "cancellingMember"],
  ["a gift member", member({}, { subType: "Gift" }), {}, "giftMember"],
  ["who has left", member({}, { type: "Rejoin", subType: "Rejoin C" }), {}, "rejoinMember"],
])("%s", (_case, account, standing, expected) => {
  expect(upgradeGuard({ account, upgraded: false, forJoin: false, isPaying: false, ...standing })).toBe(
    expected,
  );
});
