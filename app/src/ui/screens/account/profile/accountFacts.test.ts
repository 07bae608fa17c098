/*
 * Checks the plan label and the request for a card against small accounts built from a policy and
 * a few extra fields. Each label row is read twice, with audiobooks and without.
 */
import type { Account, Plan, Policy } from "@/types";
import { accountFacts, planLabel } from "./accountFacts";

const plan = (cycles: number, credits: number) => ({ id: 1, name: "", cycles, credits }) as Plan;
/**
 * `more` is spread last, so a row can add fields or replace the policy.
 */
const account = (type: Policy["type"], subType?: Policy["subType"], more?: Partial<Account>): Account => ({
  id: 1,
  policy: { type, subType },
  ...more,
});

// The gift row has a 12-cycle plan and still reads "Gift", which pins the order of the checks.
// Twelve cycles with 13 credits still count as yearly.
test.each([
  ["Paused", "Paused", account("Rejoin", "Pause", { renewalPlan: plan(12, 12) })],
  ["Failed renewal", "Failed renewal", account("Rejoin", "CC Fail")],
  ["Canceled", "Canceled", account("Rejoin", "Gift")],
  ["Gift", "Gift", account("Member", "Gift", { renewalPlan: plan(12, 12) })],
  ["1 credit plan", "Monthly", account("Courtesy", "Gift")],
  ["Annual plan", "Yearly", account("Member", "Credit", { renewalPlan: plan(12, 13) })],
  ["2 credit plan", "Monthly", account("Member", "Credit", { renewalPlan: plan(2, 2) })],
])("%s, or %s without audiobooks", (withAudiobooks, without, member) => {
  expect([planLabel(member, true), planLabel(member, false)]).toEqual([withAudiobooks, without]);
});

const card = { card: { brand: "visa", last4: "4242" } };

test.each([
  ["a gift member with a plan and an empty card record", { paymentMethod: {} }, true],
  ["the same with a card", { paymentMethod: card }, false],
  ["a gift member without a plan", { renewalPlan: null }, false],
])("%s is asked for a card: %s", (_, more, needsCard) => {
  // The null plan of the last row replaces `plan(1, 1)` because `more` comes later.
  const member = account("Member", "Gift", { renewalPlan: plan(1, 1), ...more });
  expect(accountFacts(member).needsCard).toBe(needsCard);
});
