/*
 * Tests what an empty shelf says and where its link leads, by challenge year, filter, tab and
 * membership. `show` renders the component inside two hand-made contexts, with mocks for changing
 * the filter and the scroll position, and returns what `renderInApp` gives, such as the `went`
 * list of navigations.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import {
  ReadingChallenge2024Context,
  type ReadingChallenge2024ContextValue,
} from "@/providers/ReadingChallenge2024Provider";
import { UIContext } from "@/providers/UIProvider";
import { renderInApp } from "@/testing/renderInApp";
import type { PolicyType, RatedBooksFilter } from "@/types";
import { EmptyBookshelf } from "./EmptyBookshelf";

const setFilter = jest.fn();
const setScrollToPosition = jest.fn();

const show = (
  year: number | undefined,
  filter: RatedBooksFilter,
  currentTab = 0,
  type: PolicyType = "Member",
) => {
  // Adds 2023 beside the given year, so the component has to pick the right one of two challenges.
  // Without a year there is no challenge at all.
  const challenge = { readingChallenge: year ? { 2023: {}, [year]: {} } : {}, filter, setFilter };
  return renderInApp(
    <UIContext value={{ scrollToPosition: 0, setScrollToPosition }}>
      <ReadingChallenge2024Context value={challenge as unknown as ReadingChallenge2024ContextValue}>
        <EmptyBookshelf currentTab={currentTab} />
      </ReadingChallenge2024Context>
    </UIContext>,
    { account: { policy: { type } } },
  );
};

// Columns are year, filter, tab, header and the text below it. The tab changes the wording too:
// tab 0 says that no books were loved, tab 1 that none were added.
test.each<[number | undefined, RatedBooksFilter, number, string, string]>([
  [2025, "loved", 0, "Ouch.", "You haven’t loved any books yet."],
  [2025, "disliked", 1, "Nothing to see here. :)", "You haven’t added any books you disliked yet."],
  [2024, "loved", 0, "Just heartbreaking!", "You haven’t loved any books yet."],
  [undefined, "disliked", 0, "Phew!", "You haven’t disliked any books yet. They must not exist!"],
  [
    2025,
    "didn't read",
    0,
    "Underrated, it seems.",
    "You haven’t rated any books yet. Once you do, they will appear here.",
  ],
])("%s, %s, tab %d", (year, filter, tab, header, dek) => {
  show(year, filter, tab);
  screen.getByText(header);
  screen.getByText(dek);
});

test("the link shows all rated books in earlier challenges, and leads to the top of the challenge since 2025", () => {
  const earlier = show(2024, "liked");
  fireEvent.press(screen.getByText("See all rated books"));
  expect(setFilter).toHaveBeenCalledWith("all");
  expect(earlier.went()).toEqual([]);
  // The first render has to go before the next one, so that `screen` sees a single shelf.
  earlier.unmount();

  const { went } = show(2025, "liked");
  fireEvent.press(screen.getByText("Back to challenge"));
  expect(setScrollToPosition).toHaveBeenCalledWith(1);
  expect(went()).toEqual([["challenge"]]);
  // Still the one call from the 2024 half: the link of 2025 leaves the filter as it is.
  expect(setFilter).toHaveBeenCalledTimes(1);
});

// The policy type "User" stands for somebody who never joined. Even the challenge of 2025, which
// gives members a link, shows only a sentence here.
test("somebody who was never a member gets no link", () => {
  show(2025, "loved", 1, "User");
  screen.getByText("Books you add and rate as a member will appear here.");
  expect(screen.queryByRole("link")).toBeNull();
});
