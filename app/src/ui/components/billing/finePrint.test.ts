/*
 * Checks the renewal wording that `autoRenewText` and `disclosure` build, calling both as plain
 * functions with hand-made accounts and plans, so no component is rendered. Two tables pair a case
 * with the text it must give, and a separate test covers a renewal day that the earlier month
 * lacks. The fixtures grow out of one monthly plan and one renewal date, and small helpers spell
 * out the wording that several rows share. Some expected days and years hold only while the clock
 * stands at June 10th, 2025.
 */
import type { Account, Plan } from "@/types";
import { autoRenewText, type Renewal } from "./autoRenewRules";
import { disclosure } from "./useDisclosureFinePrint";

const monthly = { id: 11, name: "Monthly", cycles: 1, credits: 1, price: 16.99, cadPrice: 22.99 } as Plan;
/**
 * The future price differs from the current one, 17.5 against 16.99, so an expected text reveals
 * which of the two was read.
 */
const priced = { ...monthly, futureRenewalPlanPrice: 17.5, cadFutureRenewalPlanPrice: 23 };
/**
 * Still carries the future price of 17.5 from `priced`, while its current price is 179.99.
 */
const yearly = { ...priced, name: "Annual", cycles: 12, credits: 12, price: 179.99 };
/**
 * Midnight UTC on the 1st: a date formatted in a time zone west of UTC would read June 30th and
 * fail the rows that expect July 1st.
 */
const renewalDate = "2025-07-01T00:00:00.000Z";
/**
 * `more` is spread last, so a row can replace the renewal date too. A member without a date has to
 * be written out as `{ id: 1 }`.
 */
const member = (more: Partial<Account> = {}): Account => ({ id: 1, renewalDate, ...more });
const lapsed = (subType: "Rejoin C" | "CC Fail") => member({ policy: { type: "Rejoin", subType } });

// The row for a new member expects the 10th from this date, and the yearly row of `disclosure`
// expects June 2026, a year after it.
beforeEach(() => jest.useFakeTimers({ now: new Date("2025-06-10T12:00:00Z") }));
afterEach(() => jest.useRealTimers());

const nextBook =
  "for $16.99 plus tax and 1 credit will be added to your account redeemable for your next book.";
const nextBooks = (credits: number) =>
  `for $16.99 plus tax and ${credits} credits will be added to your account redeemable for your next books.`;
const unless = "Unless you skip the month or cancel your membership, you will be renewed on";
/**
 * The leading space belongs to the expected text: `autoRenewText` keeps it even when this sentence
 * stands alone, whereas `disclosure` trims it.
 */
const mustRenew = (offer: string) =>
  ` As part of your ${offer} enrollment offer, you acknowledge that you cannot cancel until after you are renewed at least once.`;

test.each<[string, Renewal, string | RegExp]>([
  [
    "a new member, from today on",
    { account: { id: 1 }, customPlan: { type: "Join", plan: monthly } },
    `${unless} the 10th of each month ${nextBook}`,
  ],
  [
    "two credits a month",
    { account: member(), customPlan: { type: "Join", plan: { ...monthly, credits: 2 } } },
    `${unless} the 1st of each month ${nextBooks(2)}`,
  ],
  [
    "a yearly plan",
    { account: member({ renewalPlan: yearly }) },
    `${unless} July 1st, 2025 ${nextBooks(12)}`,
  ],
  [
    "a lapsed member, whatever the plan",
    { account: lapsed("Rejoin C"), customPlan: { type: "Rejoin", plan: yearly } },
    `${unless} the 1st of each month ${nextBook}`,
  ],
  [
    "a failed card",
    { account: lapsed("CC Fail"), isCCFail: true },
    "You will be renewed today for $16.99 plus tax.",
  ],
  [
    "a failed card with a plan",
    { account: member({ renewalPlan: { ...monthly, credits: 2 } }), isCCFail: true },
    /for \$16\.99 plus tax on 1st of each month and two credits/,
  ],
  [
    "a failed card with a yearly plan",
    { account: member({ renewalPlan: yearly }), isCCFail: true },
    /prior to the 21st day of July 2025, .* plus tax on July 1st, 2025 and 12 credits/,
  ],
  [
    "a purchase after a skipped month",
    {
      account: member({ renewalPlan: monthly, cycleActions: { cycleResponseIsSkip: true } }),
      isPurchaseRenewal: true,
    },
    "With this purchase, you will be renewed on 06/01/2025 for 1 credit totaling $16.99 plus tax.",
  ],
  [
    "a gift member who stays",
    {
      account: member(),
      futurePlanPrice: 179.99,
      customPlan: { type: "G2M", plan: { description: "Annual membership" } },
    },
    "Once your gift ends, you will be renewed at $16.99 for the first month and then $179.99 for 12 credits after that.",
  ],
  [
    "a promotion that binds",
    { account: member(), promo: { value: 5, policy: { mustRenew: true } } },
    mustRenew("$5"),
  ],
  [
    "a plan that binds, in Canada",
    {
      account: member({ countryCode: "CA" }),
      customPlan: { type: "Join", plan: { ...monthly, cycles: 3, mustRenew: true } },
    },
    mustRenew("$22.99"),
  ],
  ["a price that is not known", { account: member({ renewalPlan: monthly }), planPrice: undefined }, ""],
])("renewal terms for %s", (_case, renewal, expected) => {
  // The row is spread after the default price, so a row that sets `planPrice` to undefined really
  // removes it. That is how the unknown price is tested, which must give an empty text.
  const text = autoRenewText({ planPrice: "$16.99", ...renewal });
  // A string has to equal the whole text; a pattern only has to occur somewhere in it.
  if (typeof expected === "string") expect(text).toBe(expected);
  else expect(text).toMatch(expected);
});

