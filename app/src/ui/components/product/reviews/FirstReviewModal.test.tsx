/*
 * Checks who sees the sheet after rating a first book, and that closing it clears the flag that
 * opened it.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import {
  ReadingChallenge2024Context,
  type ReadingChallenge2024ContextValue,
} from "@/providers/ReadingChallenge2024Provider";
import { renderInApp } from "@/testing/renderInApp";
import type { PolicyType, RateStep } from "@/types";
import { FirstReviewModal } from "./FirstReviewModal";

// The first row meets every condition; the others each change one of them, so a single failed
// condition is enough to hide the sheet.
test.each<[string, PolicyType, number, RateStep | undefined, boolean]>([
  ["a first book", "User", 1, undefined, true],
  ["a first book, the rating flow still open", "User", 1, "myRating", false],
  ["a second book", "User", 2, undefined, false],
  ["a first book of somebody without an account", "Lead", 1, undefined, false],
])("the sheet after rating %s", (_, type, count, rateStep, isShown) => {
  // Only the number of books matters here; the index serves as their id.
  const bookshelf = Array.from({ length: count }, (_entry, pdpId) => ({ pdpId }));
  const { store } = renderInApp(
    <ReadingChallenge2024Context.Provider
      value={{ bookshelf, rateStep } as unknown as ReadingChallenge2024ContextValue}
    >
      <FirstReviewModal />
    </ReadingChallenge2024Context.Provider>,
    { account: { policy: { type } }, state: { tempData: { justRatedFistBook: true } } },
  );
  expect(Boolean(screen.queryByText("Nicely shelved!"))).toBe(isShown);
  if (!isShown) return;
  fireEvent.press(screen.getByText("Continue browsing"));
  // "Continue browsing" must remove the flag from the store, or the sheet would still have its
  // reason to open.
  expect(store.getState().tempData).toEqual({});
});
