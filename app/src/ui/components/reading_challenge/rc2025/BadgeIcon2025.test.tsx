/*
 * Checks the 2025 badge icon with the real drawings: how its fill follows progress and measured
 * height, whether each drawing has the size in its table, and when mask colour and name are drawn.
 * Fake timers drive the animation, and `show` renders one icon with handles to lay it out and
 * change its props.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import type { ComponentProps } from "react";
import Svg, { Path } from "react-native-svg";
import { drawings } from "../artwork/rc2025/drawings";
import { BadgeIcon2025 } from "./BadgeIcon2025";
import { BadgeNames, badgeSizes, completeBadgeSizes, smallBadgeSizes } from "./badgeTables";

/**
 * Jest lifts `jest.mock` above the imports and lets its factory refer to outer variables only if
 * their names start with `mock`. It is read when `useArtwork` is called, by which time it has been
 * set.
 */
const mockDrawings = drawings;
jest.mock("../artwork/useArtwork", () => ({ useArtwork: () => mockDrawings }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

type Props = ComponentProps<typeof BadgeIcon2025>;

const wait = (time: number) => act(() => jest.advanceTimersByTime(time));
const canvas = () => screen.UNSAFE_getByType(Svg).props;
/**
 * The top edge of the fill, measured downwards: the full height means empty and 0 means full.
 */
const level = () => Number(screen.getByTestId("fill").props.y);
const paints = () => screen.UNSAFE_getAllByType(Path).map(({ props }) => props.fill);

/**
 * `change` merges its props over those first given to `show`, not over those of the previous
 * change. A prop from an earlier change is gone unless it is repeated.
 */
const show = (props: Props) => {
  const icon = (more?: Props) => (
    <BadgeIcon2025 challengeName="Book Boss" totalNeededForCompletion={10} {...props} {...more} />
  );
  const { rerender } = render(icon());
  const frame = screen.root;
  // The test renderer does no layout of its own, so the height has to be sent as an event. The 20
  // ms let the icon react to it.
  const layOut = (height: number) => {
    fireEvent(frame, "layout", { nativeEvent: { layout: { height } } });
    wait(20);
  };
  return { frame, layOut, change: (more: Props) => rerender(icon(more)) };
};

test("a badge fills with the member's progress, and stays hidden until its height is measured", () => {
  const { frame, layOut, change } = show({ currentProgress: 3 });
  expect(frame).toHaveStyle({ opacity: 0 });
  layOut(106);
  expect(frame).not.toHaveStyle({ opacity: 0 });
  // 3 of 10 leaves seven tenths empty: 106 × 0.7 = 74.2.
  expect(level()).toBeCloseTo(74.2);

  // New progress is animated. After 1 second the level is still between the old 74.2 and the new
  // 53; after 2.1 seconds it has arrived.
  change({ currentProgress: 5 });
  wait(1000);
  expect(level()).toBeGreaterThan(53);
  expect(level()).toBeLessThan(74);
  wait(1100);
  expect(level()).toBeCloseTo(53);

  // A new goal alone doesn't move the fill. 5 of 20 belongs at 106 × 0.75 = 79.5, but the level
  // stays at 53 until the next layout event.
  change({ currentProgress: 5, totalNeededForCompletion: 20 });
  wait(2100);
  expect(level()).toBeCloseTo(53);
  layOut(106);
  expect(level()).toBeCloseTo(79.5);
});

// A goal of 0 and progress that isn't a number both leave the badge empty, while a numeric string
// counts as its number: "5" of 10 gives 53.
test.each([
  [0, 10, 106],
  [4, 0, 106],
  ["x", 10, 106],
  ["5", 10, 53],
  [10, 10, 0],
])("%s of %s leave the fill at %d", (currentProgress, totalNeededForCompletion, expected) => {
  show({ currentProgress, totalNeededForCompletion }).layOut(106);
  expect(level()).toBeCloseTo(expected);
});

// Each drawing is rendered in three forms and compared with the table for that form. The small
// form is checked for a completed badge.
test.each(Object.values(BadgeNames))("every rendering of %s has the size in its table", (name) => {
  const forms = [
    [{}, badgeSizes],
    [{ isComplete: true }, completeBadgeSizes],
    [{ isForRateModal: true, isComplete: true }, smallBadgeSizes],
  ] as const;
  for (const [form, sizes] of forms) {
    const Drawing = drawings.get(name)!;
    const { unmount } = render(<Drawing {...form} />);
    const { width, height, viewBox } = canvas();
    // The view box must start at 0 0 and have the same size as the canvas, so that the drawing is
    // neither scaled nor cut off.
    expect([{ width, height }, viewBox]).toEqual([sizes[name], `0 0 ${width} ${height}`]);
    unmount();
  }
});

test("only a small badge uses `maskColor`, and only a badge in progress can hide its name", () => {
  const maskColor = "#112233";
  const { change } = show({ isForRateModal: true, isComplete: true, maskColor });
  expect(paints()).toContain(maskColor);
  change({ isForRateModal: false, isComplete: false, maskColor });
  expect(paints()).not.toContain(maskColor);
  // The name is a single path, so hiding it must take away exactly one. The mask colour given to
  // `show` is still set here, but a large badge doesn't paint with it.
  const withName = paints().length;
  change({ isForRateModal: false, isComplete: false, showCopy: false });
  expect(paints()).toHaveLength(withName - 1);
  change({ isForRateModal: false, isComplete: true, showCopy: true });
  // A completed badge must have the same number of paths whether `showCopy` is true or false.
  const complete = paints().length;
  change({ isForRateModal: false, isComplete: true, showCopy: false });
  expect(paints()).toHaveLength(complete);
});
