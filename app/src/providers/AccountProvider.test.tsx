/*
 * Drives the account context against a fake server and checks what the account, the store and the
 * device's storage hold afterwards. `start` renders the provider together with `Reader`, which
 * copies the context into `current`, so it has to run before a test uses `current`. Tests then
 * call the context's methods inside `act` and read `current` again for the outcome. The server's
 * answers are keyed by request and can be exchanged midway with `club.answer`, while `later` holds
 * a response back until the test resolves it. Most cases are about order: what a late, lost or
 * repeated response may still change.
 */
import { act, render, screen } from "@testing-library/react-native";
import type { ReactNode } from "react";
import { Provider } from "react-redux";
import { otherWindows } from "@/platform/otherWindows";
import { reloadPage } from "@/platform/restart";
import { AccountProvider, useAccount } from "@/providers/AccountProvider";
import { analyticsService } from "@/services/analytics/analyticsService";
import { storage } from "@/services/storage";
import { createAppStore } from "@/store";
import {
  setBox,
  setEntryPoint,
  setGiftDeliveryMethod,
  setOrderHistoryDetail,
  setPromo,
  setShipmentQuote,
  setShippingStatus,
  setTempData,
  setWishlist,
} from "@/store/actions";
import { type Answers, fakeClub, later, Refusal } from "@/testing/fakeClub";
import type { Account, LoginResponse, Plan } from "@/types";
import { useCardForm } from "@/ui/components/billing/useCardForm";

// Only counts the calls, so that a test can tell whether a window would have started anew.
jest.mock("@/platform/restart", () => ({ reloadPage: jest.fn() }));
// Pauses made through `wait` end at once. The repeated reads of the saved card still take time,
// which is why their tests advance a fake clock.
jest.mock("@/services/wait", () => ({ wait: async () => {} }));

/**
 * `more` is spread last and only one level deep: a `policy` given there replaces the default one
 * as a whole.
 */
const member = (id: number, more: Partial<Account> = {}): Account => ({
  id,
  firstName: `Member ${id}`,
  policy: { type: "Member" },
  ...more,
});
/**
 * Carries no box. Tests that depend on the box add one to this object.
 */
const answerFor = (account: Account): LoginResponse => ({ account, messages: [], wishlist: [] });
const monthly = { id: 11, name: "Monthly", cycles: 1, credits: 1, price: 17.99 } as Plan;

/**
 * Answers for the reads that follow a sign-in or a join, so that each test states only what it is
 * about. `start` spreads a test's own answers over these, and an equal key replaces the one here.
 */
const quiet: Answers = {
  "GET svc/commerce/getPaymentProcessor": { paymentProcessor: "STRIPE" },
  "GET svc/commerce/stripePaymentMethod": { card: { brand: "visa", last4: "4242" } },
  "GET quote/shipment": { lines: {} },
  "GET account_history/loyaltyStats": { boxes: 4 },
  "GET account_history/displayed": {},
  "GET tranche": "2025-07-05T00:00:00.000Z",
  "GET account_message": [],
  "GET box": { id: 1, items: [], books: [], lines: [], total: 0 },
  "PUT box": { box: { id: 1, items: [], books: [], lines: [], total: 0 } },
};

let current: ReturnType<typeof useAccount>;
/**
 * Assigns during render, so `current` is the context of the latest render. A method taken out of
 * it earlier stays the older one.
 */
const Reader = () => {
  current = useAccount();
  return null;
};

let cardForm: ReturnType<typeof useCardForm>;
/**
 * Runs the real card form's hook without its screen. Rendered as `page`, it stands inside the
 * provider, and typing into it is what the provider has to notice.
 */
const CardForm = () => {
  cardForm = useCardForm();
  return null;
};

/**
 * `page` goes inside the provider, so that its hooks share the account with `Reader`. The store is
 * new for each call, unlike the storage.
 */
const start = (answers: Answers = {}, page?: ReactNode) => {
  const club = fakeClub({ ...quiet, ...answers });
  const store = createAppStore();
  render(
    <Provider store={store}>
      <AccountProvider>
        <Reader />
        {page}
      </AccountProvider>
    </Provider>,
  );
  return { club, store };
};
/**
 * Writes to storage directly, without telling the provider, just as another window would. The id
 * is stored as text, whereas the server's answers give it as a number.
 */
const signInKeys = async (token = "t1", accountId = "1") => {
  await storage.putStorageObj({ key: "token", value: token });
  await storage.putStorageObj({ key: "accountId", value: accountId });
};
/**
 * A timeout of zero fires after the promise callbacks that are already waiting, which lets work go
 * on that nobody awaits. It needs real timers: with Jest's fake ones it would never resolve.
 */
const settle = () => act(async () => new Promise((resolve) => setTimeout(resolve, 0)));

