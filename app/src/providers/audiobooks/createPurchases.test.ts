/*
 * Tests that an audiobook is paid for once, whatever becomes of the order's response. A fake club
 * answers by method and path and counts the requests, and its answers can be changed in the middle
 * of a test. Most tests order book 7 and then compare the result, the number of orders sent and
 * the library in memory. Fake timers hold back the update of the account.
 */
import { signedInMember } from "@/services/account/signedInMember";
import { logger } from "@/services/logger";
import { type Answers, fakeClub, later, Refusal } from "@/testing/fakeClub";
import type { Account } from "@/types";
import { memoryLibrary } from "./audiobookLibrary";
import { createPurchases } from "./createPurchases";
import { mergeFromClub } from "./loadLibrary";

/**
 * The order and the library share a path and differ only in the method, so they are answered and
 * counted separately.
 */
const ORDER = "POST digitalAssetPurchase";
const LIBRARY = "GET digitalAssetPurchase";
const bought = [{ digitalAssetId: 7, pdpId: 2, title: "Salt", fileName: "Salt" }];
/**
 * `earnings` is the member's total. The shop starts with 3 and a normal order's response brings 4,
 * which fits its own `earnings` of 1.
 */
const account = (earnings: number) => ({ id: 1, credits: 2, loyaltyStats: { earnings } }) as Account;
const answer = { audioBooks: bought, account: account(4), earnings: 1, box: { id: 5 } };
const lost = new Refusal(504, "Gateway");

const setAccount = jest.fn();
const getReadingChallenge = jest.fn(async () => {});
/** A club that carries out the order, though its response is this failure. */
const clubThatDelivers = (failure: Refusal, more: Answers = {}) => {
  const club = fakeClub({
    [LIBRARY]: [],
    // The library changes only when the order arrives. A read before it finds nothing, a read
    // after it finds the book, though the order itself seems to fail.
    [ORDER]: () => {
      club.answer({ [LIBRARY]: bought });
      return failure;
    },
    ...more,
  });
  return club;
};

/** Each card, page and sheet creates operations of its own. */
const shop = () => createPurchases({ account: account(3), setAccount, getReadingChallenge });

let member = 0;
beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(logger, "warn").mockImplementation();
  memoryLibrary.dispatch({ type: "replace", payload: [] });
  // Each test gets a member that no earlier test has used, so orders remembered for one member
  // can't affect the next test.
  member += 1;
  signedInMember.change(member);
});

test("an audiobook that is ordered from two places is paid for once", async () => {
  const late = later();
  const club = fakeClub({ [ORDER]: () => late.promise });
  // Both orders start before the response is released, so the second meets the first while it is
  // pending.
  const orders = [shop().purchaseAudiobook(7, true, true), shop().purchaseAudiobook(7, true, true)];
  late.resolve(answer);
  const outcomes = await Promise.all(orders);
  expect(outcomes[0]).toMatchObject({ earnings: 1, totalEarnings: 4, box: { id: 5 } });
  // The same object, not just an equal one: the second caller shares the first one's result.
  expect(outcomes[1]).toBe(outcomes[0]);
  expect(club.count(ORDER)).toBe(1);
  expect(memoryLibrary.get()).toHaveLength(1);
  expect(getReadingChallenge).toHaveBeenCalledTimes(1);
  expect(setAccount).not.toHaveBeenCalled();
  // The account is handed over by a timer, not with the result.
  jest.advanceTimersByTime(2000);
  expect(setAccount).toHaveBeenCalledWith(answer.account);
});

test("when the response gets lost, the library tells whether the order was carried out", async () => {
  const club = clubThatDelivers(lost, { "GET account/login": { account: account(5), box: { id: 6 } } });
  // The lost response can't tell the earnings, so they come from the account read afterwards: 5
  // minus the shop's 3 makes 2.
  await expect(shop().purchaseAudiobook(7)).resolves.toMatchObject({
    earnings: 2,
    totalEarnings: 5,
    box: { id: 6 },
  });
  expect(club.count(ORDER)).toBe(1);
});

