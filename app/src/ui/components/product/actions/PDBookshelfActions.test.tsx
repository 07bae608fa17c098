/*
 * Renders the bookshelf buttons inside a hand-made challenge context, then checks which two
 * buttons a reader gets and what pressing them does. A table covers rating and policy type
 * together; the last test follows the to-be-read button through an add and then a failed removal,
 * against a fake server. Both draw the view through one helper, which hands back the mocks they
 * assert on.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import {
  ReadingChallenge2024Context,
  type ReadingChallenge2024ContextValue,
} from "@/providers/ReadingChallenge2024Provider";
import { logEvent } from "@/services/analytics/analyticsService";
import { logger } from "@/services/logger";
import { fakeClub, later, Refusal } from "@/testing/fakeClub";
import { renderInApp } from "@/testing/renderInApp";
import type { Account, BookRating, PolicyType } from "@/types";
import { PDBookshelfActions } from "./PDBookshelfActions";

const pdp = { pdpId: 7, title: "Salt" };

const show = (rating: BookRating | undefined, type: PolicyType, account?: Partial<Account>) => {
  // The shelf entry exists even when its rating is undefined, so the first row of the table shows
  // that an entry without a rating counts as unrated.
  const challenge = { bookshelf: [{ pdpId: 7, rating }], setActiveBook: jest.fn(), setRateStep: jest.fn() };
  const markMessageAsSeen = jest.fn(async () => {});
  const view = renderInApp(
    <ReadingChallenge2024Context.Provider value={challenge as unknown as ReadingChallenge2024ContextValue}>
      <PDBookshelfActions pdp={pdp} />
    </ReadingChallenge2024Context.Provider>,
    { account: { policy: { type }, ...account }, operations: { markMessageAsSeen } },
  );
  return { ...view, ...challenge, markMessageAsSeen };
};

test.each<[BookRating | undefined, PolicyType, string, string, string]>([
  [undefined, "Member", "Rate this book", "rate", "TBR Button"],
  ["loved", "Member", "Your rating: Loved", "myRating", "Share this book"],
  ["didn't read", "Courtesy", "Your rating: Didn't Read", "myRating", "Share this book"],
  ["loved", "User", "Your rating: Loved", "myRating", "TBR Button"],
])("a book rated %s by a %s", (rating, type, ratingButton, step, secondButton) => {
  const { setActiveBook, setRateStep } = show(rating, type);
  fireEvent.press(screen.getByRole("button", { name: ratingButton }));
  expect(setActiveBook).toHaveBeenCalledWith(pdp);
  expect(setRateStep).toHaveBeenLastCalledWith(step);
  const second = screen.getByRole("button", { name: secondButton });
  // For the to-be-read button, finding it by name is the whole check here; its requests are
  // covered by the next test.
  if (secondButton !== "Share this book") return;
  fireEvent.press(second);
  expect(setRateStep).toHaveBeenLastCalledWith("pdpRecommend");
  expect(logEvent).toHaveBeenLastCalledWith("clicks_share_book_from_pdp", { pdpId: 7, pdpTitle: "Salt" });
});

test("the to-be-read button sends once, marks its introduction on an add, and works after a failure", async () => {
  jest.useFakeTimers();
  jest.spyOn(logger, "error").mockImplementation(() => {});
  const answer = later();
  const club = fakeClub({ "POST account_wishlist": () => answer.promise });
  const messages = [{ message: "Wishlist button highlight", messageList: [{ active: true }] }];
  const { store, markMessageAsSeen } = show(undefined, "Member", { messages });
  const button = () => screen.getByRole("button", { name: "TBR Button" });

  // Both presses come before the server answers, so the second must be dropped while the first is
  // still under way.
  fireEvent.press(button());
  fireEvent.press(button());
  expect(button()).toBeBusy();
  await act(async () => answer.resolve([7]));
  expect(club.log).toEqual([{ request: "POST account_wishlist", body: { pdpId: 7 } }]);
  expect(markMessageAsSeen.mock.calls).toEqual([[25]]);
  expect(button()).not.toBeBusy();
  expect(button()).toBeSelected();

  // The book is on the list by now, so this press asks for a removal. The refusal must leave the
  // list at [7] and free the button again.
  club.answer({ "DELETE account_wishlist": new Refusal(500, "Down.") });
  fireEvent.press(button());
  await act(async () => {});
  expect(store.getState().wishlist.wishlistItems).toEqual([7]);
  // Still one call in total, since taking a book off does not mark the message.
  expect(markMessageAsSeen).toHaveBeenCalledTimes(1);
  expect(button()).not.toBeBusy();
  expect(button()).toBeSelected();
});
