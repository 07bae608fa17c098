/*
 * Renders the 2025 badges section with a record supplied straight through the challenge context
 * and reads the outcome back from link labels and texts. Records are built from bare counts
 * against a goal of 5, so a 5 stands for an earned badge and a smaller number for an open one. The
 * section's status follows from these counts; no test sets it directly. A test that draws twice
 * unmounts the first tree before the second, or the queries could match leftovers of it.
 */
import { screen } from "@testing-library/react-native";
import {
  ReadingChallenge2024Context,
  type ReadingChallenge2024ContextValue,
} from "@/providers/ReadingChallenge2024Provider";
import { renderInApp } from "@/testing/renderInApp";
import type { ReadingChallenge, ReadingChallengeStats } from "@/types";
import { BadgesSection2025 } from "./BadgesSection2025";

// The string turns the picture into a plain host element, which the locked badges test can then
// find by its type name.
jest.mock("@/platform/remoteSvg", () => ({ RemoteSvg: "RemoteSvg" }));

// The badges are animated.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Derives `completed` from the count, so the two can't contradict each other: 4 is open, 5 is
 * done. The result is a name and record pair for `Object.fromEntries`.
 */
const badge = (challengeName: string, displayOrder: number, current: number, isSubsidiary = true) => {
  const stats: ReadingChallengeStats = {
    current,
    goal: 5,
    completed: current >= 5,
    isSubsidiary,
    designMetaData: { challengeName, displayOrder, type: "books" },
  };
  return [challengeName, { readingChallengeStats: stats }] as const;
};

/** Book Boss, four optional badges and the last one, each with as many books as given. */
const recordOf = (boss: number, optional: number[], last: number): ReadingChallenge => ({
  2025: {
    1: {
      subsidiaryCountToQualify: 3,
      badges: Object.fromEntries([
        badge("Book Boss", 0, boss, false),
        ...["All Ears", "Debut Darling", "Hot Taker", "Long Hauler"].map((name, i) =>
          badge(name, i + 1, optional[i] ?? 0),
        ),
      ]),
    },
    2: { badges: Object.fromEntries([badge("Page Pulverizer", 0, last, false)]) },
  },
});

/**
 * The context value holds just the two fields given here, hence the cast.
 */
const draw = (readingChallenge: ReadingChallenge, countryCode = "US", canJoin = false, isLoading = false) =>
  renderInApp(
    <ReadingChallenge2024Context.Provider
      value={{ readingChallenge, isLoading } as ReadingChallenge2024ContextValue}
    >
      <BadgesSection2025 canJoin={canJoin} />
    </ReadingChallenge2024Context.Provider>,
    { account: { countryCode } },
  );

/**
 * Names in drawing order. A label may carry more after the name, so only the part before the first
 * comma is kept.
 */
const badges = () => screen.queryAllByRole("link").map((link) => link.props.accessibilityLabel.split(",")[0]);
const carousel = "Your completed 2025 badges";
const rights = /^Earn extra bragging rights/;

test("the first tier counts completed badges; two of them reveal the teaser for the last badge", () => {
  // Book Boss is done but no optional badge is, which gives 1/1 and 0/3. One completed badge is
  // too few for the teaser.
  const { unmount } = draw(recordOf(5, [3, 1], 2));
  expect(badges()).toEqual(["Book Boss", "All Ears", "Debut Darling", "Hot Taker", "Long Hauler"]);
  screen.getByText("Earn the book boss badge");
  screen.getByText("1/1");
  screen.getByText("And complete 3 of these 6 badges");
  screen.getByText("0/3");
  expect(screen.queryByText("Last quest, best quest.")).toBeNull();
  expect(screen.queryByText(carousel)).toBeNull();
  unmount();
  // The reverse case: Book Boss stops at 4, so four finished optional badges don't open the second
  // tier. Their counter isn't capped at the total and reads 4/3.
  draw(recordOf(4, [5, 5, 5, 5], 2), "CA");
  screen.getByText("And complete 3 of these 4 badges");
  screen.getByText("4/3");
  screen.getByText("Last quest, best quest.");
});

// Columns: title, record, open badges in order, number of earned badges, and whether the bragging
// rights text shows. In the first row Book Boss and three optional badges make 4 earned, and Long
// Hauler at 2 is left over.
test.each([
  ["the second tier under way", recordOf(5, [5, 5, 5, 2], 1), ["Page Pulverizer", "Long Hauler"], 4, true],
  ["nothing left of the first tier", recordOf(5, [5, 5, 5, 5], 1), ["Page Pulverizer"], 5, false],
  ["the second tier done", recordOf(5, [5, 5, 5, 2], 5), ["Long Hauler"], 5, true],
  ["everything done", recordOf(5, [5, 5, 5, 5], 5), [], 6, false],
])("%s", (_, record, open, earned, hasRights) => {
  draw(record);
  // Open badges are drawn above the carousel, so they come first in the list.
  expect(badges().slice(0, open.length)).toEqual(open);
  expect(badges()).toHaveLength(open.length + earned);
  screen.getByText(carousel);
  expect(screen.queryByText(rights) !== null).toBe(hasRights);
});

test("prospects see locked badges; while loading, a spinner stands above the earned ones", () => {
  const { unmount } = draw(recordOf(0, [], 0), "US", true);
  // One locked picture for Book Boss and one for each of the four optional badges.
  expect(screen.UNSAFE_getAllByType("RemoteSvg" as never)).toHaveLength(5);
  unmount();
  draw(recordOf(5, [5, 5, 5, 5], 1), "US", false, true);
  screen.getByLabelText("Loading");
  // The five earned badges of the first tier stay, while the open Page Pulverizer gives way to the
  // spinner.
  expect(badges()).toHaveLength(5);
  expect(screen.queryByText("Earn the Page Pulverizer badge")).toBeNull();
});

test("a member without a record sees no section", () => {
  draw({});
  expect(screen.queryAllByRole("header")).toEqual([]);
});
