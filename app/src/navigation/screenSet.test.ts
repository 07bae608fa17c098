/*
 * Checks `screenSet` in two ways: the first screen for each kind of account while all is well, and
 * the whole list when the app is offline or in maintenance. Each row's third value is spread over
 * the `online` defaults, so it names only what differs.
 */
import { screenSet } from "@/navigation/screenSet";
import type { Account, PolicySubType, PolicyType } from "@/types";

const account = (type: PolicyType, subType?: PolicySubType, more: Partial<Account> = {}): Account => ({
  id: 1,
  policy: { type, subType },
  ...more,
});
/**
 * Theme 1 is a neutral choice here: `screenSet` asks only whether the theme is 6, and only for a
 * "Rejoin" policy.
 */
const online = { isConnected: true, appMode: "all-systems-go", entryPoint: null, themeId: 1 } as const;

// The gift rows mark the edges of the renewal rule: 2 credits lead to `giftConvert`, while 3, an
// unknown number, or 0 with a renewal plan do not.
it.each([
  ["nobody", undefined, {}, "EntryStack"],
  ["a lead", account("Lead"), {}, "EntryStack"],
  ["a user", account("User"), {}, "MainTabNavigator"],
  ["a gift member with few credits", account("Member", "Gift", { credits: 2 }), {}, "giftConvert"],
  ["a gift member with enough credits", account("Member", "Gift", { credits: 3 }), {}, "MainTabNavigator"],
  ["a gift member whose credits are not known", account("Member", "Gift"), {}, "MainTabNavigator"],
  [
    "a gift member with a renewal plan",
    account("Member", "Gift", { credits: 0, renewalPlan: { id: 11 } as never }),
    {},
    "MainTabNavigator",
  ],
  ["a member redeeming a gift", account("Member"), { entryPoint: "giftRedeem" }, "GiftRedeemStack"],
  ["a lapsed member", account("Rejoin", "Rejoin C"), {}, "RejoinStack"],
  ["a lapsed member under theme 6", account("Rejoin", "Rejoin C"), { themeId: 6 }, "MainTabNavigator"],
  ["a failed card", account("Rejoin", "CC Fail"), {}, "MainTabNavigator"],
  ["a courtesy account", account("Courtesy"), {}, "EntryStack"],
  ["a failed card on a courtesy account", account("Courtesy", "CC Fail"), {}, "MainTabNavigator"],
])("%s starts on the right screen", (_case, who, more, first) => {
  expect(screenSet({ ...online, ...more, account: who })[0]).toBe(first);
});

it.each([
  ["offline", { isConnected: false }],
  ["before the first report", { isConnected: undefined }],
  ["in maintenance", { appMode: "site-maintenance" as const }],
])("%s there are only the tabs", (_case, more) => {
  // Compares the whole list, so one screen too many fails as well.
  expect(screenSet({ ...online, ...more, account: account("Member") })).toEqual(["MainTabNavigator"]);
});
