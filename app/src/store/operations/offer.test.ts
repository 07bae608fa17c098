/*
 * Checks that the price read at the press equals the one on the page exactly when nothing that the
 * buyer was shown has changed. `isAsShown` fills the store with the page's quote and box, lets the
 * fake club answer differently and compares the two strings. The cases vary the plan, its
 * currency, the total and the box, for a new member, a Canadian and a rejoining one.
 */
import { signedInMember } from "@/services/account/signedInMember";
import { createAppStore } from "@/store";
import { type Answers, fakeClub, Refusal } from "@/testing/fakeClub";
import type { Plan } from "@/types";
import { summaryPrice } from "./offer";

const monthly = { id: 11, price: 16.99, futureRenewalPlanPrice: 16.99 } as Plan;
const quote = { lines: { total: { price: "$18.35" } } };
const box = { items: [{ product: { id: 9001 }, isSelection: true }] };

const american = { country: "US", isRejoin: false };

/** Whether a member finds the same price at the press as on the page. */
const isAsShown = async (answers: Answers, buyer = american, plan = monthly) => {
  signedInMember.change(5);
  fakeClub({ "GET plan/11": monthly, "GET box": box, "GET quote/subscription": quote, ...answers });
  const store = createAppStore({ quote: { subscription: quote, shipment: null }, box } as never);
  // `shown` is fixed at the dispatch, from the store alone; the club is asked only when `read` is
  // called.
  const { shown, read } = store.dispatch(summaryPrice(plan, buyer));
  return shown === (await read());
};

const noSuch = new Refusal(404, "No such thing.");

const canadian = { ...american, country: "CA" };
const lapsed = { ...american, isRejoin: true };
/**
 * Laid over `monthly`, this gives an own price of 18.99 and a later one still at 16.99. A new
 * member sees both, so the offer differs; a rejoining one sees only the later price, so it
 * doesn't.
 */
const dearer = { "GET plan/11": { id: 11, price: 18.99 } };
const priceInCanada = { "GET plan/11": { ...monthly, cadPrice: 22.99 } };

// The last column tells whether the offer still counts as the one shown.
test.each<[string, Answers, typeof american, boolean]>([
  ["nothing has changed", {}, american, true],
  [
    "the club tells neither the plan nor the box",
    { "GET plan/11": noSuch, "GET box": noSuch },
    american,
    true,
  ],
  ["a price comes as a text", { "GET plan/11": { id: 11, price: "16.99" } }, american, true],
  ["a price in other money is new", priceInCanada, american, true],
  ["a price in the member's money is new", priceInCanada, canadian, false],
  ["the plan costs more after the first month", dearer, american, false],
  ["the plan's own price is not on the page", dearer, lapsed, true],
  [
    "the total is another",
    { "GET quote/subscription": { lines: { total: { price: "$21.59" } } } },
    american,
    false,
  ],
  ["another device has emptied the box", { "GET box": { items: [] } }, american, false],
])("%s", async (_case, answers, buyer, expected) => {
  expect(await isAsShown(answers, buyer)).toBe(expected);
});

test("a plan without a later price renews for its own, which then stands on the page", async () => {
  // Without a later price the rejoin compares the plan's own one, so 16.99 against 18.99 is a
  // change.
  expect(await isAsShown(dearer, lapsed, { id: 11, price: 16.99 } as Plan)).toBe(false);
});

test("after a refused press the page has the plan's new price, also one that a rejoin doesn't compare", async () => {
  signedInMember.change(5);
  const newQuote = { lines: { total: { price: "$20.51" } } };
  fakeClub({ ...dearer, "GET box": box, "GET quote/subscription": newQuote });
  const store = createAppStore({ quote: { subscription: quote, shipment: null }, box } as never);
  // The new total, $20.51 instead of $18.35, makes the offers differ. That stores the whole merged
  // plan, including the 18.99 that this buyer's comparison left out.
  await store.dispatch(summaryPrice(monthly, lapsed)).read();
  expect(store.getState().join.joinPlan).toEqual({ ...monthly, price: 18.99 });
});

test.each(["GET plan/11", "GET box", "GET quote/subscription"])(
  "a lost response to %s stops the purchase",
  async (question) => {
    // Unlike the 404 above, which leaves the known plan and box in use, a 502 tells nothing about
    // the present price, so the read has to reject.
    await expect(isAsShown({ [question]: new Refusal(502, "") })).rejects.toThrow();
  },
);
