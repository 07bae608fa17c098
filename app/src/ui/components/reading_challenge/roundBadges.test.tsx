/*
 * Tests the ring badges of 2024 and of the earlier years by moving a fake clock and reading the
 * rendered vector props. The ring's progress comes from its stroke offset, the colours from the
 * path fills, and a celebration from the scale of the burst. Since everything hangs on elapsed
 * time, the waits are part of each case, and the order of waits and changes matters.
 */
import { act, render, screen } from "@testing-library/react-native";
import { StyleSheet } from "react-native";
import { Path } from "react-native-svg";
import {
  ReadingChallenge2024Context,
  type ReadingChallenge2024ContextValue,
} from "@/providers/ReadingChallenge2024Provider";
import type { RateStep, ReadingChallengeStats } from "@/types";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { drawings as pastDrawings } from "./artwork/pastYears/drawings";
import { drawings } from "./artwork/rc2024/drawings";
import { PastChallengeBadgeIcon } from "./pastYears/PastChallengeBadgeIcon";
import { BadgeIcon } from "./rc2024/BadgeIcon";

// Values that the native driver animates can't be read in JavaScript.
jest.mock("@/platform/nativeDriver", () => ({ nativeDriver: false }));

/**
 * Jest lifts the mock below above the imports and lets its factory refer to outer variables only
 * if their names begin with `mock`. The map is read when a badge renders, by which time it is
 * filled.
 */
const mockFamilies = { rc2024: drawings, pastYears: pastDrawings };
jest.mock("./artwork/useArtwork", () => ({
  useArtwork: (name: keyof typeof mockFamilies) => mockFamilies[name],
}));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * `act` applies the state updates that finished animations trigger before the next expectation
 * runs.
 */
const wait = (time: number) => act(() => jest.advanceTimersByTime(time));
/**
 * The length of the whole ring: an offset of minus this value uncovers all of it.
 */
const whole = 54 * Math.PI;

/** The share of the ring that is uncovered; a complete badge has no stroke left. */
const uncovered = () => {
  // For two of five the offset is -21.6π, and 21.6 / 54 gives 0.4.
  const stroke = screen.queryByTestId("progress");
  return stroke ? -Number(stroke.props.strokeDashoffset) / whole : "complete";
};
const fills = () => screen.UNSAFE_getAllByType(Path).map(({ props }) => props.fill);
const lit = (color: string) => fills().filter((fill) => fill === color).length;
const burst = () => StyleSheet.flatten(screen.getByTestId("burst").props.style);
/**
 * Moves the clock on by 500 ms itself, to a moment when a running burst is clearly enlarged.
 * Calling it therefore affects any timing that follows.
 */
const isCelebrating = () => {
  wait(500);
  return burst().transform[0].scale > 1.1;
};

type Changes = ReadingChallengeStats & { rateStep?: RateStep };

/**
 * Draws a badge with a goal of 5 and returns a function that rerenders it with other numbers. The
 * component stays mounted, so it can compare the new count with the old one. `rateStep` goes to
 * the context and the rest to the badge.
 */
const show2024 = (first: Changes, props: { isHeader?: boolean } = {}) => {
  const icon = ({ rateStep, ...stats }: Changes) => (
    <ReadingChallenge2024Context.Provider value={{ rateStep } as ReadingChallenge2024ContextValue}>
      <BadgeIcon
        readingChallengeStats={{ goal: 5, designMetaData: { challengeName: "Debut Darling" }, ...stats }}
        {...props}
      />
    </ReadingChallenge2024Context.Provider>
  );
  // The stats are spread last, so an explicit `goal: undefined` removes the default goal of 5.
  const { rerender } = render(icon(first));
  return (next: Changes) => rerender(icon(next));
};

// The edge cases: a goal of 0 gives an empty ring instead of a division by zero, and 8 of 5 is
// held at a full one. Only `completed` removes the stroke, not the count.
test.each([
  ["no count", { current: 0 }, 0],
  ["no record", { goal: undefined }, 0],
  ["no goal", { current: 0, goal: 0 }, 0],
  ["two of five", { current: 2 }, 0.4],
  ["more than the goal, not yet completed", { current: 8 }, 1],
  ["all, and completed", { current: 5, completed: true }, "complete"],
])("the ring of a badge with %s", (_, stats, share) => {
  show2024(stats);
  // Long enough for the ring's animation to end.
  wait(700);
  if (typeof share === "number") expect(uncovered()).toBeCloseTo(share);
  else expect(uncovered()).toBe(share);
});

test("a complete badge shows it after the ring's animation, without a celebration, and stays complete", () => {
  const change = show2024({ current: 5, completed: true });
  expect(uncovered()).toBeCloseTo(0);
  wait(700);
  expect(uncovered()).toBe("complete");
  expect(isCelebrating()).toBe(false);
  // A count that falls again doesn't bring the ring back.
  change({ current: 4, completed: false });
  wait(700);
  expect(uncovered()).toBe("complete");
});

