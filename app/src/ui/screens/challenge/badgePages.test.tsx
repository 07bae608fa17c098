/*
 * Tests the badge pages and the pages of unread books, mostly with the same case run against the
 * 2024 and the 2025 component. One badge and one shelf of three books feed the tests: the badge
 * says which books counted and which are eligible, the shelf says what the member has and how it
 * was rated. draw puts both into the context and names the badge in the route parameters, from
 * which the page has to find it.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import type { ComponentType } from "react";
import {
  ReadingChallenge2024Context,
  type ReadingChallenge2024ContextValue,
} from "@/providers/ReadingChallenge2024Provider";
import { logEvent } from "@/services/analytics/analyticsService";
import { renderInApp } from "@/testing/renderInApp";
import type { Account, BookshelfReview, PolicyType, ReadingChallengeStats } from "@/types";
import { BadgeDetails } from "./BadgeDetails";
import { BadgeDetails2025 } from "./BadgeDetails2025";
import { BooksNotRead, BooksNotRead2025 } from "./BooksNotRead";

jest.mock("@/platform/remoteSvg", () => ({ RemoteSvg: "RemoteSvg" }));
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Halfway by default: 2 of 5, with one book and one audiobook counted. The eligible list mixes a
 * counted entry, an id given as a string and an entry without the flag; more overrides single
 * fields.
 */
const badge = (challengeName: string, more: ReadingChallengeStats = {}) => ({
  readingChallengeStats: {
    current: 2,
    goal: 5,
    completed: false,
    isSubsidiary: true,
    bookType: "both" as const,
    pdpList: [
      { pdpId: 1, title: "Salt", bookType: "book", images: [] },
      { pdpId: 2, title: "Pepper", bookType: "audiobook", images: [] },
    ],
    rcEligibleList: [
      { pdpId: 1, countedTowardProgress: true },
      { pdpId: "3", countedTowardProgress: false },
      { pdpId: 4 },
    ],
    designMetaData: {
      challengeName,
      colorBg: "#D5E4F0",
      progressText: { empty: "Join in.", inProgress: "Go on.", completed: "Well done." },
    },
    ...more,
  },
});

const stats = badge("Hot Taker");
/**
 * The order 4, 1, 3 differs from that of the eligible list, so a test can tell which of the two a
 * page follows.
 */
const bookshelf: BookshelfReview[] = [
  { pdpId: 4, pdpTitle: "Thyme" },
  { pdpId: 1, pdpTitle: "Salt", rating: "loved" },
  { pdpId: 3, pdpTitle: "Mint", rating: "didn't read", bookType: "book" },
];
/**
 * Kept outside draw so that a test can check what the page passed to the rating sheet.
 */
const flow = { setActiveBook: jest.fn(), setRateStep: jest.fn() };

/**
 * The badge sits in tier 1 for 2024 but in tier 2 for 2025, where tier 1 has no badges field. A
 * page must search beyond the first tier and cope with such a gap. Passing undefined for an
 * argument selects its default.
 */
const draw = (
  Page: ComponentType,
  badges = { hot: stats },
  account: Partial<Account> = {},
  value: Partial<ReadingChallenge2024ContextValue> = { bookshelf },
  badgeName = "Hot Taker",
) =>
  renderInApp(
    <ReadingChallenge2024Context.Provider
      value={
        {
          ...flow,
          readingChallenge: { 2024: { 1: { badges } }, 2025: { 1: {}, 2: { badges } } },
          justAchievedBadges: [],
          showCongratsModalTier: 0,
          ...value,
        } as unknown as ReadingChallenge2024ContextValue
      }
    >
      <Page />
    </ReadingChallenge2024Context.Provider>,
    { account, params: { badgeName } },
  );

const prospect = { policy: { type: "User" as PolicyType } };

// The type of the book picks the route: the audiobook Pepper opens audioPdp and the book Salt
// opens pdp.
test.each([
  ["2024", BadgeDetails],
  ["2025", BadgeDetails2025],
])("the page of a badge of %s leads to the books that counted", (year, Page) => {
  const { went } = draw(Page);
  screen.getByText("Go on.");
  screen.getByText("Audio or Hardcover books");
  screen.getByText(`Your ${year} Hot Taker reads`);
  screen.getByText("2/5");
  fireEvent.press(screen.getByRole("link", { name: "Pepper" }));
  fireEvent.press(screen.getByRole("link", { name: "Salt" }));
  expect(went()).toEqual([
    ["audioPdp", { itemId: 2, pageTitle: "Pepper" }],
    ["pdp", { itemId: 1, pageTitle: "Salt" }],
  ]);
});

