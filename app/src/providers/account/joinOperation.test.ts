import { fakeClub } from "@/testing/fakeClub";
import type { Account, Plan } from "@/types";
import { hasLostOrderArrived } from "./joinOperation";

const lapsed = { id: 5, policy: { type: "Rejoin" } } as Account;
const order = { account: lapsed, plan: { id: 11 } as Plan, isUpsell: false };

test("a lost order counts as never received only if the club's account says so", async () => {
  const club = fakeClub({ "GET account/login": { account: lapsed } });
  expect(await hasLostOrderArrived(order)).toBe(false);
  club.answer({
    "GET account/login": { account: { ...lapsed, policy: { type: "Member", subType: "Credit" } } },
  });
  expect(await hasLostOrderArrived(order)).toBe(true);
  fakeClub({});
  await expect(hasLostOrderArrived(order)).rejects.toThrow();
});
