/*
 * Runs the rated books page inside the real challenge provider, with a fake answer for the
 * bookshelf request. The tests press what a member would press, then check the titles on the page,
 * the logged events, or the provider's state as caught by Watcher. The authors' line is tested on
 * its own, as a plain function.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import {
  ReadingChallenge2024Provider,
  useReadingChallenge2024,
} from "@/providers/ReadingChallenge2024Provider";
import { logEvent } from "@/services/analytics/analyticsService";
import { fakeClub } from "@/testing/fakeClub";
import { renderInApp } from "@/testing/renderInApp";
import type { BookshelfReview, PolicyType } from "@/types";
import { RatedBooks } from "./RatedBooks";
import { truncateAuthors } from "./truncateAuthors";

// In the third case the split at " and " leaves two more names, which become the dots. In the last
// one the array turns into text with a comma and no " and ", so both names stay.
test.each([
  [undefined, ""],
  ["Ada Fell", "by Ada Fell"],
  ["Ada Fell and Bo Reed and Cy Oak", "by Ada Fell and..."],
  [["Ada Fell", "Bo Reed"], "by Ada Fell,Bo Reed"],
])("the authors %j read %s", (authors, line) => {
  expect(truncateAuthors(authors)).toBe(line);
});

/**
 * A book with this date belongs to the first tab, one without it to the second.
 */
const shipDate = "2025-05-01";
/**
 * Sage has no rating, so neither tab lists it. Mint is the only book without a ship date.
 */
const bookshelf: BookshelfReview[] = [
  { pdpId: 1, pdpTitle: "Salt", rating: "loved", review: "So wet, so good.", shipDate },
  { pdpId: 2, pdpTitle: "Pepper", rating: "liked", shipDate },
  { pdpId: 3, pdpTitle: "Thyme", rating: "didn't read", shipDate },
  { pdpId: 4, pdpTitle: "Sage", shipDate },
  { pdpId: 5, pdpTitle: "Mint", rating: "disliked" },
];

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Watcher writes the provider's value here on each of its renders, so a test can read the state
 * that a press has led to.
 */
let challenge: ReturnType<typeof useReadingChallenge2024>;
const Watcher = () => {
  challenge = useReadingChallenge2024();
  return null;
};

/**
 * The empty async act lets the fake request settle and its state updates render, so a test starts
 * with the shelf loaded.
 */
const show = async (type: PolicyType = "Member", params = {}) => {
  fakeClub({ "GET reading_challenge/bookshelf_rc": { bookshelf, readingChallenge: { 2025: {} } } });
  const page = (
    <ReadingChallenge2024Provider>
      <Watcher />
      <RatedBooks />
    </ReadingChallenge2024Provider>
  );
  const app = renderInApp(page, { account: { policy: { type } }, route: "myRating", params });
  await act(async () => {});
  return app;
};
/**
 * The titles in page order. The pattern is anchored at both ends, which keeps out longer texts
 * that merely contain one of these words.
 */
const titles = () =>
  screen.queryAllByText(/^(Salt|Pepper|Thyme|Sage|Mint)$/).map((title) => title.children.join(""));

// "All" counts 2 of the four shipped books, since Thyme was not read and Sage is unrated. On the
// second tab the filter is still "loved", and Mint is disliked, hence the 0.
test("each tab has its own books and counts; the chosen filter stays", async () => {
  await show();
  expect(titles()).toEqual(["Salt", "Pepper"]);
  fireEvent.press(screen.getByRole("button", { name: "All (2)" }));
  fireEvent.press(screen.getByText("Loved (1)"));
  fireEvent.press(screen.getByText("View results"));
  expect(logEvent).toHaveBeenLastCalledWith("Clicked_RC_RatedBooksPage_FilterBy_loved");
  expect(titles()).toEqual(["Salt"]);
  fireEvent.press(screen.getByText("Added by you"));
  expect(logEvent).toHaveBeenLastCalledWith("clicked_the_added_by_you_tab");
  screen.getByRole("button", { name: "Loved (0)" });
  screen.getByText("Ouch.");
});

// The modal is opened a second time to show that the dropped choice is not kept there either:
// "All" is checked again.
test("a choice that is not confirmed changes nothing", async () => {
  await show();
  fireEvent.press(screen.getByRole("button", { name: "All (2)" }));
  fireEvent.press(screen.getByText("Liked (1)"));
  fireEvent.press(screen.getByRole("button", { name: "Close" }));
  expect(titles()).toEqual(["Salt", "Pepper"]);
  fireEvent.press(screen.getByRole("button", { name: "All (2)" }));
  screen.getByRole("radio", { name: "All (2)", checked: true });
});

// Pepper is the only listed book without a review, so the text matches one button; getByText would
// throw on two.
test("a book opens the member's rating; one without a review asks for it", async () => {
  await show();
  screen.getByText("So wet, so good.");
  fireEvent.press(screen.getByText("Add your thoughts"));
  expect(challenge).toMatchObject({ rateStep: "rate", activeBook: { pdpId: 2 } });
  fireEvent.press(screen.getByRole("button", { name: "Grid" }));
  fireEvent.press(screen.getByRole("button", { name: "Salt, loved" }));
  expect(challenge).toMatchObject({ rateStep: "myRating", activeBook: { pdpId: 1 } });
});

// A policy of the type "User" starts on the second tab, where only Mint belongs.
test("somebody who was never a member first sees the books they have added", async () => {
  await show("User");
  expect(titles()).toEqual(["Mint"]);
});