// Storage outlives the rendered tree, so a token left by one test would be found by the next.
beforeEach(async () => {
  jest.spyOn(console, "warn").mockImplementation(() => {});
  for (const key of ["token", "accountId", "jwt"]) await storage.delStorageObj(key);
});

describe("a stored sign-in", () => {
  it("holds the account without waiting for the analytics event", async () => {
    await signInKeys();
    start({ "GET account/check_token": { accountId: 1 }, "GET account/login": answerFor(member(1)) });
    // This promise never resolves. If `authenticate` waited for it, the test would run into its
    // time limit.
    jest.mocked(analyticsService.login).mockReturnValueOnce(new Promise(() => {}));
    await act(async () => expect(await current.authenticate()).toBe(true));
    expect(current.account?.id).toBe(1);
    expect(current.isMember).toBe(true);
  });

  // The price tells which quote ended up in the store: 0 belongs to the request that names
  // transaction 90, the shipped box, and 24 to the request without a history id. One item in box
  // 91 is enough to switch from the first to the second.
  it.each([
    ["the shipped box's price while the next one is empty", [], 0],
    ["the next box's price once something lies in it", [{ product: { id: 3 } }], 24],
  ])("brings %s", async (_case, items, price) => {
    await signInKeys();
    const cycleActions = { hasCycleResponse: true, shipmentTransactionDetails: { id: 90 } };
    const { store } = start({
      "GET account/check_token": { accountId: 1 },
      "GET account/login": { ...answerFor(member(1, { cycleActions })), box: { id: 91, items } },
      "GET quote/shipment?accountHistoryId=90": { lines: { total: { price: 0 } } },
      "GET quote/shipment": { lines: { total: { price: 24 } } },
    });
    await act(async () => void (await current.authenticate()));
    await settle();
    expect(store.getState().quote.shipment?.lines?.total?.price).toBe(price);
  });

  it("is retried after a lost response", async () => {
    await signInKeys();
    // Only the first call rejects; later ones fall back to the function and return the account. A
    // `TypeError` is what `fetch` rejects with when no response arrives at all.
    const lostOnce = jest
      .fn(() => answerFor(member(1)))
      .mockRejectedValueOnce(new TypeError("Lost") as never);
    start({ "GET account/check_token": { accountId: 1 }, "GET account/login": lostOnce });
    await act(async () => expect(await current.authenticate()).toBe(true));
    expect(current.account?.id).toBe(1);
  });

  it("is read again each time that the member changes the box before its response arrives", async () => {
    await signInKeys();
    const boxOf = (...ids: number[]) => ({ id: 1, items: ids.map((id) => ({ product: { id } })) }) as never;
    const answerWith = (...ids: number[]) => ({ ...answerFor(member(1)), box: boxOf(...ids) });
    const { club, store } = start({
      "GET account/check_token": { accountId: 1 },
      "GET account/login": answerWith(),
    });
    await act(async () => void (await current.authenticate()));
    const slow = [later(), later()];
    // The answers are taken in order: two that are held back, then one that knows both items.
    const answers = [...slow.map(({ promise }) => promise), answerWith(3, 4)];
    club.answer({ "GET account/login": () => answers.shift() });
    const isBack = current.authenticate();
    // Each round changes the box while a read is open and then resolves that read with the box as
    // it was one change earlier. In round 0 the store holds [3] and the response brings []; in
    // round 1 it holds [3, 4] and the response brings [3]. Neither may be kept, so a third read
    // follows, and its [3, 4] agrees with the store.
    for (const [index, read] of slow.entries()) {
      // Lets the next read start first. A change made before it would not make its response
      // outdated.
      await settle();
      const changed = [3, 4].slice(0, index + 1);
      act(() => void store.dispatch(setBox(boxOf(...changed))));
      await act(async () => read.resolve(answerWith(...changed.slice(0, index))));
    }
    await act(async () => void (await isBack));
    expect(store.getState().box?.items).toHaveLength(2);
  });

  it("is read five times at most, even if the account changes during each read", async () => {
    await signInKeys();
    let reads = 0;
    const { club } = start({
      "GET account/check_token": { accountId: 1 },
      "GET account/login": () => {
        // Changes the account from within the answer, with credits of 1, 2, 3 and so on, so that
        // each response is already outdated when it arrives. Without a limit the reading would
        // never end.
        current.setAccount(member(1, { credits: ++reads }));
        return answerFor(member(1));
      },
    });
    await act(async () => expect(await current.authenticate()).toBe(true));
    expect(club.count("GET account/login")).toBe(5);
  });

  // The last column is the token left in storage. An answer that doesn't match the stored id
  // clears it, and the text "1" doesn't match either. A failing server proves nothing about the
  // token, so "t1" stays for a later attempt.
  it.each([
    ["another member's token", { accountId: 2 }, null],
    ["an id given as text", { accountId: "1" }, null],
    ["an unreachable server", new Refusal(500, "down"), "t1"],
  ])("with %s signs nobody in", async (_case, answer, token) => {
    await signInKeys();
    start({ "GET account/check_token": answer });
    await act(async () => expect(await current.authenticate()).toBe(false));
    expect(await storage.getStorageObj("token")).toBe(token);
  });

  it("that another window replaces before the response arrives signs in the next member", async () => {
    await signInKeys();
    const slow = later();
    const { club } = start({
      "GET account/check_token": { accountId: 1 },
      "GET account/login": slow.promise,
    });
    // Not awaited yet: the keys have to change while the login request for member 1 is open.
    const isSignedIn = current.authenticate();
    await settle();
    await signInKeys("t2", "2");
    club.answer({ "GET account/check_token": { accountId: 2 }, "GET account/login": answerFor(member(2)) });
    // The response for member 1 arrives when storage already names member 2. The same call drops
    // it, starts over with the new keys and still resolves to true.
    await act(async () => {
      slow.resolve(answerFor(member(1)));
      expect(await isSignedIn).toBe(true);
    });
    expect(current.account?.id).toBe(2);
  });

  it("that is missing does not sign out a newcomer who has no password yet", async () => {
    start({ "POST account": member(5, { policy: { type: "Lead" } }) });
    await act(() =>
      current.createAccount({ account: { trackId: 1, email: "new@example.com", countryCode: "US" } }),
    );
    // Nothing is stored, so `authenticate` finds no sign-in and returns false. That must not count
    // as a sign-out, because the newcomer's account is held all the same.
    await act(async () => expect(await current.authenticate()).toBe(false));
    // Gives a sign-out that runs after the result a chance to show itself.
    await settle();
    expect(current.account?.id).toBe(5);
  });
});

