/*
 * Drives the reading challenge through its hook, from loading the shelf to rating a book and
 * showing the pop-ups, with a fake club giving the responses. The setup returns functions to read
 * the current state and to change the member. Each render makes a new state, so the tests call
 * state() again after every step instead of keeping its result.
 */
import { act, renderHook } from "@testing-library/react-native";
import type { ReactNode } from "react";
import { AccountContext, type AccountContextValue } from "@/providers/AccountProvider";
import { signedInMember } from "@/services/account/signedInMember";
import { logEvent } from "@/services/analytics/analyticsService";
import { logger } from "@/services/logger";
import { fakeClub, later, Refusal } from "@/testing/fakeClub";
import type { Account, BookshelfReview, Pdp } from "@/types";
import { ReadingChallenge2024Provider, useReadingChallenge2024 } from "./ReadingChallenge2024Provider";

const shelfPath = "GET reading_challenge/bookshelf_rc";
const entry: BookshelfReview = { pdpId: 7, pdpTitle: "Salt", bookType: "book", shipDate: "2025-05-01" };
/**
 * One tier with one badge. The shelf has it incomplete and a rating's response can have it
 * completed, and that difference makes the badge count as just achieved.
 */
const challengeWith = (completed: boolean) => ({
  2025: { 1: { badges: { a: { readingChallengeStats: { completed, current: 1, goal: 2 } } } } },
});
const reviewStats = { loveCount: 0, likeCount: 0, dislikeCount: 0 };

/**
 * Answers given by a test are spread last, so they replace the default for the same request.
 */
const setUp = (answers = {}) => {
  const club = fakeClub({
    [shelfPath]: { readingChallenge: challengeWith(false), bookshelf: [entry], reviewStats },
    "GET account_message": [],
    ...answers,
  });
  const markMessageAsSeen = jest.fn(async () => {});
  let account: Partial<Account> | undefined;
  // Sets the member in both places: the account reaches components with the next render,
  // signedInMember tells other code at once.
  const signIn = (next?: Partial<Account>) => {
    account = next;
    signedInMember.change(next?.id);
  };
  signIn({ id: 1 });
  const wrapper = ({ children }: { children?: ReactNode }) => (
    <AccountContext.Provider value={{ account, markMessageAsSeen } as unknown as AccountContextValue}>
      <ReadingChallenge2024Provider>{children}</ReadingChallenge2024Provider>
    </AccountContext.Provider>
  );
  const hook = renderHook(useReadingChallenge2024, { wrapper });
  return {
    club,
    markMessageAsSeen,
    state: () => hook.result.current,
    as: (next?: Partial<Account>) => {
      act(() => signIn(next));
      // The account is a plain variable that React doesn't watch, so only a rerender brings it
      // into the context.
      hook.rerender({});
    },
  };
};

beforeEach(() => {
  jest.spyOn(logger, "warn").mockImplementation(() => {});
  jest.spyOn(logger, "error").mockImplementation(() => {});
});

test("a load is not repeated while the first is under way, and a failed one can be tried again", async () => {
  const answer = later();
  const { club, state } = setUp({ [shelfPath]: () => answer.promise });
  // Both calls come before React renders again, so the second can't learn from a rendered
  // isLoading that a load is under way.
  act(() => {
    void state().getReadingChallenge();
    void state().getReadingChallenge();
  });
  expect(state().isLoading).toBe(true);
  // The fake club treats a Refusal as a failed request, even when it comes through a promise.
  await act(async () => answer.resolve(new Refusal(500, "Down.")));
  expect(state()).toMatchObject({ isLoading: false, bookshelf: [] });
  club.answer({ [shelfPath]: { bookshelf: [entry] } });
  await act(() => state().getReadingChallenge());
  // The response has no challenge, and the state holds an empty object in its place.
  expect(state()).toMatchObject({ bookshelf: [entry], readingChallenge: {} });
  // The failed load and the retry: the doubled call at the start sent nothing of its own.
  expect(club.count(shelfPath)).toBe(2);
});

