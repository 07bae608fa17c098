/*
 * Tests how giftApi reads a 403 for a gift code. A token check that returns account 5 means a used
 * code and no event; one that returns null keeps the original message and emits
 * authenticationError once.
 */
import { appEmitter } from "@/services/appEmitter";
import { fakeClub, Refusal } from "@/testing/fakeClub";
import { giftApi } from "./giftApi";

it.each([
  ["a used code", 5, "The gift code you entered has already been redeemed.", 0],
  ["a sign-in that has ended", null, "No.", 1],
])("recognises %s after a 403 by checking the token", async (_case, accountId, message, entries) => {
  const openEntry = jest.fn();
  const stop = appEmitter.on("authenticationError", openEntry);
  fakeClub({ "GET gift/OLD": new Refusal(403, "No."), "GET account/check_token": { accountId } });
  await expect(giftApi.getGiftPlan("OLD")).rejects.toThrow(message);
  expect(openEntry).toHaveBeenCalledTimes(entries);
  stop();
});
