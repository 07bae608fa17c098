/*
 * Drives the notice through the store and a faked club, once along the undo path and once along
 * the rating path. Both tests dispatch `setWishlistUpdateSuccess` to raise the notice, then watch
 * what becomes of the text. Fake timers stand still until a test advances them, so the 3000 ms of
 * the rating notice pass on command.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import {
  ReadingChallenge2024Context,
  type ReadingChallenge2024ContextValue,
} from "@/providers/ReadingChallenge2024Provider";
import { logger } from "@/services/logger";
import { setWishlistUpdateSuccess } from "@/store/actions";
import { fakeClub, Refusal } from "@/testing/fakeClub";
import { renderInApp } from "@/testing/renderInApp";
import type { RateStep } from "@/types";
import { WishlistUpdateStatus } from "./WishlistUpdateStatus";

/**
 * Supplies `rateStep` alone and casts the rest away, so this value suits components that read no
 * other field of the context.
 */
const notice = (rateStep?: RateStep) => (
  <ReadingChallenge2024Context.Provider value={{ rateStep } as ReadingChallenge2024ContextValue}>
    <WishlistUpdateStatus offsetHeight={90} />
  </ReadingChallenge2024Context.Provider>
);

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(logger, "error").mockImplementation(() => {});
});

test("a removal can be taken back, and tried again when that fails", async () => {
  const club = fakeClub({ "POST account_wishlist": new Refusal(500, "Down.") });
  const { store } = renderInApp(notice());
  act(() => void store.dispatch(setWishlistUpdateSuccess({ type: "delete", id: 7 })));
  screen.getByText("Removed from your TBR.");
  fireEvent.press(screen.getByText("Undo"));
  // The spinner stands in for the link until the refusal arrives in the `act` below, which brings
  // Undo back.
  expect(screen.queryByText("Undo")).toBeNull();
  await act(async () => {});
  club.answer({ "POST account_wishlist": [7] });
  fireEvent.press(screen.getByText("Undo"));
  await act(async () => {});
  screen.getByText("Added to your TBR.");
  screen.getByText("View your TBR");
  expect(club.count("POST account_wishlist")).toBe(2);
});

test("the notice of a rating waits for the end of the rating flow, then leaves by itself", () => {
  const { store, rerender } = renderInApp(notice("myRating"));
  act(() => void store.dispatch(setWishlistUpdateSuccess({ type: "ratedDelete", id: 7 })));
  // Longer than the 3000 ms of the notice: the countdown must not have begun while `rateStep` is
  // set.
  act(() => void jest.advanceTimersByTime(5000));
  expect(screen.queryByText("Rating and review submitted.")).toBeNull();
  rerender(notice());
  screen.getByText("Rating and review submitted.");
  act(() => void jest.advanceTimersByTime(3000));
  expect(store.getState().wishlist.wishlistUpdateSuccess).toBeNull();
  expect(screen.queryByText("Rating and review submitted.")).toBeNull();
});