test("a saved rating updates the shelf and logs an event; a completed badge shows after the rating flow", async () => {
  const saved = { pdpId: 7, pdpTitle: "Salt", bookType: "book", rating: "loved" };
  const { state, markMessageAsSeen, as } = setUp({
    "PUT reading_challenge/7/rating": {
      readingChallenge: challengeWith(true),
      bookshelf: [saved, { pdpId: 8 }],
      reviewStats,
    },
  });
  await act(() => state().getReadingChallenge());
  act(() => {
    state().setActiveBook({ pdpId: 7, title: "The Salt Road", authors: ["A", "B"], products: [] } as Pdp);
    state().setRateStep("rate");
  });
  // The opened product page becomes a shelf entry: the page gives the title and the first of its
  // authors, the loaded shelf gives the ship date.
  expect(state().activeBook).toMatchObject({
    pdpTitle: "The Salt Road",
    pdpAuthors: "A",
    shipDate: entry.shipDate,
  });

  const setAccount = jest.fn();
  await act(() => state().saveBookshelfRating({ id: 1, credits: 2 }, setAccount, 7, "loved", "", true));
  // The caller's account comes back with its credits kept and the newly read messages added, none
  // in this case.
  expect(setAccount).toHaveBeenCalledWith({ id: 1, credits: 2, messages: [] });
  // The match also compares the array's length, so book 8 of the response must not appear on the
  // shelf.
  expect(state()).toMatchObject({ rateStep: "myRating", isLoading: false, bookshelf: [saved] });
  // The response has no ship date for book 7, so this one must have been kept from before the
  // rating.
  expect(state().activeBook).toMatchObject({ rating: "loved", shipDate: entry.shipDate });
  // The event takes the title from the shelf, not "The Salt Road" from the opened page. The
  // previous rating is null because the shelf's entry had none.
  expect(logEvent).toHaveBeenCalledWith("Track_Create_RC_Review", {
    pdpId: 7,
    pdpTitle: "Salt",
    bookType: "book",
    rating: "loved",
    prevRating: null,
  });

  expect(state().justAchievedBadges).toHaveLength(1);
  // Closing the book isn't enough. The badge's pop-up waits until the rating step is cleared as
  // well.
  act(() => state().setActiveBook());
  expect(state().isBadgeCompletedModalVisible).toBe(false);
  act(() => state().setRateStep(undefined));
  expect(state().isBadgeCompletedModalVisible).toBe(true);

  // The tier's pop-up comes from an active account message whose text names the tier, here 1.
  // Closing it marks message 31 as seen.
  as({
    id: 1,
    messages: [{ id: 31, message: "Reading Challenge 2025 Tier 1 Popup", messageList: [{ active: true }] }],
  });
  act(() => state().clearJustAchievedBadges());
  expect(state()).toMatchObject({ showCongratsModalTier: 1, justAchievedBadges: [] });
  act(() => state().closeTierCompletedModal(1));
  expect(state().showCongratsModalTier).toBe(0);
  expect(markMessageAsSeen).toHaveBeenCalledWith(31);
});

test("a failed rating changes nothing, and doesn't block the next load", async () => {
  const { club, state } = setUp();
  await act(() => state().getReadingChallenge());
  await act(async () => {
    // The setup has no answer for the PUT, so saving fails and gives false instead of throwing.
    expect(await state().saveBookshelfRating({ id: 1 }, jest.fn(), 7, "loved", null, true)).toBe(false);
    // Without a rating nothing is sent, which is why the count of PUT requests below stays at 1.
    await state().saveBookshelfRating({ id: 1 }, jest.fn(), 7, null, null, true);
    await state().getReadingChallenge();
  });
  expect(club.count("PUT")).toBe(1);
  expect(club.count(shelfPath)).toBe(2);
  expect(state()).toMatchObject({ bookshelf: [entry], isLoading: false, rateStep: undefined });
});