describe("the saved card", () => {
  const card = { card: { brand: "visa", last4: "4242" } };
  const processor = "GET svc/commerce/getPaymentProcessor";
  const saved = "GET svc/commerce/stripePaymentMethod";
  // Stands for a failure that may pass, so the read is repeated, in contrast to the 403 further
  // down.
  const busy = new Refusal(503, "busy");
  // The asynchronous variant also runs promise callbacks between the timers. It is needed because
  // the next read is only scheduled once the previous one has failed.
  const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
  const signIn = (id = 1) => act(() => current.setLogin(answerFor(member(id))));
  // Counts by the common start of the two requests, and so covers the reads of the processor and
  // of the card together.
  const reads = (club: ReturnType<typeof fakeClub>) => club.count("GET svc/commerce");

  // The outer `beforeEach` has run by now, so storage is cleared on real timers. `settle` cannot
  // be used in this group; `pass` takes its place.
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  // The columns are the request that fails, its failure, the answer that arrives later and the
  // card then held. An undefined card means that it is not known yet, while null means that the
  // member has none, so null ends the reading as well.
  it.each([
    ["the card", saved, busy, card, card],
    ["the card's processor", processor, busy, { paymentProcessor: "STRIPE" }, card],
    ["the card of a member without one", saved, () => Promise.reject(new TypeError("Lost")), null, null],
  ])(
    "is read again after a lost response about %s, until one arrives",
    async (_case, request, lost, answer, held) => {
      const { club } = start({ [request]: lost });
      await signIn();
      expect(current.account?.paymentMethod).toBeUndefined();
      await pass(20);
      club.answer({ [request]: answer });
      await pass(40);
      expect(current.account?.paymentMethod).toEqual(held);
      const before = reads(club);
      // Five more minutes without a request show that the reading has ended, and isn't merely
      // waiting for its next turn.
      await pass(300);
      expect(reads(club)).toBe(before);
    },
  );

  it("is read five times at most, and once if the club rejects the request", async () => {
    const { club } = start({ [saved]: busy });
    await signIn();
    await pass(300);
    // The sixth read is the one after the new sign-in: five attempts against the 503, then a
    // single one, since repeating a 403 would not change it.
    expect(club.count(saved)).toBe(5);
    club.answer({ [saved]: new Refusal(403, "Not yours") });
    await signIn();
    await pass(300);
    expect(club.count(saved)).toBe(6);
  });

  // A repeated read is due when the member leaves, because the first one failed. Leaving has to
  // cancel it. Only a new sign-in reads again, and the 2 is one request for the processor and one
  // for the card.
  it.each([
    ["has signed out", () => current.setLogout(), 0],
    ["has closed the app's screens", async () => screen.unmount(), 0],
    ["has signed in again", () => current.setLogin(answerFor(member(1))), 2],
  ])("is not read again for a member who %s", async (_case, leave, more) => {
    const { club } = start({ [saved]: busy });
    await signIn();
    const before = reads(club);
    club.answer({ [saved]: card });
    await act(leave);
    await pass(300);
    expect(reads(club)).toBe(before + more);
  });

  it("doesn't replace another one that the member is typing, also if its response is under way", async () => {
    const late = later();
    const { club } = start({ [saved]: busy }, <CardForm />);
    await signIn();
    // The second read, due within the next four seconds, stays open until the test resolves it.
    club.answer({ [saved]: late.promise });
    await pass(4);
    act(() => cardForm.fields.editInput("number", "5"));
    // The response arrives while a digit stands in the form, so it is dropped. Reading also
    // pauses: the count is still 2 after five minutes, and it takes an empty field to start the
    // third read, which is kept.
    late.resolve(card);
    await pass(300);
    expect(current.account?.paymentMethod).toBeUndefined();
    expect(club.count(saved)).toBe(2);
    act(() => cardForm.fields.editInput("number", ""));
    await pass(4);
    expect(current.account?.paymentMethod).toEqual(card);
  });

  it("that a page waits for doesn't replace, or pay instead of, the one that the member types meanwhile", async () => {
    const late = later();
    const typed = { last4: "1881" };
    const { club } = start(
      { [saved]: late.promise, "POST svc/commerce/addPayment": {}, "GET svc/commerce": typed },
      <CardForm />,
    );
    // Unlike a sign-in, this doesn't start a read of the card, so the one below is the only one
    // that the count of 1 includes.
    act(() => current.setAccount(member(1)));
    const read = current.getPaymentMethod();
    act(() => cardForm.fields.editInput("number", "5"));
    await act(async () => late.resolve(card));
    // The caller still gets what the server sent. Only the account stays without it, as the member
    // has begun to type another card.
    expect(await read).toEqual(card);
    expect(current.account?.paymentMethod).toBeUndefined();
    await act(async () => void (await current.addPaymentMethod({ nonce: "n" })));
    act(() => cardForm.fields.editInput("number", ""));
    await pass(300);
    expect(current.account?.paymentMethod).toEqual(typed);
    // Emptying the field doesn't start another read, because the card that was just added is
    // already known.
    expect(club.count(saved)).toBe(1);
  });

  it("doesn't replace another one that the member is typing while they were in another app", async () => {
    await signInKeys();
    const { club } = start(
      {
        "GET account/check_token": { accountId: 1 },
        "GET account/login": answerFor(member(1)),
        [saved]: busy,
      },
      <CardForm />,
    );
    // Signs in from the stored keys, as happens on a return to the app. This loads the account
    // anew, and with it the question of the saved card, while the form still holds a digit.
    const wake = () => act(async () => void (await current.authenticate()));
    await wake();
    act(() => cardForm.fields.editInput("number", "5"));
    club.answer({ [saved]: card });
    await wake();
    await pass(300);
    expect(current.account?.paymentMethod).toBeUndefined();
    act(() => cardForm.fields.editInput("number", ""));
    await pass(4);
    expect(current.account?.paymentMethod).toEqual(card);
  });

  it("is read again when it was saved, but the response about it was lost", async () => {
    // The short key `GET svc/commerce` answers the read that follows the saving. The longer keys
    // still answer the reads of the processor and the saved card.
    const { club } = start({ [saved]: null, "POST svc/commerce/addPayment": {}, "GET svc/commerce": busy });
    await signIn();
    club.answer({ [saved]: card });
    // The card is saved, but the read after it fails, so the call has no card to return. The null
    // from the sign-in is outdated by then and must not keep the saved card from being read again.
    await act(async () => expect(await current.addPaymentMethod({ nonce: "n" })).toBeUndefined());
    await pass(1);
    expect(current.account?.paymentMethod).toEqual(card);
  });

  it("stays when an older response arrives late and knows of none", async () => {
    const late = later();
    const { club } = start({
      [saved]: late.promise,
      "POST svc/commerce/addPayment": {},
      "GET svc/commerce": { last4: "1881" },
    });
    // Not awaited, since the card's response is held back until another card has been added.
    await act(async () => void current.setLogin(answerFor(member(1))));
    await act(async () => void (await current.addPaymentMethod({ nonce: "n" })));
    // This null was asked for before the card was added. It describes an older state and may not
    // replace "1881".
    await act(async () => late.resolve(null));
    expect(current.account?.paymentMethod).toEqual({ last4: "1881" });
    expect(club.count(saved)).toBe(1);
  });
});

