/*
 * Runs the box operations on a real store, with `fetch` replaced by a table of responses. Each
 * call that reaches the fake is recorded in `requests` as method and path, then fails with status
 * 500 if `refused` has a text for it, and otherwise gets its entry from `command` or `answers`.
 * `requests` and `refused` start empty before each test, but `answers` is shared, so a test that
 * adds an entry has to take it out again. The expectations cover the order of requests, the
 * callbacks and the state left in the store.
 */
import { signedInMember } from "@/services/account/signedInMember";
import { analyticsService } from "@/services/analytics/analyticsService";
import { createAppStore } from "@/store";
import { setBox, setNewOrderHistory } from "@/store/actions";
import type { BoxItem } from "@/types";
import { addToBox, makeSelection, removeFromBox, ship, skipThisMonth, updatePaymentType } from "./box";

const item = (id: number): BoxItem => ({ product: { id, title: `Book ${id}` } });
const shippedBox = {
  id: 90,
  items: [item(1)],
  lines: [
    { amount: 14, resourceType: "Product" },
    { amount: 1.5, resourceType: "Tax" },
  ],
};
/**
 * The keys double as test cases: the table of failing reads below takes them when the tests are
 * declared, so a new entry here also adds a shipment during which that read is refused.
 */
const answers: Record<string, unknown> = {
  "GET v1/box": { id: 91, items: [] },
  "GET v1/tranche": "2025-07-31T00:00:00.000Z",
  "GET v1/account_history/anchorResponse": { a: 1 },
  "GET v2/rdvn/account_history/displayed?parsed=true": { 120: { label: "June" } },
  "GET v1/account_message": [],
  "GET v2/rdvn/box/box_status/": { status: { currentStatus: "Received" } },
  "GET v1/message/box_status": { hed: [] },
  "GET v1/quote/shipment?accountHistoryId=90": { lines: {} },
  "GET v1/quote/shipment": { lines: {} },
  "GET v2/rdvn/account_wishlist": [7],
  "GET v1/message/account_status": "OK",
};

let requests: string[];
let refused: Record<string, string>;

/**
 * Yields false for anything but a PUT, so that the fake falls through to `answers`. Whatever the
 * command, the response holds the same box 90.
 */
const command = (path: string) => {
  const account = { id: 5, cycleActions: { hasCycleResponse: true } };
  return path.startsWith("PUT") && { box: shippedBox, messages: ["Hi"], account };
};

beforeEach(() => {
  jest.spyOn(console, "warn").mockImplementation(() => {});
  requests = [];
  refused = {};
  global.fetch = jest.fn(async (address: string, { method }: RequestInit) => {
    const request = `${method} ${address.split("/api/")[1]}`;
    requests.push(request);
    const failure = refused[request];
    return failure
      ? new Response(failure, { status: 500 })
      : new Response(JSON.stringify(command(request) || answers[request]), {
          headers: { "content-type": "application/json" },
        });
  }) as never;
});

/**
 * The seeded order 119 shows later whether the history was read anew, since the fake's own history
 * holds 120. The operation is dispatched but not awaited here, so that a test can change something
 * while it is under way.
 */
const run = (start: typeof ship) => {
  const store = createAppStore();
  store.dispatch(setNewOrderHistory({ 119: {} }));
  const callbacks = { setAccount: jest.fn(), succeeded: jest.fn(), failed: jest.fn() };
  const operation = start({ id: 5 }, callbacks.setAccount, callbacks.succeeded, callbacks.failed);
  return { store, ...callbacks, done: store.dispatch(operation) };
};