test("the challenge can still be loaded after a rating whose response lacks it", async () => {
  const { club, state } = setUp({ "PUT reading_challenge/7/rating": { bookshelf: [entry] } });
  await act(() => state().saveBookshelfRating({ id: 1 }, jest.fn(), 7, "loved", null, true));
  // No shelf was loaded and the response has no review counts either, so these zeros are the ones
  // the state starts with.
  expect(state()).toMatchObject({ rateStep: "myRating", readingChallenge: {}, reviewStats });
  await act(() => state().getReadingChallenge());
  // Saving a rating must not count as having loaded the challenge, or this request would never go
  // out.
  expect(club.count(shelfPath)).toBe(1);
});

// In both rows the club accepts the rating, and what fails or is missing comes after that. A
// result of false would tell the caller that the rating was not saved.
test.each([
  ["messages cannot be read", { "GET account_message": new Refusal(500, "Down.") }],
  ["response is empty", { "PUT reading_challenge/7/rating": null }],
])("a rating that the club has taken is saved, though the %s", async (_, answers) => {
  const { state } = setUp({ "PUT reading_challenge/7/rating": { bookshelf: [entry] }, ...answers });
  await act(() => state().getReadingChallenge());
  act(() => {
    state().setActiveBook(entry);
    state().setRateStep("rate");
  });
  await act(async () => {
    expect(await state().saveBookshelfRating({ id: 1 }, jest.fn(), 7, "loved", "", true)).not.toBe(false);
  });
  expect(state()).toMatchObject({ rateStep: "myRating", activeBook: { pdpTitle: "Salt" } });
});

test("a book that is opened before the shelf has loaded gets its rating from the shelf, once", async () => {
  const { club, state } = setUp({
    [shelfPath]: { bookshelf: [{ ...entry, rating: "loved", review: "Wet." }] },
  });
  // The shelf is still empty here, so the book opens without a rating until the load below brings
  // one.
  act(() => state().setActiveBook({ pdpId: 7, title: "The Salt Road", products: [] } as Partial<Pdp> as Pdp));
  await act(() => state().getReadingChallenge());
  const opened = { rating: "loved", review: "Wet.", pdpTitle: "The Salt Road" };
  expect(state().activeBook).toMatchObject(opened);
  // The second load says "liked", yet the open book keeps "loved": the shelf fills in an open book
  // once, and later loads leave it alone.
  club.answer({ [shelfPath]: { bookshelf: [{ ...entry, rating: "liked" }] } });
  await act(() => state().getReadingChallenge());
  expect(state().activeBook).toMatchObject(opened);
});

test("the preselected rating and the rating's location are cleared with that rating", () => {
  const { state } = setUp();
  act(() => {
    state().setParams({ rating: "liked" });
    state().setRateLocation("tbr");
    state().setRateStep("rate");
  });
  expect(state()).toMatchObject({ params: { rating: "liked" }, rateLocation: "tbr" });
  // Leaving the "rate" step drops the preselected rating, while the location stays until the whole
  // flow ends.
  act(() => state().setRateStep("myRating"));
  expect(state()).toMatchObject({ params: { rating: null }, rateLocation: "tbr" });
  act(() => state().setRateStep(undefined));
  expect(state().rateLocation).toBeUndefined();
});

test("the next member starts without the former one's shelf, late responses included", async () => {
  const { club, state, as } = setUp();
  await act(() => state().getReadingChallenge());
  const late = later();
  club.answer({ [shelfPath]: () => late.promise });
  // Not awaited, because the request has to be open still when the member changes.
  act(() => void state().getReadingChallenge());
  as(undefined);
  expect(state().bookshelf).toEqual([]);
  as({ id: 2 });
  // The first member's response arrives with the second one signed in. It must not fill the shelf,
  // and loading must not stay on because of it.
  await act(async () => late.resolve({ bookshelf: [entry] }));
  expect(state()).toMatchObject({ bookshelf: [], isLoading: false });
});