describe("between two members", () => {
  // An empty id stands for a log-out in the other window. `held` is the account that this window
  // keeps, and `reloads` how often it starts anew.
  it.each([
    ["stays as it is when the same member is signed in again", "1", 1, 0],
    ["starts anew after a log-out", "", undefined, 1],
    ["starts anew when another member is signed in", "2", undefined, 1],
  ])("a window %s in another one", async (_case, accountId, held, reloads) => {
    const followKey = jest.spyOn(otherWindows, "followKey");
    start();
    await act(() => current.setLogin(answerFor(member(1))));
    await signInKeys("t2", accountId);
    // Takes the callback that the provider registered and calls it by hand, in place of the other
    // window's change to storage.
    const [key, tell] = followKey.mock.lastCall!;
    expect(key).toBe("accountId");
    await act(async () => tell());
    expect(current.account?.id).toBe(held);
    expect(reloadPage).toHaveBeenCalledTimes(reloads);
    // The windows share their storage. Clearing the token here would sign out the member whom the
    // other window has just signed in.
    expect(await storage.getStorageObj("token")).toBe("t2");
  });

  it("ignores a response for the former member that arrives after the sign-out or the next sign-in", async () => {
    const card = later();
    const { club } = start({ "GET svc/commerce/stripePaymentMethod": card.promise });
    await act(async () => void current.setLogin(answerFor(member(1, { referCode: "A" }))));
    await act(() => current.setLogout());
    expect(current.account).toBeUndefined();

    club.answer({ "GET svc/commerce/stripePaymentMethod": null });
    await act(() => current.setLogin(answerFor(member(2))));
    // Member 1's card arrives when member 2 is signed in. It must not replace the null that says
    // member 2 has no card.
    await act(async () => card.resolve({ card: { last4: "1111" } }));
    expect(current.account).toMatchObject({ id: 2, paymentMethod: null });
    // The missing code shows that the new account took the place of the old one, and wasn't merged
    // over it.
    expect(current.account?.referCode).toBeUndefined();
  });

  const logInNext = async () => void current.setLogin(answerFor(member(2)));
  const signUpNext = () =>
    current.createAccount({ account: { trackId: 1, email: "new@example.com", countryCode: "US" } });
  // No sign-out comes before either way of signing in, so the change of member has to clear the
  // records itself. Otherwise the next person would see an address, an order or a wishlist that
  // isn't theirs.
  it.each([
    ["Member", "member who signs in", logInNext],
    ["Member", "newcomer", signUpNext],
    ["User", "member who signs in", logInNext],
  ] as const)(
    "replaces all records of a %s who never signed out by those of the %s",
    async (type, _next, signInNext) => {
      const { store } = start({ "POST account": member(5, { policy: { type: "Lead" } }) });
      await act(() => current.setLogin(answerFor(member(1, { policy: { type }, renewalPlan: monthly }))));
      act(() => {
        store.dispatch(setShippingStatus({ status: { header: "On its way to 1 Main Street" } }));
        store.dispatch(setOrderHistoryDetail({ transaction: { orderId: 7 } }));
        store.dispatch(setGiftDeliveryMethod("card"));
        store.dispatch(setWishlist([1403]));
      });
      await act(signInNext);
      expect(current.account?.renewalPlan).toBeUndefined();
      const { shippingStatus, accountHistory, giftPurchase, wishlist } = store.getState();
      expect([shippingStatus, accountHistory.orderHistoryDetail, giftPurchase.method]).toEqual([
        null,
        null,
        null,
      ]);
      expect(wishlist.wishlistItems).toEqual([]);
    },
  );

  it("clears the token of a member who never signed out when a newcomer signs up", async () => {
    await signInKeys();
    start({ "POST account": member(5, { policy: { type: "Lead" } }) });
    await act(signUpNext);
    // If "t1" stayed in storage, the next `authenticate` would bring back the former member in
    // place of the newcomer.
    expect(await storage.getStorageObj("token")).toBeNull();
  });

  it("keeps a member who signs in before the analytics event of the last sign-out is sent", async () => {
    const report = later<void>();
    start();
    jest.mocked(analyticsService.logout).mockReturnValueOnce(report.promise);
    await act(() => current.logout());
    await act(() => current.setLogin(answerFor(member(1))));
    // The end of the log-out is reached only now, with the next member signed in. Whatever still
    // runs after the report may not touch the account.
    await act(async () => report.resolve(undefined));
    expect(current.account?.id).toBe(1);
  });

  it("signs out at once, without waiting for the server", async () => {
    await signInKeys();
    // Neither the revoking of the token nor the analytics event ever completes in this test, so
    // everything below has to happen without them.
    const { store } = start({ "DELETE account/revoke_token": new Promise(() => {}) });
    jest.mocked(analyticsService.logout).mockReturnValueOnce(new Promise(() => {}));
    await act(() => current.setLogin(answerFor(member(1))));
    act(() => void store.dispatch(setTempData({ email: "member1@example.com" })));
    // Set up after the sign-in, so that the last recorded call is the one that revokes the token.
    const asked = jest.spyOn(global, "fetch");
    await act(() => current.setLogout(true));
    expect(current.account).toBeUndefined();
    for (const key of ["token", "accountId", "jwt"]) expect(await storage.getStorageObj(key)).toBeNull();
    // "Forgot password?" fills in the address that is stored here.
    expect(store.getState().tempData).toEqual({});
    // The defaults let a missing request fail at the comparison below, and not while it is taken
    // apart.
    const [, { method, headers } = {}] = asked.mock.lastCall ?? [];
    // The request carries "t1" although storage is already empty, so the token has to be read
    // before the keys are deleted.
    expect([method, headers]).toEqual(["DELETE", expect.objectContaining({ Authorization: "t1" })]);
  });

  it("clears the former member's quote, promotion and unfinished gift, but keeps a typed e-mail address", async () => {
    const { store } = start();
    await act(() => current.setLogin(answerFor(member(1))));
    act(() => {
      store.dispatch(setShipmentQuote({ lines: {} } as never));
      store.dispatch(setPromo({ id: 9, code: "BACK5" }));
      store.dispatch(setTempData({ email: "next@example.com", postCycleSurvey: true }));
      store.dispatch(setGiftDeliveryMethod("email"));
      store.dispatch(setEntryPoint("bff1"));
    });
    await act(() => current.setLogout());
    expect(store.getState().entryPoint).toBe("default");
    expect(store.getState().quote.shipment).toBeNull();
    expect(store.getState().promo.promo).toBeNull();
    // The survey's mark belonged to the former member and goes, while the address may be the next
    // one's. With `setLogout(true)`, as in the test above, the address goes too.
    expect(store.getState().tempData).toEqual({ email: "next@example.com" });
    expect(store.getState().giftPurchase.method).toBeNull();
  });

  it("keeps a newcomer's promotion when they type another e-mail address", async () => {
    const { store } = start();
    act(() => current.setAccount(member(5, { policy: { type: "Lead" } })));
    act(() => void store.dispatch(setPromo({ id: 9, code: "HELLO5" })));
    // The id changes from 5 to 6, as it would between two members. Both are leads, though, so this
    // counts as the same newcomer with another address.
    act(() => current.setAccount(member(6, { policy: { type: "Lead" } })));
    expect(store.getState().promo.promo?.id).toBe(9);
  });

  it("keeps a visitor's unfinished gift, although each return to the app signs out", async () => {
    const { store } = start();
    act(() => void store.dispatch(setGiftDeliveryMethod("email")));
    // Nobody is signed in, so there is no former member whose gift would have to be cleared. After
    // a member's sign-out the same field becomes null.
    await act(() => current.setLogout());
    expect(store.getState().giftPurchase.method).toBe("email");
  });
});

