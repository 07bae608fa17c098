/*
 * Follows the order history from one cycle into the next, with a club answer that the test holds
 * back until it chooses.
 */
import { act, screen } from "@testing-library/react-native";
import { setCurrentCycle } from "@/store/actions";
import { fakeClub, later } from "@/testing/fakeClub";
import { renderInApp } from "@/testing/renderInApp";
import { OrderHistory } from "./OrderHistory";

/**
 * Keyed by cycle id, as in the club's answer; the store keeps the same data as pairs.
 */
const june = { 120: { label: "June", renewal: { summary: { total: 20 } } } };
const july = { 121: { label: "July", renewal: { summary: { total: 21 } } } };

test("in a new month the orders stay on the page until the plan's renewal is among them", async () => {
  const late = later();
  const club = fakeClub({ "GET account_history/displayed": () => late.promise });
  const { store } = renderInApp(<OrderHistory />, {
    account: {},
    state: {
      store: { currentCycle: { id: 120 } },
      accountHistory: { newOrderHistory: [["120", june[120]]], orderHistoryDetail: null },
    },
  });
  // June already has an order of the current cycle, so nothing is requested.
  expect(club.log).toEqual([]);
  // Cycle 121 has no orders yet, so the request starts, but June must stay visible while it waits.
  await act(async () => void store.dispatch(setCurrentCycle({ id: 121 } as never)));
  screen.getByText("$20.00");
  await act(async () => late.resolve({ ...june, ...july }));
  screen.getByText("$21.00");
  expect(club.log).toHaveLength(1);
});
