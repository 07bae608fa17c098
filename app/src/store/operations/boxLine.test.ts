/*
 * Runs the box commands and `settleBox` against a store and a fake club whose answers each test
 * sets by request. The cart's state goes into the store and the club's into the answers, so the
 * two can disagree, as after a lost response or a change from another device. The checks look at
 * the stored box, the price shown and which callback ran. Quotes may be read in the background, so
 * several tests let pending promises run before they look.
 */
import { signedInMember } from "@/services/account/signedInMember";
import { createAppStore } from "@/store";
import { type Answers, fakeClub, later, Refusal } from "@/testing/fakeClub";
import type { AudiobookPurchase, BoxItem, BoxRecord } from "@/types";
import { orderAudiobook } from "./audiobookOrder";
import { addToBox, makeSelection, removeFromBox, settleBox, updatePaymentType } from "./box";

jest.mock("@/services/wait", () => ({ outlastDoubleTap: async () => {} }));

const line = (id: number, kind: Partial<BoxItem> = {}): BoxItem => ({ product: { id, title: "" }, ...kind });
/**
 * The fixed id matters: `settleBox` takes a box with another id and no selection for the next one.
 */
const boxOf = (total: number, ...items: BoxItem[]): BoxRecord => ({ id: 1, total, items });
const quoteOf = (price: string) => ({ lines: { total: { price } } });
/**
 * What `fetch` rejects with when no response comes: the command may have been carried out all the
 * same, unlike after a `Refusal`.
 */
const lost = () => {
  throw new TypeError("Failed to fetch");
};

/** The cart shows an empty box that costs nothing, unless a test says otherwise. */
const start = (answers: Answers, before = boxOf(0), price = "$0.00") => {
  // The given answers come last, so a test can replace this quote.
  const club = fakeClub({ "GET quote/shipment": quoteOf("$16.19"), ...answers });
  const store = createAppStore({ box: before, quote: { shipment: quoteOf(price), subscription: null } });
  return { club, ...store };
};
const total = (store: Pick<ReturnType<typeof createAppStore>, "getState">) =>
  store.getState().quote.shipment?.lines?.total?.price;

beforeEach(() => {
  // `boxLine` keeps its pending work in a module variable, which outlives a test; signing out
  // first makes each test a new sign-in.
  signedInMember.change(undefined);
  signedInMember.change(5);
  jest.spyOn(console, "warn").mockImplementation(() => {});
});

const extra = line(2);
/**
 * Name, box before, box after, the request that gets lost, and the command. The commands are
 * called with the id, then success, then failure, so the wrapper for `updatePaymentType` swaps its
 * callbacks.
 */
const cases: [string, BoxRecord, BoxRecord, string, typeof removeFromBox][] = [
  [
    "an add",
    boxOf(0),
    boxOf(16.19, extra),
    "PUT box/2?add&withMessages",
    (id, ...ends) => addToBox(id, ...ends),
  ],
  ["a removal", boxOf(16.19, extra), boxOf(0), "PUT box/2?remove&withMessages", removeFromBox],
  [
    "a pick",
    boxOf(0, extra),
    boxOf(0, line(2, { isSelection: true })),
    "PUT box/2?selection&withMessages",
    (id, ...ends) => makeSelection(id, ...ends),
  ],
  [
    "another way to pay",
    boxOf(0, extra),
    boxOf(16.19, line(2, { doNotApplyCredit: true })),
    "PUT box/2?paymentType&withMessages",
    (id, done, fail) => updatePaymentType({ id }, "cash", fail, done),
  ],
];

describe.each(cases)("the response to %s is lost", (_name, before, after, request, command) => {
  test.each([
    ["the box shows the change: it succeeded", after],
    ["the box is as it was: it failed", before],
    ["the box cannot be read: it failed, and no price is shown", new Refusal(500, "Down.")],
  ])("%s", async (_what, box) => {
    // "$1" is neither the starting price nor the default quote, so seeing it proves a new read. An
    // unreadable box comes with an unreadable quote.
    const quote = box instanceof Refusal ? box : quoteOf("$1");
    const store = start({ [request]: lost, "GET box": box, "GET quote/shipment": quote }, before);
    const [succeeded, failed] = [jest.fn(), jest.fn()];
    await store.dispatch(command(2, succeeded, failed));
    // The command doesn't wait for the quote it asks for; this lets that read finish.
    await new Promise(setImmediate);
    expect(store.getState().box).toMatchObject(box === after ? after : before);
    expect(total(store)).toBe(box instanceof Refusal ? undefined : "$1");
    expect(succeeded).toHaveBeenCalledTimes(box === after ? 1 : 0);
    expect(failed.mock.calls).toEqual(
      box === after ? [] : [[expect.stringContaining("We lost the connection"), undefined]],
    );
  });
});

test("responses in the wrong order: the box is read once more after the last", async () => {
  const [first, second] = [later(), later()];
  const both = boxOf(9, line(2), line(3));
  const store = start({
    "PUT box/2?add&withMessages": first.promise,
    "PUT box/3?add&withMessages": second.promise,
    "GET box": both,
  });
  // Both are sent before either is answered, so the second one marks the stored box as possibly
  // old.
  const commands = [2, 3].map((id) => store.dispatch(addToBox(id)));
  second.resolve({ box: both });
  await commands[1];
  // This older response lacks book 3. Its command is the last under way, so the box is read again
  // and replaces the one in the response.
  first.resolve({ box: boxOf(4, line(2)) });
  await commands[0];
  expect(store.getState().box).toEqual(both);
  expect(store.club.count("GET box")).toBe(1);
});

