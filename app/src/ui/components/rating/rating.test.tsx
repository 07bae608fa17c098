/*
 * Tests the rating helpers first, then the copy on a single button, then presses in a whole grid.
 * One small shelf, with a book for each kind of rating and one without, serves both the counting
 * test and the grid, which reads it from a hand-made context value.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import type { ComponentProps } from "react";
import {
  ReadingChallenge2024Context,
  type ReadingChallenge2024ContextValue,
} from "@/providers/ReadingChallenge2024Provider";
import { countRatedBooksByFilter, textTransformRating } from "@/services/challenge/ratedBooks";
import type { BookRating, BookshelfReview, RatedBooksFilter } from "@/types";
import { RatingGrid } from "./RatingGrid";
import { RatingSelector } from "./RatingSelector";

/**
 * The last two entries are the ones that "all" must leave out: five books, three counted.
 */
const ratings: (BookRating | undefined)[] = ["loved", "liked", "disliked", "didn't read", undefined];
const bookshelf: BookshelfReview[] = ratings.map((rating, pdpId) => ({ pdpId, rating }));

test.each<[RatedBooksFilter, number]>([
  ["all", 3],
  ["liked", 1],
  ["didn't read", 1],
])("books rated %s", (filter, count) => {
  expect(countRatedBooksByFilter(bookshelf, filter)).toBe(count);
  // A shelf that is undefined counts as 0 for each filter tried.
  expect(countRatedBooksByFilter(undefined, filter)).toBe(0);
});

test("labels of a rating that is absent, and of one not chosen", () => {
  expect(textTransformRating("ratingButton", undefined)).toBe("Didn't Read");
  expect(textTransformRating("review", "loved")).toBe("Loved");
  expect(textTransformRating("ratingButton", "not selected")).toBe("");
});

// The "0" row guards against zero being taken for a missing count. The "Love" row asks for a
// percentage but gives none, so the title stands in.
test.each<[string, Partial<ComponentProps<typeof RatingSelector>>]>([
  ["0", { copyType: "count", count: 0 }],
  ["12%", { copyType: "percentage", percent: 12 }],
  ["Love", { copyType: "percentage" }],
  ["loved!", { overrideButtonCopy: (rating) => `${rating}!` }],
])("a rating button reads %s", (copy, props) => {
  render(<RatingSelector icon="loved" action={jest.fn()} {...props} />);
  screen.getByText(copy);
});

test("the active button reports null, another one its rating, and both clear the chosen rating", () => {
  const action = jest.fn();
  const setParams = jest.fn();
  render(
    <ReadingChallenge2024Context.Provider
      value={{ bookshelf, setParams } as unknown as ReadingChallenge2024ContextValue}
    >
      <RatingGrid action={action} activeButton="liked" copyType="count" />
    </ReadingChallenge2024Context.Provider>,
  );
  // The accessible name joins title and count. `activeButton` is a fixed prop, so "liked" is still
  // active at the second press, and "loved" is reported as a new choice.
  fireEvent.press(screen.getByRole("button", { name: "Like 1", selected: true }));
  fireEvent.press(screen.getByRole("button", { name: "Love 1" }));
  expect(action.mock.calls).toEqual([[null], ["loved"]]);
  expect(setParams.mock.calls).toEqual([[{ rating: null }], [{ rating: null }]]);
});