test("an order whose response was lost is looked for in the library before it is sent again", async () => {
  const club = fakeClub({ [ORDER]: lost, [LIBRARY]: lost });
  await expect(shop().purchaseAudiobook(7)).rejects.toThrow("Gateway");
  // The first order may have been carried out, and the library can't be read to find out. So this
  // attempt fails without sending another, and the count stays at one.
  await expect(shop().purchaseAudiobook(7)).rejects.toThrow("Gateway");
  expect(club.count(ORDER)).toBe(1);

  // A readable library without the book shows that the first order wasn't carried out, so a second
  // may be sent.
  club.answer({ [LIBRARY]: [], [ORDER]: answer });
  await expect(shop().purchaseAudiobook(7)).resolves.toMatchObject({ earnings: 1 });
  expect(club.count(ORDER)).toBe(2);
});

test("a rejected order can be sent again at once, and an empty response counts as success", async () => {
  // A 400 is a clear refusal. Unlike after a 504, nothing has to be looked up before the next
  // attempt.
  const club = fakeClub({ [ORDER]: new Refusal(400, "No credit.") });
  await expect(shop().purchaseAudiobook(7)).rejects.toThrow("No credit.");
  club.answer({ [ORDER]: undefined });
  await expect(shop().purchaseAudiobook(7)).resolves.toMatchObject({ box: undefined });
  expect(club.count(ORDER)).toBe(2);
});

test("an audiobook that another device has bought meanwhile isn't ordered, but put into the library", async () => {
  const club = fakeClub({ [LIBRARY]: bought, [ORDER]: answer });
  // The order is refused, yet the book that the check has found is merged into the library.
  await expect(shop().purchaseAudiobook(7)).rejects.toThrow("in your library already");
  expect(memoryLibrary.get()).toHaveLength(1);
  expect(club.count(ORDER)).toBe(0);
});

test("without a connection the library is asked for, but no order sent", async () => {
  const club = fakeClub({ [LIBRARY]: () => Promise.reject(new TypeError("Network request failed")) });
  await expect(shop().purchaseAudiobook(7)).rejects.toThrow("We lost the connection.");
  // A club that answers 503 for the library can still be reached, so a first order goes ahead.
  // Only the failed connection stops it.
  club.answer({ [LIBRARY]: new Refusal(503, "Busy"), [ORDER]: answer });
  await expect(shop().purchaseAudiobook(7)).resolves.toMatchObject({ earnings: 1 });
  expect(club.count(ORDER)).toBe(1);
});

test("a library that was asked for before an order, and arrives after it, changes nothing", async () => {
  const late = later();
  const club = fakeClub({ [LIBRARY]: () => late.promise, [ORDER]: answer });
  const read = mergeFromClub();
  // Lets the early read reach the club and get the late answer, before the next `club.answer`
  // replaces it.
  await jest.advanceTimersByTimeAsync(0);
  const others = [{ ...bought[0], digitalAssetId: 8 }];
  club.answer({ [LIBRARY]: others });
  await shop().purchaseAudiobook(7);
  late.resolve(others);
  // Without waiting for the early read, the check below would run before the outdated list could
  // do harm.
  await read;
  expect(memoryLibrary.get()).toMatchObject(bought);
});

test("nobody pays for an audiobook that the member before them has ordered", async () => {
  const club = fakeClub({ [LIBRARY]: [], [ORDER]: answer });
  // Isn't awaited, so the member changes while the order is still being prepared and has not been
  // sent.
  const order = shop().purchaseAudiobook(7);
  signedInMember.change(++member);
  await expect(order).rejects.toThrow("signed out");
  expect(club.count(ORDER)).toBe(0);
});

test("the account in an order's response is ignored after a sign-out", async () => {
  fakeClub({ [ORDER]: answer });
  await shop().purchaseAudiobook(7);
  // The order has succeeded, but its account is still waiting for the timer and belongs to a
  // member who has left.
  signedInMember.change(undefined);
  jest.advanceTimersByTime(2000);
  expect(setAccount).not.toHaveBeenCalled();
});

test("a request tells whether the club has taken it", async () => {
  const club = fakeClub({});
  // No answer is set for the request yet. The failure comes back as `false`, not as a rejection.
  expect(await shop().requestAudiobook(3)).toBe(false);
  club.answer({ "POST digitalAssetPurchase/requestAudioBook": "" });
  expect(await shop().requestAudiobook(3)).toBe(true);
});

test("an audiobook that the club has charged before it failed isn't ordered again", async () => {
  // A 500 leaves the outcome open, as a lost response does, so the library decides. No answer is
  // set for the account here, and the order still counts as carried out.
  const club = clubThatDelivers(new Refusal(500, "Down"));
  await expect(shop().purchaseAudiobook(7)).resolves.toMatchObject({ audioBooks: bought });
  expect(club.count(ORDER)).toBe(1);
});