test.each<[string, { box?: BoxRecord; refusal?: Refusal }, string | undefined]>([
  ["changes the price", { box: boxOf(16.19, extra) }, "Your box has changed"],
  ["adds a book for the same price", { box: boxOf(0, extra) }, "Your box has changed"],
  ["changes nothing", { box: boxOf(0) }, undefined],
  ["is refused", { refusal: new Refusal(400, "Sold out.") }, "Sold out."],
])("a shipment waits for a command under way that %s", async (_name, answer, message) => {
  const command = later();
  // A total of 0 gives "$0.00", the cart's starting price, so the second case differs in its
  // contents alone.
  const store = start({
    "PUT box/2?add&withMessages": command.promise,
    "GET box": answer.box ?? boxOf(0),
    "GET quote/shipment": quoteOf(`$${(answer.box?.total ?? 0).toFixed(2)}`),
  });
  void store.dispatch(addToBox(2));
  const isSettled = jest.fn();
  const settled = store.dispatch(settleBox()).then(isSettled, (error) => error.message);
  await new Promise(setImmediate);
  expect(isSettled).not.toHaveBeenCalled();
  command.resolve(answer.refusal ?? answer);
  expect(await settled).toEqual(message && expect.stringContaining(message));
});

const seen = quoteOf("$16.19");
// `shown` and `price` are the cart's; `club` is the box that `settleBox` reads. With the other tax
// the totals differ, 14.99 against 16.19, but a shown price is compared instead of the total, and
// it is "$16.19" both times, so the shipment may go on. With another book the price agrees and the
// contents don't: "2 false false" against "3 false false".
test.each<
  [string, { shown: BoxRecord; price?: string; club?: BoxRecord; quote?: unknown }, string | undefined]
>([
  ["is free, and needs no price", { shown: boxOf(0) }, undefined],
  ["costs what the cart shows", { shown: boxOf(16.19, extra), price: "$16.19" }, undefined],
  ["had no price in the cart", { shown: boxOf(16.19) }, "Please check the total"],
  ["has no price", { shown: boxOf(16.19), quote: new Refusal(500, "No quote.") }, "No quote."],
  [
    "holds another book by now",
    { shown: boxOf(0, extra), price: "$0.00", club: boxOf(0, line(3)), quote: quoteOf("$0.00") },
    "Your box has changed",
  ],
  [
    "costs more by now",
    { shown: boxOf(0, extra), price: "$0.00", club: boxOf(16.19, extra) },
    "Your box has changed",
  ],
  [
    "has another tax since the member moved, as the cart shows",
    { shown: boxOf(14.99, extra), price: "$16.19", club: boxOf(16.19, extra) },
    undefined,
  ],
  [
    "has left from another device",
    { shown: boxOf(16.19, extra), price: "$16.19", club: { id: 2, items: [] } },
    undefined,
  ],
])(
  "before a shipment of a box that %s",
  async (_name, { shown, price, club = shown, quote = seen }, message) => {
    const store = start({ "GET box": club, "GET quote/shipment": quote }, shown, price);
    // Without a `price`, `start` fills in "$0.00", so the quote has to be removed here.
    if (!price) store.dispatch({ type: "SET_SHIPMENT_QUOTE", payload: null });
    const outcome = await store.dispatch(settleBox()).catch((error) => error.message);
    expect(outcome).toEqual(message && expect.stringContaining(message));
    // The cart keeps the box that has shipped from another device, not the next one.
    expect(store.getState().box).toEqual(club.items?.length ? club : shown);
    // The cart shows the new price by now, so the next press goes through.
    if (message && message !== "No quote.") await store.dispatch(settleBox());
  },
);

test("the box's price is read again after an audiobook has taken a credit", async () => {
  const store = start({});
  const box = boxOf(16.19, extra);
  await store.dispatch(
    orderAudiobook(
      async () => ({ box }) as AudiobookPurchase,
      () => ({}),
      () => {},
    ),
  );
  await new Promise(setImmediate);
  expect([store.getState().box, total(store)]).toEqual([box, "$16.19"]);
});

test("the old price is removed if none can be read after a change of the box", async () => {
  const store = start({
    "PUT box/2?add&withMessages": { box: boxOf(16.19, extra) },
    "GET quote/shipment": new Refusal(500, "No quote."),
  });
  await store.dispatch(addToBox(2));
  await new Promise(setImmediate);
  // The old "$0.00" would be wrong for a box that now costs 16.19, so no price is kept at all.
  expect(store.getState().quote.shipment).toBeNull();
});

test.each([
  ["accepted", { box: boxOf(16.19, extra) }],
  ["refused", new Refusal(400, "Sold out.")],
])("a command that is %s after a sign-out calls nobody back and changes nothing", async (_name, answer) => {
  const command = later();
  const store = start({ "PUT box/2?selection&withMessages": command.promise });
  const [succeeded, failed] = [jest.fn(), jest.fn()];
  const done = store.dispatch(makeSelection(2, succeeded, failed));
  // Member 6 signs in while the request of member 5 is pending, so neither its box nor its refusal
  // may reach the new member.
  signedInMember.change(6);
  command.resolve(answer);
  await done;
  expect([succeeded, failed].some((end) => end.mock.calls.length)).toBe(false);
  expect(store.getState().box).toEqual(boxOf(0));
});
