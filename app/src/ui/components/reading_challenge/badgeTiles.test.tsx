import { fireEvent, screen } from "@testing-library/react-native";
import { RegionContext } from "@/providers/RegionProvider";
import { logEvent } from "@/services/analytics/analyticsService";
import { renderInApp } from "@/testing/renderInApp";
import type { ReadingChallengeStats } from "@/types";
import { PastChallengeBadge } from "./pastYears/PastChallengeBadge";
import { Badge } from "./rc2024/Badge";
import { BadgeGrid } from "./rc2024/BadgeGrid";
import { Badge2025 } from "./rc2025/Badge2025";
import { BadgeGrid2025 } from "./rc2025/BadgeGrid2025";

// A plain string serves as the component, so the element keeps its props and can be found by that
// name.
jest.mock("@/platform/remoteSvg", () => ({ RemoteSvg: "RemoteSvg" }));

/**
 * `more` is spread last, so a case can also remove a field by passing `undefined` for it.
 */
const stats = (challengeName: string, more?: ReadingChallengeStats): ReadingChallengeStats => ({
  current: 3,
  goal: 5,
  designMetaData: { challengeName, type: "books" },
  ...more,
});
const picture = () => screen.UNSAFE_getByType("RemoteSvg" as never).props;

test.each([
  ["2024", Badge, "Clicked_RC_Badge", "badgeDetails"],
  ["2025", Badge2025, "Clicked_RC_Badge_2025", "badgeDetails2025"],
])("a badge of %s opens its page, or calls `pressAction` instead", (_, Tile, event, page) => {
  const { went, rerender } = renderInApp(<Tile readingChallengeStats={stats("Book Boss")} />);
  fireEvent.press(screen.getByRole("link", { name: "Book Boss, 3 of 5 books" }));
  expect(logEvent).toHaveBeenLastCalledWith(event, { badge: "Book Boss" });
  expect(went()).toEqual([[page, { badgeName: "Book Boss" }]]);

  const pressAction = jest.fn();
  // The second press is logged as well, which makes two events in all, but the list of visited
  // pages stays at one entry.
  rerender(<Tile readingChallengeStats={stats("Book Boss")} pressAction={pressAction} />);
  fireEvent.press(screen.getByLabelText(/^Book Boss/));
  expect(logEvent).toHaveBeenCalledTimes(2);
  expect(pressAction).toHaveBeenCalledTimes(1);
  expect(went()).toHaveLength(1);
});

// The file name is the badge's name in lower case, with a run of spaces and hyphens turned into
// one underscore: "Page - Pusher" gives "page_pusher". Other special characters are encoded, so a
// slash or question mark in a name can't change the path or start a query.
test.each([
  ["Write-up Wizard", "svgs/rc2024/write_up_wizard_locked_final.svg"],
  ["Page - Pusher", "svgs/rc2024/page_pusher_locked_final.svg"],
  ["../a?b", "svgs/rc2024/..%2Fa%3Fb_locked_final.svg"],
])("the locked picture of %s", (name, file) => {
  renderInApp(<Badge readingChallengeStats={stats(name)} isLocked />);
  // The pattern demands exactly one slash before "svgs", so joining the base address and the path
  // must not double it.
  expect(picture()).toMatchObject({
    uri: expect.stringMatching(/[^/]\/svgs/),
    width: "80px",
    height: "80px",
  });
  expect(picture().uri.endsWith(file)).toBe(true);
});

// The 2025 file name drops the curly apostrophe and the space, so "Horse’s Mouth" becomes
// "horsesmouth".
test("a locked badge of 2025 has its own size, and an unknown one is a link without a picture", () => {
  const { rerender } = renderInApp(<Badge2025 readingChallengeStats={stats("Horse’s Mouth")} isLocked />);
  expect(picture()).toMatchObject({ width: "106", height: "125" });
  expect(picture().uri).toMatch(/[^/]\/Reading_Challenge\/horsesmouth_locked\.svg$/);
  rerender(<Badge2025 readingChallengeStats={stats("Hottest Taker")} isLocked />);
  expect(screen.UNSAFE_queryByType("RemoteSvg" as never)).toBeNull();
  screen.getByRole("link", { name: /Hottest Taker/ });
});

