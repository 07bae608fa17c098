/*
 * Runs real actions through a fresh store and checks the state that results, slice by slice.
 * `after` serves the tests that need only the final state; the first test keeps its store, because
 * it compares object identity between dispatches. The last one loads the store module anew to
 * watch what happens while it is set up.
 */
import type { AppAction } from "@/store";
import { createAppStore } from "@/store";
import * as a from "@/store/actions";
import { selectBanners, selectPromo } from "@/store/slices/promo";
import type { GiftDetails, Plan, Quote } from "@/types";

const after = (...actions: AppAction[]) => {
  const store = createAppStore();
  for (const action of actions) store.dispatch(action);
  return store.getState();
};

const cycle = { id: 120, label: "June", startDate: "" };
const plan = { id: 11 } as Plan;

test("an action changes its own slices only, and a repeated value changes none", () => {
  const store = createAppStore();
  const first = store.getState();
  // The cast lets through a type that no slice handles. `toBe` then demands the very same root
  // object, not just an equal one.
  store.dispatch({ type: "OTHER" } as never);
  expect(store.getState()).toBe(first);
  store.dispatch(a.setTranche({ id: 3 }));
  const second = store.getState();
  expect(second.store?.tranche).toBe(second.tranche);
  const changed = Object.keys(first).filter((slice) => first[slice as "box"] !== second[slice as "box"]);
  // The order counts as well: it is the order of the slices' keys in the root state.
  expect(changed).toEqual(["store", "tranche"]);
  // Both values repeat what the slices hold from the start, true and null, so even the root object
  // must stay the same.
  store.dispatch(a.setShowPromoBanner(true));
  store.dispatch(a.setShipmentQuote(null));
  expect(store.getState()).toBe(second);
});

// Each row names a slice, the actions to run in order and the slice's final value. The first row
// shows undefined being stored as null, the third an error joining a loaded box instead of
// replacing it.
test.each<[string, AppAction[], unknown]>([
  ["box", [a.setBox(undefined)], null],
  ["box", [a.setBoxError("No.")], { error: "No." }],
  ["box", [a.setBox({ id: 1 }), a.setBoxError("No.")], { id: 1, error: "No." }],
  ["store", [a.setCurrentCycle(cycle)], { currentCycle: cycle }],
  ["plan", [a.setPlans({ tracks: {} })], { plans: { tracks: {} } }],
  ["tempData", [a.setTempData({ skipSurvey: true }), a.setTempData({})], {}],
  ["shippingStatus", [a.setShippingStatus({ status: null }), a.resetShippingStatus()], null],
])("%s after %j", (slice, actions, expected) => {
  expect(after(...actions)[slice as "box"]).toEqual(expected);
});

test("actions that replace a record, wrap a value, sort or empty a list", () => {
  expect(after(a.setLinkCopied(true)).wishlist.showLinkCopied).toEqual({ copyLinkVisible: true });
  expect(after(a.setSeenIt("a"), a.setSeenIt("b")).ui.seenIt).toEqual(["b"]);
  expect(after(a.setShowAudioPlayer({})).ui.showAudioPlayer).toEqual({
    data: {},
    audioBook: {},
    isExpanded: false,
  });
  // JavaScript lists integer-like keys in ascending order, here 118, 119, 120, however they are
  // written. The expected order is the reverse, so it can't come from the object itself. The ids
  // come out as strings because they were keys.
  const history = { 118: { label: "a" }, 120: { label: "c" }, 119: { label: "b" } };
  expect(after(a.setNewOrderHistory(history)).accountHistory.newOrderHistory?.map(([id]) => id)).toEqual([
    "120",
    "119",
    "118",
  ]);
  expect(after(a.setNewOrderHistory(null)).accountHistory.newOrderHistory).toBeNull();
  const results = after(a.setSearchResults({ genre: ["mystery"], pdp: [] }), a.clearSearchResults()).search;
  expect(results.searchResults).toEqual({ genre: [], pdp: [] });
});

test("promotions and banners", () => {
  expect(selectBanners(after())).toEqual([]);
  // The slice keeps the whole action, type included, while `selectBanners` gives a plain empty
  // list when there are none.
  expect(after(a.setBanners([{ id: 1 }])).promo.banners).toEqual({
    type: "SET_BANNERS",
    banners: [{ id: 1 }],
  });
  expect(selectPromo(after(a.setPromoError(null)))).toEqual({ error: null });
  expect(selectPromo(after(a.setPromo({ id: 3 }), a.setPromoError("No.")))).toEqual({ id: 3, error: "No." });
});

test("the gift purchase: another delivery method forgets the receiver, not the giver", () => {
  const details: GiftDetails = {
    sender: { name: "A", email: "a@x.test", accountId: 1 },
    recipientName: "B",
    recipientEmail: "b@x.test",
    shippingAddress: { city: "Troy" },
  };
  const filled = [a.setGiftPlan(plan), a.setCurrencyCode("CAD"), a.setGiftPromo({ id: 3, code: "TEN" })];
  // The details must come before the delivery method, because choosing a method is what empties
  // the recipient. The promo is reset last, and loses its id along with its code.
  const { giftPurchase } = after(
    ...filled,
    a.setGiftDetails(details),
    a.setGiftDeliveryMethod("card"),
    a.resetGiftPromo(),
  );
  expect(giftPurchase).toMatchObject({ sender: details.sender, plan, method: "card", currencyCode: "CAD" });
  expect(giftPurchase.recipient).toEqual({ shippingAddress: {}, email: null });
  expect(giftPurchase.promo).toEqual({ code: "", error: null });
  expect(after(...filled, a.resetGiftPurchase()).giftPurchase).toEqual(after().giftPurchase);
});

test("a new gift removes the last one's order, unless that is under way", () => {
  // Sets an order at the given stage, begins another gift and returns the stage that is left;
  // undefined means that the order is gone.
  const order = (stage: "underWay" | "done") =>
    after(a.setGiftOrder({ stage, coupons: 0 }), a.beginGift()).giftPurchase.order?.stage;
  expect([order("underWay"), order("done")]).toEqual(["underWay", undefined]);
});

test("action types that differ from the names of their constants", () => {
  expect(a.setEmergencyMode(true).type).toBe("SET_EMMERGENCY_MODE");
  expect(a.setWishlistUpdateSuccess(null).type).toBe("SET_WISHLIST_ADD_SUCCESS");
  expect(a.setWishlistUpdateError(null).type).toBe("SET_WISHLIST_ADD_ERROR");
  const quote: Quote = { lines: {} };
  expect(after(a.setSubscriptionQuote(quote)).quote).toEqual({ shipment: null, subscription: quote });
});

test("a development build connects its store to Redux DevTools", () => {
  // Stands in for the extension's compose function: called once, it returns a function that hands
  // the enhancer back unchanged, so the store can still be created.
  const attach = jest.fn(() => (enhancer: unknown) => enhancer);
  Object.assign(window, { __REDUX_DEVTOOLS_EXTENSION_COMPOSE__: attach });
  // The imports above have already loaded the store. A separate module registry makes its
  // top-level code run again, now with the extension on `window`.
  jest.isolateModules(() => require("@/store"));
  expect(attach).toHaveBeenCalled();
  Object.assign(window, { __REDUX_DEVTOOLS_EXTENSION_COMPOSE__: undefined });
});
