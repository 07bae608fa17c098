/*
 * Checks the choice of screen after a log-in with tables of an expected route and an account.
 * `member` builds an account from the policy and a few fields, and `routeOf` flattens the
 * destination to a string that a row can state.
 */
import type { Account, Plan, PolicySubType, PolicyType } from "@/types";
import { destinationAfterLogin } from "./entryRoad";

/**
 * `more` is spread last, so a row can replace a default, as those with an empty `lastName` do.
 */
const member = (type: PolicyType, subType?: PolicySubType, more: Partial<Account> = {}): Account => ({
  id: 1,
  lastName: "Reader",
  policy: { type, subType },
  ...more,
});
const plan = { id: 11 } as Plan;

/**
 * Joins the route and its nested screen with a blank; no destination gives "". Other parameters
 * are dropped.
 */
const routeOf = (account: Account, isGift?: boolean) => {
  const { name, params } = destinationAfterLogin(account, isGift) ?? {};
  return [name, params?.screen].filter(Boolean).join(" ");
};

// With 3 credits a `renewalPlan` still leads to the review. Without a plan, 2 credits lead to the
// conversion, and 3 or null lead home.
it.each<[string, Account]>([
  ["enterAccountInfo", member("Lead")],
  ["enterAccountInfo", member("User", undefined, { lastName: "" })],
  ["MainTabNavigator darire", member("User")],
  ["AccountStack giftRejoinReview", member("Member", "Gift", { renewalPlan: plan, credits: 3 })],
  ["giftConvert", member("Member", "Gift", { credits: 2 })],
  ["AccountStack giftConvert", member("User", "Gift", { credits: 2 })],
  ["MainTabNavigator darire", member("Member", "Gift", { credits: 3 })],
  ["MainTabNavigator darire", member("Member", "Gift", { credits: null as never })],
  ["RejoinStack ccFailRejoin", member("Rejoin", "CC Fail")],
  ["MainTabNavigator darire", member("Rejoin", "Pause")],
  ["RejoinStack rejoin", member("Rejoin", "Rejoin A")],
  ["", member("Courtesy")],
])("leads to %s after a log-in", (route, account) => expect(routeOf(account)).toBe(route));

// A missing name and a failed card are still dealt with before the gift code.
it.each<[string, Account]>([
  ["giftEnterCode", member("Member")],
  ["giftEnterCode", member("Rejoin", "Pause")],
  ["giftEnterAccountInfo", member("User", undefined, { lastName: "" })],
  ["RejoinStack ccFailRejoin", member("Rejoin", "CC Fail")],
])("leads to %s while a gift is redeemed", (route, account) => expect(routeOf(account, true)).toBe(route));

it("shows the header on the page for a failed card", () => {
  expect(destinationAfterLogin(member("Rejoin", "CC Fail"))?.params).toEqual({
    screen: "ccFailRejoin",
    params: { showHeader: true },
  });
});