// A count of 0 is a real count and must be drawn, so a check for a falsy `current` would break the
// first case. Without a count, goal or name there is no badge.
test.each([
  ["no count yet", { current: 0 }, true],
  ["no count at all", { current: undefined }, false],
  ["no goal", { goal: undefined }, false],
  ["no name", { designMetaData: undefined }, false],
])("a badge of 2025 with %s", (_, more, isDrawn) => {
  renderInApp(<Badge2025 readingChallengeStats={stats("Hot Taker", more)} />);
  expect(screen.queryAllByRole("link")).toHaveLength(isDrawn ? 1 : 0);
});

// One badge fills the row and two share it. Six in the US stand three to a row, with a narrower
// limit for the name, while four in Canada stay at two to a row.
test.each([
  [1, "US", "100%", 122],
  [1, "CA", "100%", 122],
  [2, "US", "50%", 122],
  [4, "CA", "50%", 122],
  [6, "US", "33%", 110],
])("%d badges of 2024 in %s are %s wide each", (count, countryCode, width, nameWidth) => {
  const badges = Array.from({ length: count }, () => ({ readingChallengeStats: stats("Book Boss") }));
  renderInApp(<BadgeGrid badges={badges} isNameSingleLine showAchievementCopy />, {
    account: { countryCode },
  });
  const [name] = screen.getAllByText("Book Boss");
  expect(name).toHaveStyle({ maxWidth: nameWidth });
  expect(screen.getAllByText("3 of 5 books")).toHaveLength(count);
  // The width belongs to an element without a label or text of its own, so the whole rendered tree
  // is searched for it.
  expect(JSON.stringify(screen.toJSON())).toContain(`"width":"${width}"`);
});

// The account says US, but the region's Canada mode decides the layout: three badges get half the
// width each.
test("a member from elsewhere who is in Canada has two badges in a row", () => {
  const badges = [1, 2, 3].map(() => ({ readingChallengeStats: stats("Book Boss") }));
  renderInApp(
    <RegionContext.Provider value={{ canadaMode: true, countryHeader: "CA", regionCountryCode: "CA" }}>
      <BadgeGrid badges={badges} />
    </RegionContext.Provider>,
    { account: { countryCode: "US" } },
  );
  expect(JSON.stringify(screen.toJSON())).toContain('"width":"50%"');
});

// An empty list and a missing one both draw nothing, not even the padding. A badge without a
// record still gets an empty cell, so those after it don't move up.
test("grids without badges draw nothing, and a badge without a record keeps its place", () => {
  const { rerender } = renderInApp(<BadgeGrid2025 badges={[]} paddingTop={10} />);
  expect(screen.toJSON()).toBeNull();
  rerender(<BadgeGrid paddingTop={10} />);
  expect(screen.toJSON()).toBeNull();
  rerender(<BadgeGrid2025 badges={[{}, { readingChallengeStats: stats("All Ears") }]} />);
  expect(screen.toJSON()).toMatchObject({
    children: [{ children: null }, { children: [expect.anything()] }],
  });
});

// Even a badge that has reached its goal, 24 of 24, is only an image to screen readers.
test("a badge of the earlier years shows its count and leads nowhere", () => {
  const { went } = renderInApp(
    <PastChallengeBadge
      readingChallengeStats={stats("Shelf slayer", { current: 24, goal: 24 })}
      year="2022"
    />,
  );
  screen.getByText("24 of 24 books");
  fireEvent.press(screen.getByRole("image", { name: "Shelf slayer, 24 of 24 books" }));
  // Compares three results at once: no page was opened, and there is neither a button nor a link.
  expect([went(), screen.queryByRole("button"), screen.queryByRole("link")]).toEqual([[], null, null]);
  expect(logEvent).not.toHaveBeenCalled();
});
