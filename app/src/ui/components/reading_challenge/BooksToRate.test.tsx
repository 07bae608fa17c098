/*
 * Tests the strip of unrated books and the single card in it. `draw` renders the strip with a
 * given shelf, challenge year, country and membership, so that a case names only what differs from
 * a US member in 2025. The last test renders a card alone and checks what a press logs and writes
 * to the context.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import {
  ReadingChallenge2024Context,
  type ReadingChallenge2024ContextValue,
} from "@/providers/ReadingChallenge2024Provider";
import { logEvent } from "@/services/analytics/analyticsService";
import { renderInApp } from "@/testing/renderInApp";
import type { BookshelfReview } from "@/types";
import { BookRatingCard } from "./BookRatingCard";
import { BooksToRate } from "./BooksToRate";

/**
 * Shared by all tests here. The strip gets them too, because its cards take these setters from the
 * context.
 */
const flow = { setParams: jest.fn(), setRateStep: jest.fn(), setActiveBook: jest.fn() };

const draw = (bookshelf: BookshelfReview[], { year = 2025, countryCode = "US", canJoin = false } = {}) =>
  renderInApp(
    <ReadingChallenge2024Context.Provider
      value={
        {
          ...flow,
          bookshelf,
          readingChallenge: { [year]: {} },
        } as unknown as ReadingChallenge2024ContextValue
      }
    >
      <BooksToRate canJoin={canJoin} />
    </ReadingChallenge2024Context.Provider>,
    { account: { countryCode } },
  );

/**
 * "didn't read" counts as a rating, so this book must never show up among those to rate.
 */
const rated: BookshelfReview = { pdpId: 9, pdpTitle: "Rated", rating: "didn't read" };
const orAudiobook =
  "The books you can rate will go here. Ship your next box or purchase an audiobook to rate.";
const nextBox = "The books you can rate will go here. Ship your next box to rate.";

// "Added" has no ship date and "Undated" has one that can't be parsed. Both land behind the dated
// books and keep the order they were given in. No book here has `rcEligible`, hence the heading
// about past books.
test("the newest unrated books come first, those without a date last", () => {
  draw([
    { pdpId: 1, pdpTitle: "Added" },
    { pdpId: 2, pdpTitle: "Old", shipDate: "2024-03-01T00:00:00.000Z" },
    rated,
    { pdpId: 3, pdpTitle: "Undated", shipDate: "soon" },
    { pdpId: 4, pdpTitle: "New", shipDate: "2025-05-01T00:00:00.000Z", bookType: "audiobook" },
  ]);
  screen.getByText("Rate past books");
  expect(
    screen.getAllByRole("button", { name: /^Rate / }).map((card) => card.props.accessibilityLabel),
  ).toEqual(["Rate New", "Rate Old", "Rate Added", "Rate Undated"]);
});

// The first two rows reach the empty text in different ways, through an empty shelf and a fully
// rated one. The other two each change one condition, year or country, and lose the mention of
// audiobooks.
test.each([
  ["nothing on the shelf", [], {}, orAudiobook],
  ["all rated", [rated], {}, orAudiobook],
  ["a challenge of 2024", [], { year: 2024 }, nextBox],
  ["a Canadian member", [], { countryCode: "CA" }, nextBox],
])("%s", (_, shelf, around, text) => {
  draw(shelf, around);
  screen.getByText("Rate books to earn badges");
  screen.getByText(text);
  expect(screen.queryAllByRole("button")).toEqual([]);
});

test("a book that counts for the challenge promises badges, but prospects see no books to rate", () => {
  // One eligible book out of two is enough for the heading about badges.
  const shelf = [{ pdpId: 1 }, { pdpId: 2, rcEligible: [71] }];
  draw(shelf).unmount();
  draw(shelf);
  screen.getByText("Rate books to earn badges");
  screen.unmount();
  // Same shelf as above, so the missing heading is down to `canJoin` alone.
  draw(shelf, { canJoin: true });
  expect(screen.queryByText("Rate books to earn badges")).toBeNull();
});

// The name picks the button: "Like" is an icon, "Rate Salt" the jacket. The second row also sets a
// badge, which adds the suffix to the event.
test.each([
  ["Like", undefined, "Clicked_RC_BookRating_liked", "liked"],
  ["Rate Salt", "Hot Taker", "Clicked_RC_BookRating_Jacket_InBadge", undefined],
])("a press on %s opens the rating with what was chosen", (name, badge, event, rating) => {
  const item: BookshelfReview = { pdpId: 7, pdpTitle: "Salt", bookType: "book" };
  renderInApp(
    <ReadingChallenge2024Context.Provider value={flow as unknown as ReadingChallenge2024ContextValue}>
      <BookRatingCard item={item} index={0} containerBadgeName={badge} />
    </ReadingChallenge2024Context.Provider>,
  );
  fireEvent.press(screen.getByRole("button", { name }));
  expect(logEvent).toHaveBeenCalledWith(event, { pdpId: 7, pdpTitle: "Salt", bookType: "book", badge });
  // The matcher treats an undefined property like a missing one, so the jacket row would also pass
  // if the `rating` key were left out.
  expect(flow.setParams).toHaveBeenCalledWith({ rating });
  expect(flow.setRateStep).toHaveBeenCalledWith("rate");
  expect(flow.setActiveBook).toHaveBeenCalledWith(item);
});
