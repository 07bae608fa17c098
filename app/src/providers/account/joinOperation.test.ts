/*
 * Checks how hasLostOrderArrived tells from a fresh read of the account whether an order without a
 * response was paid. Each row pairs an order, which holds the account from before it, with the
 * account that the club returns afterwards.
 */
import { fakeClub } from "@/testing/fakeClub";
import type { Account, Plan } from "@/types";
import { hasLostOrderArrived } from "./joinOperation";

const lapsed = { id: 5, credits: 0, policy: { type: "Rejoin" } } as Account;
const member = { ...lapsed, policy: { type: "Member", subType: "Credit" } } as Account;
const rejoining = { account: lapsed, plan: { id: 11, credits: 1 } as Plan, isUpsell: false };
/**
 * Counts as paid from 0 + 12 credits, so a present of 1 isn't enough.
 */
const upgrade = { account: member, plan: { id: 12, credits: 12 } as Plan, isUpsell: true };

test.each([
  ["a lapsed member is as before", rejoining, lapsed, false],
  ["a lapsed member got a credit as a present", rejoining, { ...lapsed, credits: 1 }, false],
  ["a lapsed member is a member now", rejoining, member, true],
  ["a member got a credit as a present", upgrade, { ...member, credits: 1 }, false],
  ["a member got the credits of a year", upgrade, { ...member, credits: 12 }, true],
])("whether a lost order has been paid, if %s", async (_case, order, account, expected) => {
  fakeClub({ "GET account/login": { account } });
  expect(await hasLostOrderArrived(order)).toBe(expected);
});

test("a lost order never counts as unpaid while the account can't be read", async () => {
  // The login has no answer here. The error must reach the caller, as false would permit a second
  // charge.
  fakeClub({});
  await expect(hasLostOrderArrived(rejoining)).rejects.toThrow();
});