// The badge stands at 2 of 5, yet a prospect reads the text for an empty one, "Join in.", and sees
// none of the counted books.
test.each([
  ["2024", BadgeDetails, /^Only Readvane subscribers/],
  ["2025", BadgeDetails2025, /^Only Readvane members/],
])("a prospect sees a badge of %s locked, and no books", (_, Page, notice) => {
  draw(Page, undefined, prospect);
  screen.getByText("Join in.");
  screen.getByText(notice);
  // The mock turns the picture into a host element of that name. This lookup throws unless there
  // is exactly one.
  screen.UNSAFE_getByType("RemoteSvg" as never);
  expect(screen.queryByRole("link", { name: "Salt" })).toBeNull();
  expect(screen.queryByText(/^Books to rate/)).toBeNull();
});

// Salt has counted already and drops out. Thyme has no flag and Mint is flagged false, so both
// remain; Mint matches although its eligible id is the string "3". Being marked "didn't read" does
// not exclude it.
test("the books that can still count wait to be rated, in the order of the shelf", () => {
  draw(BadgeDetails2025);
  screen.getByText("Books to rate and review (2)");
  expect(
    screen.getAllByRole("button", { name: /^Rate / }).map((card) => card.props.accessibilityLabel),
  ).toEqual(["Rate Thyme", "Rate Mint"]);
});

// Each row changes one thing about the default badge or account. The last column says whether the
// tag with the book type is shown, which is missing for the Canadian account.
test.each<[string, ReadingChallengeStats, Partial<Account>, string, boolean]>([
  ["complete", { completed: true }, {}, "Well done.", true],
  ["with every book counted", { rcEligibleList: [] }, {}, "Books to rate and review (0)", true],
  ["in Canada", {}, { countryCode: "CA" }, "Go on.", false],
  ["without counted books", { pdpList: [] }, {}, "You haven’t rated any books yet.", true],
])("a badge of 2025 %s", (_, more, account, text, hasTag) => {
  draw(BadgeDetails2025, { hot: badge("Hot Taker", more) }, account);
  screen.getByText(text);
  expect(screen.queryByText("Audio or Hardcover books") !== null).toBe(hasTag);
  // The list of books to rate must be absent exactly when the badge is complete. The comparison
  // with true turns a missing field into false.
  expect(screen.queryByText(/^Books to rate/) === null).toBe(more.completed === true);
});

// The shelf still holds its three books, but without a badge there is no eligible list to match,
// so none is offered. The 2025 page capitalizes the words of the name from the route, while the
// 2024 page prints it as it came.
test("the page of a badge that the record doesn't know has no books", () => {
  const { unmount } = draw(BadgeDetails2025, undefined, {}, undefined, "hottest taker");
  screen.getByText("Your 2025 Hottest Taker reads");
  screen.getByText("Books to rate (0)");
  screen.getByText("Watch this space. Books you can rate will appear here.");
  unmount();
  draw(BadgeDetails, undefined, {}, undefined, "hottest taker");
  screen.getByText("Your 2024 hottest taker reads");
  expect(screen.queryAllByRole("link")).toEqual([]);
});

// Mint is the shelf's third entry, marked "didn't read". A press hands over that entry with its
// old rating and sets the step to "rate", while the log gets three of its fields.
test.each([
  ["2024", BooksNotRead],
  ["2025", BooksNotRead2025],
])("a book that was not read can be rated after all, %s", (_, Page) => {
  const { unmount } = draw(Page);
  fireEvent.press(screen.getByRole("button", { name: "Mint" }));
  expect(logEvent).toHaveBeenCalledWith("Clicked_RC_BooksNotRead_Jacket", {
    pdpId: 3,
    pdpTitle: "Mint",
    bookType: "book",
  });
  expect(flow.setActiveBook).toHaveBeenCalledWith(bookshelf[2]);
  expect(flow.setRateStep).toHaveBeenCalledWith("rate");
  unmount();
  // With an empty shelf there is nothing to press but the way back to the challenge.
  const { went } = draw(Page, undefined, {}, { bookshelf: [] });
  fireEvent.press(screen.getByText("Back to challenge"));
  expect(went()).toEqual([["challenge"]]);
});
