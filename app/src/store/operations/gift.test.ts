/*
 * Runs the gift purchase on a real store against a fake club, which answers by route. `start`
 * signs member 5 in, lays a test's answers over the default ones and returns the spies together
 * with a `buy` that dispatches the purchase. The tests then look at three things: whether `buy`
 * yields true, what the store keeps of the order, and how many orders reached the club. That count
 * matters most, because a repeated order would buy a second gift.
 */
import { signedInMember } from "@/services/account/signedInMember";
import type { Price } from "@/services/agreedPrice";
import { createAppStore } from "@/store";
import { fakeClub, later, Refusal } from "@/testing/fakeClub";
import type { Account } from "@/types";
import { buyGift } from "./gift";

// The wait resolves at once, so no test spends real time on it.
jest.mock("@/services/wait", () => ({ outlastDoubleTap: async () => {} }));

const coupon = { type: "Gift Purchase", status: "Unused", isExpired: false };
/**
 * It starts without coupons, so an order remembers a count of 0. `withCoupon` has one gift coupon,
 * and 1 > 0 is what proves that an order has arrived.
 */
const account = { id: 5, paymentMethod: { last4: "4242" }, coupons: [] } as unknown as Account;
const withCoupon = { account: { ...account, coupons: [coupon] } as Account };

const same: Price = { shown: "$49.99", read: async () => "$49.99" };

const start = (answers: object) => {
  jest.spyOn(console, "warn").mockImplementation(() => {});
  signedInMember.change(5);
  // `answers` comes last, so a test's answer replaces the default one for the same route.
  const club = fakeClub({ "POST gift": { getCoupon: true }, "GET account/login": withCoupon, ...answers });
  const store = createAppStore();
  const setAccount = jest.fn();
  const saveCard = jest.fn();
  const buy = (buyer = account, price = same) =>
    store.dispatch(buyGift({ account: buyer, saveCard, setAccount, price }));
  return { club, store, setAccount, saveCard, buy, purchase: () => store.getState().giftPurchase };
};

it("buys once, however often and from wherever it is pressed", async () => {
  const answer = later();
  const { club, buy, setAccount } = start({ "POST gift": answer.promise });
  // The press runs up to its first wait and has stored the order as under way by then, so the
  // second press is turned away. The third finds the order done.
  const first = buy();
  expect(await buy()).toBe(false);
  answer.resolve({ getCoupon: true });
  expect(await first).toBe(true);
  expect(await buy()).toBe(false);
  expect(club.count("POST gift")).toBe(1);
  expect(setAccount).toHaveBeenLastCalledWith({ ...withCoupon.account, showCoupon: true });
});

it("is bought, although the account cannot be read afterwards", async () => {
  const { buy, setAccount, purchase } = start({ "GET account/login": new Refusal(500, "Down") });
  expect(await buy()).toBe(true);
  // A purchase patches the account first with `showCoupon` alone, then with the account read
  // again. Here the read fails, so only the first patch is made.
  expect(setAccount.mock.calls).toEqual([[{ showCoupon: true }]]);
  expect(purchase().error).toBeNull();
});

it("shows the club’s refusal, and can be tried again", async () => {
  const { club, buy, purchase } = start({ "POST gift": new Refusal(402, "Declined.") });
  expect(await buy()).toBe(false);
  expect(purchase()).toMatchObject({ order: null, error: "Declined." });
  // `getCoupon: false` is a successful order too: it decides only what `showCoupon` becomes.
  club.answer({ "POST gift": { getCoupon: false } });
  expect(await buy()).toBe(true);
});

it("knows by the new coupon that an order without a response has arrived", async () => {
  const { club, buy } = start({ "POST gift": new Refusal(504, "") });
  expect(await buy()).toBe(true);
  expect(club.count("POST gift")).toBe(1);
});

it("looks for the new coupon again before it repeats an order whose response got lost", async () => {
  const { club, buy, purchase } = start({
    "POST gift": new Refusal(504, ""),
    "GET account/login": new Refusal(500, "Down"),
  });
  expect(await buy()).toBe(false);
  expect(purchase().order?.stage).toBe("unanswered");
  club.answer({ "GET account/login": withCoupon });
  // The buyer already holds the coupon at this press. The count of 0 kept with the unanswered
  // order is compared, not the present 1, or 1 > 1 would send a second order.
  expect(await buy(withCoupon.account)).toBe(true);
  expect(club.count("POST gift")).toBe(1);
});

it("reads the price again before it repeats an order whose response got lost", async () => {
  const { club, buy, purchase } = start({
    "POST gift": new Refusal(504, ""),
    "GET account/login": { account },
  });
  await buy();
  // The account still has no coupon, so the order could be repeated, but $59.99 differs from the
  // $49.99 shown. It stays unanswered for a later press.
  expect(await buy(account, { shown: "$49.99", read: async () => "$59.99" })).toBe(false);
  expect(purchase()).toMatchObject({
    order: { stage: "unanswered" },
    error: expect.stringMatching("order has changed"),
  });
  expect(club.count("POST gift")).toBe(1);
});

it("needs a card before it orders, and changes nothing after the buyer has signed out", async () => {
  const { club, buy, saveCard, purchase, setAccount } = start({});
  saveCard.mockRejectedValueOnce(new Error("No token"));
  expect(await buy({ ...account, paymentMethod: null })).toBe(false);
  expect(purchase().error).toBe("Oops! Please enter valid credit card information and try again.");
  expect(club.count("POST gift")).toBe(0);

  const answer = later();
  club.answer({ "POST gift": answer.promise });
  const order = buy();
  // The purchase is still at its first wait when the member changes, so its mark no longer holds
  // and it ends without touching the account.
  signedInMember.change(6);
  answer.resolve({ getCoupon: true });
  expect(await order).toBe(false);
  expect(setAccount).not.toHaveBeenCalled();
});
