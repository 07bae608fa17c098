/*
 * Checks that an order which fails after the charge resolves to the account that shows the
 * subscription, and is sent only once.
 */
import { ApiError } from "@/api/apiClient";
import { fakeClub } from "@/testing/fakeClub";
import type { Account } from "@/types";
import { orderMagazineOnce } from "./magazineOrder";

test("a club that fails after it has charged the magazine isn't asked for it again", async () => {
  const subscriber = { id: 5, litMagPolicy: { type: "Member" } } as Account;
  fakeClub({ "GET account/login": { account: subscriber } });
  // This rejection leads to a read of the account, whose magazine policy is Member.
  const send = jest.fn().mockRejectedValue(new ApiError("Down", 500));
  expect(await orderMagazineOnce(5, { isSameMember: () => true }, send)).toEqual(subscriber);
  expect(send).toHaveBeenCalledTimes(1);
});
