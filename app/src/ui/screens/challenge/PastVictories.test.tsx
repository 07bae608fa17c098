/*
 * Renders the page of past challenges with a made-up record, reward list, prize messages and
 * feature switches, and checks which years it lists, which of them is open and where a claim
 * leads. The draw helper turns short arguments into the context, account and app state around the
 * page, and years reads the accordion headings back from the screen. Timers are faked before a
 * test renders and restored after it.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import {
  ReadingChallenge2024Context,
  type ReadingChallenge2024ContextValue,
} from "@/providers/ReadingChallenge2024Provider";
import { logEvent } from "@/services/analytics/analyticsService";
import { renderInApp } from "@/testing/renderInApp";
import { switchedOn } from "@/testing/switchedOn";
import type { FeatureName, ReadingChallenge } from "@/types";
import { PastVictories } from "./PastVictories";

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Completion follows from the count: with the goal at 5, current 5 gives completed true and
 * current 1 gives false.
 */
const badge = (challengeName: string, current: number, isSubsidiary = false) => ({
  readingChallengeStats: {
    current,
    goal: 5,
    completed: current >= 5,
    isSubsidiary,
    designMetaData: { challengeName, type: "books" },
  },
});

/**
 * Two tiers with one knob: boss 5 completes Book Boss, while the subsidiary Hot Taker and the
 * second tier's Last stay at 1 of 5.
 */
const year = (boss: number) => ({
  1: { badges: { a: badge("Hot Taker", 1, true), b: badge("Book Boss", boss) } },
  2: { badges: { c: badge("Last", 1) } },
});

/**
 * Keyed by year, then by tier. A claim for 2024 tier 1 therefore has to open item 2228.
 */
const rcRewards = {
  2023: { 1: [{ pdpId: 7 }] },
  2024: { 1: [{ pdpId: 2228 }], 2: [{ pdpId: 2229 }] },
  2025: { 2: [{ pdpId: 2231 }] },
};

/**
 * A prize such as "2024 Tier 1" becomes the active account message "Reading Challenge 2024 Tier
 * 1". Leaving features out switches three redemptions on, while an empty list switches none on.
 */
const draw = (
  readingChallenge: ReadingChallenge,
  prizes: string[] = [],
  features: FeatureName[] = [
    "Tier 1 RC Redemption 2024",
    "Tier 2 RC Redemption 2024",
    "Tier 1 RC Redemption 2023",
  ],
) =>
  renderInApp(
    <ReadingChallenge2024Context.Provider
      value={{ readingChallenge, rcRewards } as unknown as ReadingChallenge2024ContextValue}
    >
      <PastVictories />
    </ReadingChallenge2024Context.Provider>,
    {
      account: {
        messages: prizes.map((prize) => ({
          message: `Reading Challenge ${prize}`,
          messageList: [{ active: true }],
        })),
      },
      state: { ui: { appFeatures: features.map((name) => switchedOn(name)) } },
    },
  );

/**
 * Gives pairs such as [2024, true]: parseInt takes the leading digits of "2024 accomplishments",
 * and the open state comes from whichever of the two props carries it.
 */
const years = () =>
  screen
    .getAllByRole("button", { name: /accomplishments$/ })
    .map(({ props }) => [
      Number.parseInt(props.accessibilityLabel, 10),
      props["aria-expanded"] ?? props.accessibilityState?.expanded,
    ]);

/**
 * JavaScript lists integer keys in ascending order however they are written, so newest first on
 * the screen has to come from the page's own sort.
 */
const record = { 2022: year(5), 2025: year(0), 2023: year(5), 2024: year(5) };

// 2025 is the latest year and is left out, which makes 2024 last year. 2023 has a prize too, but
// it lies two years back and stays closed.
test("last year opens by itself when a prize waits in it, and leads to the prize", () => {
  const { went } = draw(record, ["2024 Tier 1", "2023 Tier 1"]);
  screen.getByText("Us? Competitive?");
  expect(years()).toEqual([
    [2024, true],
    [2023, false],
    [2022, false],
  ]);
  screen.getByText("You beat the reading challenge.");
  expect(screen.queryByText("You’re a Challenge Crusher.")).toBeNull();
  fireEvent.press(screen.getByText("Claim prize"));
  expect(logEvent).toHaveBeenCalledWith("Clicked_RC_PastVictories_Claim_Prize_tier_1", undefined);
  expect(went()).toEqual([["swagRewardPdp", { itemId: 2228, promoCode: "RC2024A" }]]);
  fireEvent.press(screen.getByRole("button", { name: "2024 accomplishments" }));
  expect(logEvent).toHaveBeenCalledWith("Clicked_RC_2024_Accordion_collapse");
});

// Each row takes away one condition: the first has the message but no redemption feature, the
// second has the default features, which undefined selects, but no message.
test.each<[string, ReadingChallenge, string[], FeatureName[] | undefined]>([
  ["its prizes are not given out yet", record, ["2024 Tier 1"], []],
  ["no prize waits", record, [], undefined],
])("last year stays closed while %s", (_, challenge, prizes, features) => {
  draw(challenge, prizes, features);
  expect(years()[0]).toEqual([2024, false]);
  // Hidden elements are searched too, so a claim button that is merely folded away would fail the
  // test.
  expect(screen.queryByText("Claim prize", { includeHiddenElements: true })).toBeNull();
});

// The message for the second prize is there in all three rows. With 1 of 5 books Book Boss is
// unfinished, and both the prize text and the second tier's badge stay away. Hot Taker is at 1 of
// 5 in the other rows too, so a subsidiary badge does not hold them back.
test.each([
  [2024, 5, "You’re a Challenge Crusher.", true],
  [2024, 1, "You’re a Challenge Crusher.", false],
  [2025, 5, "You’re a Page Pulverizer.", true],
])("the second prize of %d with %d books in the first tier", (past, books, text, isShown) => {
  const feature = `Tier 2 RC Redemption ${past}` as const;
  draw({ [past]: year(books), [past + 1]: year(0) }, [`${past} Tier 2`], [feature]);
  expect(screen.queryByText(text) !== null).toBe(isShown);
  expect(screen.queryByRole("link", { name: /^Last/ }) !== null).toBe(isShown);
});

// A single year is itself the latest and gets filtered out, and an empty record has no years, so
// the heading stands without an accordion.
test.each([
  ["in the first year", { 2024: year(5) }],
  ["without a challenge", {}],
])("a member %s has nothing to look back at", (_, challenge) => {
  draw(challenge);
  screen.getByText("Past Victories");
  expect(screen.queryByRole("button")).toBeNull();
});
