/*
 * Checks the wording and the need for a card as plain functions, with one policy for each kind of
 * member and no rendering.
 */
import type { Policy } from "@/types";
import { getCopy, needsBillingForm } from "./rejoinRules";

const lapsed: Policy = { type: "Rejoin", subType: "Rejoin C" };
const failed: Policy = { type: "Rejoin", subType: "CC Fail" };
const unwilling: Policy = { type: "Rejoin", subType: "Rejoin A" };
const gifted: Policy = { type: "Rejoin", subType: "Gift" };

// "One last look." needs both the pick and the way from the box, and a failed card outranks both.
test.each([
  [lapsed, true, true, "One last look."],
  [lapsed, false, true, "Resume your membership."],
  [lapsed, true, false, "Resume your membership."],
  [failed, true, true, "Your membership failed to renew."],
])("%j with a pick %p, from the box %p, reads: %s", (policy, hasSelection, isFromBoxPreview, hed) => {
  expect(getCopy({ policy, hasSelection, isFromBoxPreview }).hed).toBe(hed);
});

// The "Rejoin A" rows show the difference between free and unknown: "$0.00" asks for a card, while
// a missing total doesn't. A gift member is asked at "$0.00" but not at "$16.99", and a failed
// card is asked for at any price.
test.each([
  [lapsed, true, "$16.99", false],
  [lapsed, true, "$0.00", false],
  [lapsed, false, "$16.99", true],
  [failed, true, "$16.99", true],
  [unwilling, true, "$0.00", true],
  [unwilling, true, undefined, false],
  [gifted, true, "$0.00", true],
  [gifted, true, "$16.99", false],
])("%j with a card %p who pays %s enters a card: %p", (policy, hasCard, total, expected) => {
  expect(needsBillingForm({ policy, hasCard, total })).toBe(expected);
});