it("finds messages and coupons of the account held now", async () => {
  start();
  // `as const` keeps the literal types that an account's coupons need, and the spread below makes
  // a list of it that can be changed.
  const coupons = [{ type: "Birthday", status: "Unused", isExpired: true }] as const;
  const { getActiveMessageByName } = current;
  await act(() =>
    current.setLogin({
      ...answerFor(member(1, { coupons: [...coupons] })),
      messages: [
        { message: "Wishlist highlight", messageList: [{ active: true }] },
        { message: "Birthday Modal", messageList: [{ active: false }, { active: true }] },
      ],
    }),
  );
  // The function has to be a new one once the account changes. Hooks that list it as a dependency
  // would otherwise keep the result from before the sign-in.
  expect(current.getActiveMessageByName).not.toBe(getActiveMessageByName);
  expect(current.getActiveMessageByName("Wishlist highlight")).toBeDefined();
  // The first entry is inactive, and the active second one doesn't make up for it.
  expect(current.getActiveMessageByName("Birthday Modal")).toBeUndefined();
  // The coupon is found because it is unused, even though it is marked as expired. The caller has
  // to look at `isExpired` itself.
  expect(current.getActiveCouponByType("Birthday")).toBeDefined();
});

describe("a saved change", () => {
  it("reads the fields that the response lacks, in order, and keeps the card", async () => {
    const { club } = start({
      "PUT account": member(1, { firstName: "Ida", addressId: 77 }),
      "GET address/77": { id: 77, city: "Troy" },
    });
    await act(() => current.setLogin(answerFor(member(1))));
    // Drops the requests of the sign-in. Setting the length empties the same array that the fake
    // club goes on writing to.
    club.log.length = 0;
    await act(() => current.updateAccount({ ...current.account, firstName: "Ida" }));
    // The address is read by the id 77 from the response, so its request cannot come before the
    // `PUT`. No card request appears: the card is carried over from the account held before.
    expect(club.log.map(({ request }) => request)).toEqual([
      "PUT account",
      "GET account_history/loyaltyStats",
      "GET tranche",
      "GET address/77",
      "GET quote/shipment",
    ]);
    expect(club.log[0]?.body).toMatchObject({ firstName: "Ida", policy: { type: "Member" } });
    expect(current.account).toMatchObject({
      firstName: "Ida",
      address: { city: "Troy" },
      paymentMethod: { card: { last4: "4242" } },
    });
  });

  it("succeeds once even when a follow-up read fails, and is stored without the password", async () => {
    // The response names address 78, which then cannot be read, and holds neither the statistics
    // nor an address of its own. Each gap has its own substitute: the statistics held before, and
    // the address that was just sent.
    start({
      "PUT account": { ...member(1, { firstName: "Ida", addressId: 78 }), password: "abcdef1!" },
      "GET account_history/loyaltyStats": new Refusal(500, "down"),
      "GET address/78": new Refusal(500, "down"),
    });
    const address = { id: 77, city: "Troy" };
    await act(() => current.setLogin(answerFor(member(1, { loyaltyStats: { boxes: 2 }, address }))));
    const [onSuccess, onFailure] = [jest.fn(), jest.fn()];
    // The password is in the request and in the response, so it could enter the stored account
    // from either side.
    const sent = { ...member(1), address: { city: "Albany" }, password: "abcdef1!" };
    await act(() => current.updateAccount(sent, onSuccess, onFailure));
    expect(current.account).toMatchObject({ firstName: "Ida", loyaltyStats: { boxes: 2 } });
    // The next edit sends this address back.
    expect(current.account?.address).toEqual({ city: "Albany" });
    expect(current.account).not.toHaveProperty("password");
    expect(onSuccess).toHaveBeenCalledTimes(1);
    expect(onFailure).not.toHaveBeenCalled();
  });

  it("of the card succeeds even when the account cannot be read again", async () => {
    // There is no answer for reading the account again. The card comes from `GET svc/commerce`,
    // and that alone has to be enough for success.
    start({ "POST svc/commerce/addPayment": {}, "GET svc/commerce": { last4: "1881" } });
    await act(() => current.setLogin(answerFor(member(1))));
    const onSuccess = jest.fn();
    await act(async () => {
      expect(await current.addPaymentMethod({ nonce: "n" }, onSuccess)).toEqual({ last4: "1881" });
    });
    expect(onSuccess).toHaveBeenCalledTimes(1);
    expect(current.account?.paymentMethod?.last4).toBe("1881");
  });

  it("that the server rejects passes its message to the form", async () => {
    start({ "PUT account": new Refusal(422, "That name is too long.") });
    const onFailure = jest.fn();
    // The call itself doesn't reject. The failure reaches the form only through the callback, with
    // the message first and the status second.
    await act(() => current.updateAccount({ firstName: "x" }, undefined, onFailure));
    expect(onFailure).toHaveBeenCalledWith("That name is too long.", 422);
  });
});