// After a skip the purchase renews one month earlier, and February 2025 has no 31st. The expected
// date stops at the 28th, where a plain month change on a `Date` would spill over into March 3rd.
test("a purchase renews on the last day of a shorter month", () => {
  const account = member({
    renewalDate: "2025-03-31T00:00:00Z",
    cycleActions: { cycleResponseIsSkip: true },
  });
  expect(autoRenewText({ account, planPrice: 5, isPurchaseRenewal: true })).toMatch("02/28/2025");
});

/**
 * The plan in `planSet` supplies the price of the first renewal after the gift, $16.99, while the
 * selected plan supplies the later one, $17.5. `as const` makes the object readonly, hence the
 * cast where it is used.
 */
const gift = { type: "Member", subType: "Gift", planSet: { tracks: { 1: [monthly] } } } as const;
const bound = { wasCreditCommitMember: true, creditCommitPolicyCycles: 2 };

// `Parameters` borrows the purchase type, which its module doesn't export.
test.each<[string, Account, Parameters<typeof disclosure>[1], RegExp | ""]>([
  [
    "a monthly member",
    member({ renewalPlan: priced }),
    {},
    /prior to the 21st of each month, you will be renewed for \$17\.5 plus tax on July 1st, 2025 and one credit/,
  ],
  ["two credits", member({ renewalPlan: { ...priced, credits: 2 } }), {}, /and two credits/],
  ["a yearly member", member({ renewalPlan: yearly }), {}, /21st day of June 2026, .* and 12 credits/],
  ["three credits", member({ renewalPlan: { ...priced, credits: 3, cycles: 3 } }), {}, ""],
  [
    "a member whose card failed, of three credits",
    lapsed("CC Fail"),
    { selectedPlan: { ...priced, credits: 3, cycles: 3 } },
    /^You will be renewed today for \$16\.99 plus tax\. As part of/,
  ],
  ["no date yet", { id: 1, renewalPlan: priced }, {}, /plus tax on your renewal date and one credit/],
  [
    "a gift member",
    member({ policy: gift as never, renewalDate: "2025-01-31T00:00:00Z" }),
    { selectedPlan: priced },
    /for \$16\.99 plus tax on January 31st, 2025 and \$17\.5 starting on March 3rd, 2025 and one credit/,
  ],
  [
    "the magazine",
    member(),
    { isForLitMagTos: true, selectedPlan: { price: 59.99 }, litMagRenewalDate: "June 01, 2026" },
    /prior to June 01, 2026, you will be renewed for \$59\.99 plus tax for 6 more QUILLET issues\.$/,
  ],
  ["a bound member whose card failed", lapsed("CC Fail"), {}, /^As part .* until your next renewal\.$/],
  [
    "a member whose card failed and who renews into another plan",
    { ...lapsed("CC Fail"), renewalPlan: priced },
    { selectedPlan: { ...priced, futureRenewalPlanPrice: 44.99 } },
    /you will be renewed for \$44\.99 plus tax/,
  ],
  [
    "a lapsed member who comes back for a year",
    member({ policy: { type: "Rejoin", subType: "Rejoin C", planSet: { tracks: { 1: [priced] } } } }),
    { selectedPlan: yearly },
    /recurring annual subscription\..* and 12 credits/,
  ],
])("what %s acknowledges", (_case, account, purchase, expected) => {
  // Each row gets the same commitment history, but its sentence is added only for the "CC Fail"
  // subtype. So three credits can still give an empty text for an ordinary member.
  const text = disclosure(account, purchase, bound);
  // The empty text needs its own check, since `toMatch("")` would pass for any string.
  if (expected) expect(text).toMatch(expected);
  else expect(text).toBe("");
});
