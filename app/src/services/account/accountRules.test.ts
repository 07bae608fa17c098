/*
 * Checks the rules for voting, for being almost a Friend and for the magazine, on small account
 * records. The tables vary one deciding fact at a time, such as tier, policy, country or cycle,
 * and the last one puts the same facts to both magazine rules to show where they differ.
 */
import type { Account, LoyaltyTier, PolicySubType, PolicyType } from "@/types";
import {
  checkIfAccountCanVote,
  checkIfAccountIsAlmostFriend,
  checkLitMagEligibility,
  checkLitMagSubscriptionUpsellEligibility,
} from "./accountRules";

const account = (
  loyaltyTier: LoyaltyTier,
  type: PolicyType,
  subType?: PolicySubType,
  more: Partial<Account> = {},
): Account => ({ id: 1, loyaltyStats: { loyaltyTier }, policy: { type, subType }, ...more });

// A paused member votes although the type is "Rejoin", because the subtype alone suffices. A BFF
// with "Courtesy" has the tier but neither the type nor a subtype that counts.
it.each([
  ["Soulmate", "Rejoin", "Pause", true],
  ["New Member", "Member", undefined, false],
  ["BFF", "Courtesy", undefined, false],
  ["Friend", "Member", undefined, true],
] as const)("%s, %s, %s may vote: %s", (tier, type, subType, expected) => {
  expect(checkIfAccountCanVote(account(tier, type, subType))).toBe(expected);
});

// Only exactly two boxes count: with three the member has already reached Friend.
it.each([
  [2, false, true],
  [2, true, false],
  [3, false, false],
])("%s boxes, responded %s: almost a friend %s", (boxes, hasCycleResponse, expected) => {
  expect(
    checkIfAccountIsAlmostFriend({ id: 1, loyaltyStats: { boxes }, cycleActions: { hasCycleResponse } }),
  ).toBe(expected);
});

/**
 * A response closes the way to the magazine between launches, but leaves the offer of a
 * subscription open.
 */
const responded = { cycleActions: { hasCycleResponse: true } };
/**
 * A cancelled magazine policy still counts as a subscription.
 */
const subscriber = { litMagPolicy: { type: "Cancellation" } } as const;
// Odd cycles are launch months: 121 % 2 is 1, and 120 % 2 is 0. An undefined cycle counts as a
// launch month too, so a plain member gets neither there.
it.each([
  [
    "a Canadian BFF",
    account("BFF", "Member", undefined, { countryCode: "CA", ...subscriber }),
    120,
    false,
    false,
  ],
  ["a BFF in a launch month", account("BFF", "Member"), 121, true, true],
  ["a Soulmate in a launch month", account("Soulmate", "Member"), 121, false, false],
  ["a plain member between launches", account("New Member", "Member"), 120, true, true],
  ["the same after responding", account("New Member", "Member", undefined, responded), 120, false, true],
  [
    "a subscriber in a launch month",
    account("New Member", "Member", undefined, subscriber),
    121,
    true,
    false,
  ],
  ["a plain member in an unknown cycle", account("New Member", "Member"), undefined, false, false],
] as const)("%s", (_case, member, cycleId, eligible, upsell) => {
  const facts = {
    account: member,
    pickingPeriodOpen: true,
    currentCycle: cycleId === undefined ? undefined : { id: cycleId, label: "June", startDate: "" },
  };
  expect(checkLitMagEligibility(facts).isLitMagEligible).toBe(eligible);
  expect(checkLitMagSubscriptionUpsellEligibility(facts).isLitMagSubscriptionUpsellEligible).toBe(upsell);
});