describe("joining", () => {
  // Takes the two callbacks by name, as `join` has eleven arguments by position. It looks up
  // `current` at each call, so a second attempt works with the latest account.
  const join = async (outcome: { onSuccess?: () => void; onFailure?: () => void }) =>
    act(() =>
      current.join(
        "Enroll",
        null,
        monthly,
        "nonce",
        null,
        null,
        null,
        monthly,
        true,
        outcome.onSuccess,
        outcome.onFailure,
      ),
    );

  it("succeeds once the member is charged, even if the reads after it fail", async () => {
    const { club, store } = start({
      "POST account/join": {},
      "PUT account": member(1),
      "GET account_message": new Refusal(500, "down"),
      "GET box": new Refusal(500, "down"),
    });
    await act(() => current.setLogin({ ...answerFor(member(1)), box: { items: [{}] } as never }));
    const onSuccess = jest.fn();
    await join({ onSuccess });
    // The item from the sign-in may not stay in the box, even though the box cannot be read after
    // the charge.
    expect(store.getState().box?.items).toEqual([]);
    expect(onSuccess).toHaveBeenCalledTimes(1);
    expect(club.count("POST account/join")).toBe(1);
  });

  it("reads from the account whether the member has paid when the response to the charge is lost", async () => {
    const lost = () => Promise.reject(new TypeError("Network request failed"));
    const { club } = start({
      "POST account/join": lost,
      "PUT account": member(1),
      "GET account/login": lost,
    });
    await act(() => current.setLogin(answerFor(member(1, { credits: 0 }))));
    const [onSuccess, onFailure] = [jest.fn(), jest.fn()];
    // Both the charge and the read that would clear it up are lost. The outcome stays unknown, and
    // that is reported as a failure.
    await join({ onFailure });
    expect(onFailure).toHaveBeenCalledTimes(1);

    // Credits have risen from 0 to 1, which shows that the lost charge went through. The second
    // attempt therefore succeeds without a charge, and the count stays at 1.
    club.answer({ "POST account/join": {}, "GET account/login": answerFor(member(1, { credits: 1 })) });
    await join({ onSuccess });
    expect(onSuccess).toHaveBeenCalledTimes(1);
    expect(club.count("POST account/join")).toBe(1);
    expect(current.account?.credits).toBe(1);
  });

  it("doesn't ship the box of another member who signs in before it has ended", async () => {
    // Nothing resolves the read of the loyalty statistics, which holds the join open while the
    // members change.
    const { club } = start({
      "POST account/join": {},
      "PUT account": member(1),
      "GET account_history/loyaltyStats": later().promise,
    });
    await act(() => current.setLogin(answerFor(member(1))));
    const joining = current.join("Enroll", null, monthly, "nonce", null, null, null, monthly, true);
    await settle();
    expect(club.count("GET account_history/loyaltyStats")).toBe(1);
    await act(async () => current.setAccount(null));
    await act(() => current.setLogin(answerFor(member(2))));
    // The join has to come to an end although its read never does. By then member 2 is signed in,
    // and nothing may be shipped for them.
    await act(() => joining);
    expect(club.count("PUT box?ship")).toBe(0);
  });

  it("charges nobody who has paid just before the app was closed", async () => {
    // The server already knows a paid member, while the app still holds "Rejoin". The account has
    // to be read before the charge for this to be noticed.
    const { club } = start({ "GET account/login": answerFor(member(1)), "PUT account": member(1) });
    await act(() => current.setLogin(answerFor(member(1, { policy: { type: "Rejoin" } }))));
    const onSuccess = jest.fn();
    await join({ onSuccess });
    expect(onSuccess).toHaveBeenCalledTimes(1);
    expect(club.count("POST account/join")).toBe(0);
    expect(current.account?.policy?.type).toBe("Member");
  });

  it("charges once for two pages, and nobody who has a membership of their own", async () => {
    const charge = later<object>();
    const paid = member(1, { policy: { type: "Member", subType: "Credit" } });
    const { club } = start({ "POST account/join": charge.promise, "PUT account": paid });
    await act(() => current.setLogin(answerFor(member(1, { policy: { type: "Rejoin" } }))));
    const onSuccess = jest.fn();
    const buy = () =>
      current.join("rejoin", null, monthly, "nonce", null, null, null, monthly, false, onSuccess);
    await act(async () => {
      // Both calls start while the charge is still open, so the second has to share the first
      // one's request.
      const pages = [buy(), buy()];
      charge.resolve({});
      await Promise.all(pages);
    });
    club.answer({ "GET account/login": answerFor(paid) });
    await act(buy);
    // Two successes come from the shared charge. The third comes from the later call, which finds
    // the membership on the server and charges nothing.
    expect(onSuccess).toHaveBeenCalledTimes(3);
    expect(club.count("POST account/join")).toBe(1);
  });

  it.each([500, 429])("retries a shipment that failed with %p, and charges once", async (status) => {
    const { club } = start({
      "POST account/join": {},
      "PUT account": member(1),
      "PUT box": new Refusal(status, "down"),
    });
    await act(() => current.setLogin(answerFor(member(1))));
    const onFailure = jest.fn();
    await join({ onFailure });
    // The argument `true` goes with a charge that succeeded and a shipment that didn't.
    expect(onFailure).toHaveBeenCalledWith(true);

    club.answer({ "PUT box": quiet["PUT box"] });
    const onSuccess = jest.fn();
    await join({ onSuccess });
    expect(onSuccess).toHaveBeenCalledTimes(1);
    expect(club.count("POST account/join")).toBe(1);
    // One shipment for each attempt: the second resumes after the charge and only ships again.
    expect(club.count("PUT box?ship")).toBe(2);

    // The earlier purchase is complete now, so a further call counts as a new one and charges
    // again.
    await join({});
    expect(club.count("POST account/join")).toBe(2);
  });
});

it("renews the magazine once, even if the response is lost", async () => {
  // A 504 leaves open whether the renewal was carried out, so the first call rejects and the next
  // one has to find out.
  const { club } = start({ "POST lit-mag/rejoin": new Refusal(504, "Too late") });
  act(() => current.setAccount(member(1)));
  const price = { isSameMember: () => true };
  const renewal = { plan: { id: 31, price: 59.99 }, acceptTos: true, deviceData: "" } as never;
  await expect(current.litMagCCFailRenew(renewal, price)).rejects.toThrow("Too late");
  // The account that is read now has the magazine's membership, so the second call returns it
  // without sending the renewal again.
  const renewed = member(1, { litMagPolicy: { type: "Member" } });
  club.answer({ "GET account/login": answerFor(renewed) });
  await expect(current.litMagCCFailRenew(renewal, price)).resolves.toEqual(renewed);
  expect(club.count("POST lit-mag/rejoin")).toBe(1);
});