test("a shipment reads again what it changed, in order", async () => {
  const { store, setAccount, succeeded, done } = run(ship);
  await done;
  expect(requests).toEqual([
    "PUT v1/box?ship&withMessages",
    "GET v1/tranche",
    "GET v1/account_history/anchorResponse",
    "GET v2/rdvn/account_history/displayed?parsed=true",
    "GET v1/account_message",
    "GET v2/rdvn/box/box_status/",
    "GET v1/message/box_status",
    expect.any(String),
    expect.any(String),
    "GET v2/rdvn/account_wishlist",
    "GET v1/message/account_status",
  ]);
  // These two requests may go out in either order, so they are sorted before the comparison. Their
  // places, eighth and ninth, are still fixed.
  expect(requests.slice(7, 9).sort()).toEqual(["GET v1/box", "GET v1/quote/shipment?accountHistoryId=90"]);
  // The account comes from the command's response, and three of the reads fill it up: the tranche
  // becomes `renewalDate`, next to the anchor response and the messages.
  expect(setAccount).toHaveBeenCalledWith({
    id: 5,
    cycleActions: { hasCycleResponse: true },
    renewalDate: new Date("2025-07-31"),
    anchorResponse: { a: 1 },
    messages: [],
  });
  // Box 91 is the one read after the shipment; the command itself answered with box 90.
  expect(store.getState()).toMatchObject({ box: { id: 91 }, wishlist: { wishlistItems: [7] } });
  // The total is the sum of the shipped box's lines, 14 + 1.5 = 15.5, of which 1.5 is tax.
  expect(analyticsService.purchase).toHaveBeenCalledWith(15.5, 1.5, 90);
  expect(succeeded).toHaveBeenCalledTimes(1);
});

test.each<[typeof ship, string]>([
  ...Object.keys(answers).map((read): [typeof ship, string] => [ship, read]),
  [skipThisMonth, "GET v2/rdvn/account_history/displayed?parsed=true"],
  [skipThisMonth, "GET v1/tranche"],
  [skipThisMonth, "GET v1/message/box_status"],
  [skipThisMonth, "GET v1/box"],
])("an accepted command (%p) succeeds when %s fails", async (start, read) => {
  refused[read] = "Down.";
  const { store, setAccount, succeeded, failed, done } = run(start);
  await done;
  expect(succeeded).toHaveBeenCalledTimes(1);
  expect(failed).not.toHaveBeenCalled();
  expect(setAccount.mock.calls[0][0].cycleActions.hasCycleResponse).toBe(true);
  const { box, accountHistory } = store.getState();
  // Without a new box to show, a shipment leaves an empty one, so that shipped books don't stay in
  // it. A skip keeps the box from the command's response.
  if (read === "GET v1/box") expect(box).toEqual(start === ship ? { items: [], books: [] } : shippedBox);
  const isHistory = read.includes("displayed");
  // The first entry's key tells which history is in the store: 120 after a successful read, the
  // seeded 119 when that read failed.
  expect(accountHistory.newOrderHistory?.[0]?.[0]).toBe(isHistory ? "119" : "120");
});

test("a refused shipment changes nothing and reports the server's words", async () => {
  refused["PUT v1/box?ship&withMessages"] = "payment";
  const { setAccount, succeeded, failed, done } = run(ship);
  await done;
  expect(failed).toHaveBeenCalledWith("payment", 500);
  expect([setAccount, succeeded].some((callback) => callback.mock.calls.length)).toBe(false);
  // This refusal isn't followed by a look at the account, although the refusals in the next table
  // have status 500 too and differ just in their text.
  expect(requests).toHaveLength(1);
});

const accountRead = "GET v1/account/login?member_id=5";
const shipment = { cycleResponseIsShipment: true, shipmentTransactionDetails: { id: 90 } };

// Columns: the reason, the server's refusal (undefined when the connection breaks instead), what
// the account then says about the month, and the expected failure message. Without a message the
// operation must count as a success, even though the command itself failed.
test.each<[string, string | undefined, object, string | undefined]>([
  ["its response got lost", undefined, shipment, undefined],
  ["it had shipped from another device", "Already shipped.", shipment, undefined],
  ["it never arrived", undefined, { hasCycleResponse: false }, "We lost the connection"],
  ["the month was skipped elsewhere", "Taken care of.", { cycleResponseIsSkip: true }, "Taken care of."],
])(
  "a shipment that fails because %s ends as the account tells",
  async (_why, text, cycleActions, message) => {
    const answer = global.fetch;
    if (text) refused["PUT v1/box?ship&withMessages"] = text;
    global.fetch = jest.fn(async (address: string, init: RequestInit) => {
      // A broken connection rejects, whereas a refusal is a response with a status. Other requests
      // go on to the usual fake.
      if (!text && address.endsWith("box?ship&withMessages")) throw new TypeError("Failed to fetch");
      return answer(address, init);
    }) as never;
    answers[accountRead] = { account: { id: 5, cycleActions } };
    const { setAccount, succeeded, failed, done } = run(ship);
    await done;
    // Removed before the expectations, so that a failed one can't leave the entry to later tests.
    delete answers[accountRead];
    expect(setAccount.mock.calls).toEqual([[expect.objectContaining({ id: 5, cycleActions })]]);
    expect(succeeded).toHaveBeenCalledTimes(message ? 0 : 1);
    expect(failed.mock.calls.map(([said]) => said)).toEqual(
      message ? [expect.stringContaining(message)] : [],
    );
  },
);

