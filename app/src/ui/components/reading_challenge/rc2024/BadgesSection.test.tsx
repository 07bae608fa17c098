/*
 * Renders the 2024 section with made-up records and checks what a member sees at each stage of the
 * challenge. A small builder turns book counts into a record, a drawing helper puts it into the
 * region and challenge contexts, and two queries read the badges and the dropdown back from the
 * screen. The cases go from the first tier to a finished challenge, then to loading and to an
 * empty record.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import {
  ReadingChallenge2024Context,
  type ReadingChallenge2024ContextValue,
} from "@/providers/ReadingChallenge2024Provider";
import { RegionContext } from "@/providers/RegionProvider";
import { logEvent } from "@/services/analytics/analyticsService";
import { renderInApp } from "@/testing/renderInApp";
import type { ReadingChallenge } from "@/types";
import { BadgesSection } from "./BadgesSection";

// Replaces the remote picture with a plain host element, so nothing is fetched.
jest.mock("@/platform/remoteSvg", () => ({ RemoteSvg: "RemoteSvg" }));

// The badges are animated.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Gives a pair of name and badge, ready for Object.fromEntries. A badge counts as completed from 5
 * books on, the goal, unless the caller says otherwise.
 */
const badge = (name: string, displayOrder: number, current = 0, completed = current >= 5) => [
  name,
  {
    readingChallengeStats: {
      current,
      goal: 5,
      completed,
      isSubsidiary: name !== "Book Boss",
      designMetaData: { challengeName: name, displayOrder, type: "books" },
    },
  },
];

/**
 * The order matters: it sets both the display order and which count in a record belongs to which
 * badge.
 */
const optional = ["Page Pusher", "Debut Darling", "Genre Genie"];

/** Book Boss, three optional badges and the last one, each with as many books as given. */
const recordOf = (boss: number, others: number[], last: number): ReadingChallenge => ({
  2024: {
    1: {
      subsidiaryCountToQualify: 1,
      badges: Object.fromEntries([
        badge("Book Boss", 0, boss),
        ...optional.map((name, i) => badge(name, i + 1, others[i])),
      ]),
    },
    2: { badges: Object.fromEntries([badge("Challenge Crusher", 0, last)]) },
  },
});

/**
 * The account is Canadian in every drawing while the region varies, so the tests show that the
 * layout's wording follows the region and not the account.
 */
const draw = (readingChallenge: ReadingChallenge, { canadaMode = false, isLoading = false } = {}) =>
  renderInApp(
    <RegionContext.Provider value={{ canadaMode, countryHeader: "US", regionCountryCode: "US" }}>
      <ReadingChallenge2024Context.Provider
        value={{ readingChallenge, isLoading } as ReadingChallenge2024ContextValue}
      >
        <BadgesSection canJoin={false} />
      </ReadingChallenge2024Context.Provider>
    </RegionContext.Provider>,
    { account: { countryCode: "CA" } },
  );

/**
 * A badge's label starts with its name, followed by a comma and more details, so the first part is
 * enough to compare. The order is that of the screen.
 */
const badges = () => screen.queryAllByRole("link").map((link) => link.props.accessibilityLabel.split(",")[0]);
const dropdown = () => screen.queryByRole("button", { name: "Your completed 2024 badges" });
const teaser = "Unlock a bonus badge";

test("the first tier: two completed badges, Book Boss included, reveal the teaser for the bonus badge", () => {
  // Only Book Boss is complete, which gives "1/1" and "0/3" and is not yet enough for the teaser.
  const { unmount } = draw(recordOf(5, [0, 0, 0], 0));
  expect(badges()).toEqual(["Book Boss", ...optional]);
  screen.getByText("And complete 3 of these 6 badges");
  for (const count of ["1/1", "0/3"]) screen.getByText(count);
  expect([screen.queryByText(teaser), dropdown()]).toEqual([null, null]);
  unmount();

  // The club has not confirmed the second one yet.
  const waiting = recordOf(5, [5, 0, 0], 0);
  // Page Pusher has all five books but isn't marked as completed. The count therefore stays at
  // "0/3", while the teaser already appears.
  waiting[2024]![1]!.badges!["Page Pusher"]!.readingChallengeStats.completed = false;
  draw(waiting, { canadaMode: true });
  screen.getByText("And complete 3 of these 4 badges");
  for (const count of ["1/1", "0/3"]) screen.getByText(count);
  screen.getByText(teaser);
});

// Each row has a title, a record, the badges still open and the main badges already earned. In [5,
// 5, 1] the 1 belongs to Genre Genie, which is the one optional badge left.
test.each([
  ["the second tier is open", recordOf(5, [5, 5, 1], 1), ["Challenge Crusher", "Genre Genie"], ["Book Boss"]],
  ["only the bonus is left", recordOf(5, [5, 5, 5], 1), ["Challenge Crusher"], ["Book Boss"]],
  ["the second tier is done", recordOf(5, [5, 5, 1], 5), ["Genre Genie"], ["Book Boss", "Challenge Crusher"]],
  ["everything is done", recordOf(5, [5, 5, 5], 5), [], ["Book Boss", "Challenge Crusher"]],
])("%s: what is left to earn, and a list of what has been earned", (_, record, open, great) => {
  draw(record);
  expect(badges()).toEqual(open);
  // The line about bragging rights should appear exactly when an optional badge is still missing.
  const hasMissing = open.includes("Genre Genie");
  expect(Boolean(screen.queryByText(/^Bonus bragging rights/))).toBe(hasMissing);
  fireEvent.press(dropdown()!);
  // The opened list comes after the open badges: first the main ones, then the completed optional
  // ones, which are two when Genre Genie is missing and otherwise three.
  expect(badges()).toEqual([...open, ...great, ...optional.slice(0, hasMissing ? 2 : 3)]);
  fireEvent.press(dropdown()!);
  expect(badges()).toEqual(open);
  const event = "Clicked_RC_CompletedChallengeDropdown";
  // One event for each press, in this order, and no others.
  expect(jest.mocked(logEvent).mock.calls).toEqual([[`${event}_Expand`], [`${event}_Collapse`]]);
});

test("while loading there is only a spinner, and an empty record shows nothing", () => {
  // The record is a finished one, which would show the dropdown, so its absence is due to loading
  // alone.
  draw(recordOf(5, [5, 5, 5], 5), { isLoading: true });
  screen.getByLabelText("Loading");
  expect(dropdown()).toBeNull();
  screen.unmount();
  // A record without the year 2024 has no tiers, hence neither badges nor any text about them.
  draw({});
  expect([badges(), screen.queryByText(/badge/)]).toEqual([[], null]);
});
