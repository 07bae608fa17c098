/*
 * Checks which plans the two renewal cards offer, which card counts as renewing or chosen, and how
 * the yearly price reads. The tables share one small catalogue, whose ids tell the plans apart
 * where names and prices repeat.
 */
import type { Account, Plan } from "@/types";
import { offeredPlans, renewalKinds, yearlyPriceLine } from "./renewalChoice";

/**
 * Credits equal the cycles unless `more` overrides them.
 */
const plan = (id: number, name: string, cycles: number, price: number, more?: Partial<Plan>): Plan => ({
  id,
  name,
  cycles,
  credits: cycles,
  price,
  ...more,
});
/**
 * Plans 5 and 6 repeat 2 and 3 but carry `mustRenew`, so they should turn up for a member with the
 * offer and nobody else.
 */
const plans = [
  plan(1, "3-Book", 3, 50),
  plan(2, "Monthly", 1, 17),
  plan(3, "Annual", 12, 180),
  plan(4, "Annual plus", 24, 300),
  plan(5, "Monthly", 1, 17, { mustRenew: true }),
  plan(6, "Annual", 12, 180, { mustRenew: true }),
];
const account = (subType: string, renewalPlan?: Plan) =>
  ({
    id: 1,
    policy: { type: "Member", subType, planSet: { tracks: { all: plans } } },
    renewalPlan,
  }) as Account;

// The gift member gets plan 1, the first with fewer than 12 cycles, while a paying member needs
// exactly one cycle and gets plan 2. Without a yearly renewal plan the dearest yearly one wins,
// plan 4 at 300. The experiment's plan goes before the member's own plan 3.
test.each([
  ["a gift member", account("Gift"), false, undefined, 1, 4],
  ["a member", account("Credit"), false, undefined, 2, 4],
  ["a member with a yearly plan", account("Credit", plans[2]), false, undefined, 2, 3],
  ["a member in the experiment", account("Credit", plans[2]), false, plans[3], 2, 4],
  ["a member with the offer", account("Gift"), true, undefined, 5, 6],
])("%s is offered", (_, member, hasOffer, experimentPlan, monthlyId, yearlyId) => {
  const { monthly, yearly } = offeredPlans(member, hasOffer, experimentPlan);
  expect([monthly?.id, yearly?.id]).toEqual([monthlyId, yearlyId]);
});

test.each([
  [plan(1, "3-Book", 3, 50), "monthly", ["monthly"]],
  [plan(1, "Long read", 12, 50), "yearly", ["yearly"]],
  // The name decides which card counts as chosen, the length which one shows the renewal date.
  [plan(1, "Monthly, a year ahead", 12, 50), "yearly", ["monthly"]],
  [null, undefined, undefined],
])("%j", (renewalPlan, renewing, chosen) => {
  expect(renewalKinds(renewalPlan)).toEqual(renewing ? { renewing, chosen } : {});
});

/**
 * The 24 credits are capped at 12 for the price per book: in Canada 244.99 / 12 gives 20.42. With
 * the offer, the US line is fixed and ignores this plan's price of 300.
 */
const yearly = plan(6, "Annual", 24, 300, { cadPrice: 244.99 });
test.each([
  ["US", false, "Get 12 credits upfront for $300 – that's only $24.99 a book."],
  ["US", true, "Get 12 credits upfront for $167.99 – that’s only $13.99 a book."],
  ["CA", true, "Get 12 credits upfront for $244.99 – that's only $20.42 a book."],
])("the yearly price in %s, with the offer %s", (country, hasOffer, line) => {
  expect(yearlyPriceLine(yearly, country, hasOffer)).toBe(line);
});

// Plan 3 has no `cadPrice`, so no line is built for Canada.
test("without a price in the member's country there is no yearly price", () => {
  expect(yearlyPriceLine(plans[2]!, "CA", false)).toBe("");
});