test("the count colours the segments, although the emblem stays grey", () => {
  // The stats never say `completed`, so at 5 of 5 all segments are lit while the emblem keeps its
  // locked colour.
  const change = show2024({ current: 3 });
  expect(lit(ColorPalette.rcHardcoverPrimary)).toBe(3);
  change({ current: 5 });
  wait(700);
  expect(lit(ColorPalette.rcHardcoverPrimary)).toBe(5);
  expect(fills()).toContain(ColorPalette.rcChallengeCrusherBgLocked);
});

// Each badge starts at 4 of 5. It celebrates when the count lands exactly on the goal and
// `completed` arrives in the same change: 6 is no celebration, nor is a `completed` that follows
// later. An open rating sheet holds the celebration back until it closes.
test.each([
  ["reaches the goal", [{ current: 5, completed: true }], true],
  ["jumps past the goal", [{ current: 6, completed: true }], false],
  ["reaches the goal, not yet `completed`", [{ current: 5 }, { current: 5, completed: true }], false],
  [
    "reaches it in the rating sheet, which then closes",
    [
      { current: 5, completed: true, rateStep: "rate" },
      { current: 5, completed: true },
    ],
    true,
  ],
  ["reaches it in the open rating sheet", [{ current: 5, completed: true, rateStep: "rate" }], false],
] as [string, Changes[], boolean][])("a badge whose count %s", (_, changes, celebrates) => {
  const change = show2024({ current: 4 });
  for (const next of changes) {
    wait(700);
    change(next);
  }
  // With the 500 ms inside `isCelebrating`, the burst is measured 1150 ms after the last change.
  wait(650);
  expect(isCelebrating()).toBe(celebrates);
});

test("a rating sheet that stays open for five seconds prevents the celebration", () => {
  const change = show2024({ current: 4 });
  change({ current: 5, completed: true, rateStep: "rate" });
  // Just past the five seconds. In the table above the sheet closes after 700 ms, and the
  // celebration still comes.
  wait(5100);
  change({ current: 5, completed: true });
  expect(isCelebrating()).toBe(false);
});

test("in a header the ring isn't animated, and there is no celebration", () => {
  const change = show2024({ current: 4 }, { isHeader: true });
  // A few milliseconds are enough here because the ring jumps to its place, 4 of 5 being 0.8.
  wait(20);
  expect(uncovered()).toBeCloseTo(0.8);
  change({ current: 5, completed: true });
  wait(20);
  expect(uncovered()).toBe("complete");
  expect(isCelebrating()).toBe(false);
});

/**
 * The goal is 4, so a count of 2 means half a ring. A `designMetaData` among the stats replaces
 * the default one whole, including the name.
 */
const showPast = (challengeName: string, stats: ReadingChallengeStats, year?: number | string) =>
  render(
    <PastChallengeBadgeIcon
      readingChallengeStats={{ goal: 4, designMetaData: { challengeName, colorBg: "#D5E4F0" }, ...stats }}
      year={year}
    />,
  );

// The start of the ring depends on name and year. The year may be a number or a numeric string, a
// missing one behaves like 2021 here, and the spelling counts: "Page pusher" and "Page Pusher"
// wait for different times.
test.each([
  ["Page pusher", 2021, 0],
  ["Page pusher", undefined, 0],
  ["Page pusher", "2022", 1200],
  ["Page Pusher", 2022, 200],
  ["Debut darling", 2023, 600],
  ["Genre genie", 2023, 200],
])("the ring of %s of %s begins after %d ms", (name, year, delay) => {
  showPast(name, { current: 2 }, year);
  wait(delay);
  // Still almost covered when the delay ends, then at its half 680 ms later, which pins the start
  // from both sides.
  expect(uncovered()).toBeLessThan(0.05);
  wait(680);
  expect(uncovered()).toBeCloseTo(0.5);
});

// An empty, unusable or missing colour falls back to one grey. A valid one appears in its rgba
// form: D5, E4 and F0 are 213, 228 and 240.
test.each([
  ["#D5E4F0", "rgba(213, 228, 240, 1)"],
  ["", "rgba(197, 201, 209, 1)"],
  ["none", "rgba(197, 201, 209, 1)"],
  [undefined, "rgba(197, 201, 209, 1)"],
])("a complete badge of the earlier years whose colour is %j", (colorBg, expected) => {
  const designMetaData = { challengeName: "Genre genie", colorBg };
  // The empty name has no effect, since the metadata passed along brings its own.
  showPast("", { current: 4, completed: true, designMetaData });
  wait(800);
  expect(screen.UNSAFE_getAllByProps({ id: "innerCircle" }).map(({ props }) => props.fill)).toContain(
    expected,
  );
});

test("a record without `designMetaData` draws nothing, and only badges before 2022 have a segmented outline", () => {
  showPast("", { designMetaData: undefined }).unmount();
  // Each call unmounts its badge, so the next count starts from an empty screen.
  const ticks = (year?: number) => {
    const { unmount } = showPast("Book boss", { current: 1 }, year);
    const count = screen.UNSAFE_queryAllByProps({ id: "segmentedOutline" }).length;
    unmount();
    return count > 0;
  };
  // A missing year gets no segmented outline, although its ring starts at the same time as that of
  // 2021.
  expect([ticks(2021), ticks(2022), ticks()]).toEqual([true, false, false]);
});
