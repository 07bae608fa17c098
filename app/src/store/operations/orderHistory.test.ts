/*
 * Checks what the order history in the store holds after overlapping reads and after an empty
 * answer from the fake club.
 */
import { createAppStore } from "@/store";
import { fakeClub, later } from "@/testing/fakeClub";
import { readOrderHistory } from "./orderHistory";

test("a slow response from before an order doesn't take the order away again", async () => {
  const [before, after] = [later(), later()];
  const answers = [before.promise, after.promise];
  // Each request takes the next promise, so the test can resolve the second read before the first.
  fakeClub({ "GET account_history/displayed": () => answers.shift() });
  const store = createAppStore();
  const reads = [store.dispatch(readOrderHistory()), store.dispatch(readOrderHistory())];
  after.resolve({ 1: { label: "June", audioBookPurchases: [] } });
  await reads[1];
  before.resolve({ 1: { label: "June" } });
  await reads[0];
  // The store keeps the history as pairs, with the numeric key 1 as the string "1".
  expect(store.getState().accountHistory.newOrderHistory).toEqual([
    ["1", { label: "June", audioBookPurchases: [] }],
  ]);
});

test("a member without orders has an empty history", async () => {
  fakeClub({ "GET account_history/displayed": null });
  const store = createAppStore();
  await store.dispatch(readOrderHistory());
  expect(store.getState().accountHistory.newOrderHistory).toEqual([]);
});