// The same rule for a skip: it succeeds if the account has it on record. An account without any
// cycle response means that the command never arrived.
test.each<[string, object, string | undefined]>([
  ["whose response got lost", { cycleResponseIsSkip: true }, undefined],
  ["that never arrived", {}, "We lost the connection"],
])("a skip %s ends as the account tells", async (_why, cycleActions, message) => {
  const answer = global.fetch;
  global.fetch = jest.fn(async (address: string, init: RequestInit) => {
    if (address.endsWith("box?skip&withMessages")) throw new TypeError("Failed to fetch");
    return answer(address, init);
  }) as never;
  answers[accountRead] = { account: { id: 5, cycleActions } };
  const { succeeded, failed, done } = run(skipThisMonth);
  await done;
  delete answers[accountRead];
  expect(succeeded).toHaveBeenCalledTimes(message ? 0 : 1);
  expect(failed.mock.calls.map(([said]) => said)).toEqual(message ? [expect.stringContaining(message)] : []);
});

test("responses for a member who has signed out are dropped", async () => {
  signedInMember.change(5);
  const { store, setAccount, succeeded, done } = run(ship);
  // The sign-out has to come after the dispatch and before the wait, so that the responses arrive
  // when their member is gone.
  signedInMember.change(undefined);
  await done;
  expect([setAccount, succeeded].some((callback) => callback.mock.calls.length)).toBe(false);
  expect(store.getState().box).toBeNull();
});

test("a refused add stays on the box until the next one starts", async () => {
  const store = createAppStore();
  store.dispatch(setBox({ id: 1, items: [item(9)] }));
  refused["PUT v1/box/1?add&withMessages"] = "Full.";
  const [succeeded, failed] = [jest.fn(), jest.fn()];
  await store.dispatch(addToBox("1", succeeded, failed));
  expect(failed).toHaveBeenCalledWith("Full.", 500);
  expect(store.getState().box).toEqual({ id: 1, items: [item(9)], error: "Full." });

  refused = {};
  const added = store.dispatch(addToBox("1", succeeded, failed));
  // Checked before the wait: the old error goes as soon as the next add starts, not when its
  // response comes.
  expect(store.getState().box?.error).toBeNull();
  await added;
  expect(succeeded).toHaveBeenCalledWith(["Hi"]);
  expect(analyticsService.addToCart).toHaveBeenCalledWith(shippedBox.items[0]?.product);
  // The response's box holds product 1 but not 2, so this add isn't reported and the count stays
  // at one. The callbacks may be left out.
  await store.dispatch(addToBox(2));
  expect(analyticsService.addToCart).toHaveBeenCalledTimes(1);
});

test("ids are escaped in the path, and an add without a whole number as its id is not sent", async () => {
  const { dispatch } = createAppStore();
  const failed = jest.fn();
  await dispatch(addToBox("abc", undefined, failed));
  await dispatch(updatePaymentType(null, "coupon", failed));
  expect(requests).toEqual([]);
  // The second call belongs to the payment type; the first came from the add with "abc".
  expect(failed.mock.calls[1][0]).toBe("Choose an add-on to redeem this offer!");
  // Unescaped, the question mark would begin the query early and put `ship` into a command that is
  // meant to remove a book.
  await dispatch(removeFromBox("5?ship"));
  await dispatch(makeSelection(501));
  expect(requests.filter((request) => request.startsWith("PUT"))).toEqual([
    "PUT v1/box/5%3Fship?remove&withMessages",
    "PUT v1/box/501?selection&withMessages",
  ]);
});
