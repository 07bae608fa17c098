/*
 * Runs the progress bar on fake timers and reads the animated styles from the rendered tree, to
 * check both the timing of the fill and its final state.
 */
import { act, render, screen } from "@testing-library/react-native";
import { StyleSheet } from "react-native";
import type { ReactTestInstance } from "react-test-renderer";
import { RelationshipStatusBar } from "./RelationshipStatusBar";

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Styles may be nested arrays. Flattening gives one object to test, and an unstyled view gives an
 * empty one.
 */
const styleOf = (node: ReactTestInstance) => StyleSheet.flatten(node.props.style) ?? {};

/** Reads the number of filled segments and the opacity of the two coloured badges. */
const drawn = () => {
  // Compares with the host type's name, so that a component and the native view it renders aren't
  // both counted.
  const views = screen.root.findAll(({ type }) => (type as unknown) === "View").map(styleOf);
  // Fills are recognised purely by their style, a full height with a width in percent. Other views
  // styled that way would be counted too.
  const fills = views.filter(({ width, height }) => height === "100%" && typeof width === "string");
  const badges = views.filter(({ opacity }) => opacity !== undefined);
  return {
    filled: fills.reduce((sum, { width }) => sum + Number.parseFloat(width) / 100, 0),
    badges: badges.map(({ opacity }) => Math.round(opacity * 10) / 10),
  };
};

/**
 * Wrapped in act so that updates caused by the timers are applied before the tree is read.
 */
const after = (ms: number) => act(() => jest.advanceTimersByTime(ms));

test("the bar fills to the first badge, pauses, and goes on", () => {
  // Measured from the render, the checks fall at 790, 1790, 2290 and 3490 ms. The first is just
  // inside the default delay of 800 ms.
  render(<RelationshipStatusBar boxesShipped={7} />);
  after(790);
  expect(drawn()).toEqual({ filled: 0, badges: [0, 0] });
  after(1000);
  expect(drawn()).toEqual({ filled: 3, badges: [1, 0] });
  after(500);
  expect(drawn().filled).toBe(3);
  after(1200);
  expect(drawn()).toEqual({ filled: 7, badges: [1, 0] });
});

test.each([
  [0, 0, [0, 0]],
  [2, 2, [0, 0]],
  [3, 3, [1, 0]],
  [15, 12, [1, 1]],
])("%i boxes fill %i segments and light %j", (boxesShipped, filled, badges) => {
  render(<RelationshipStatusBar boxesShipped={boxesShipped} />);
  // Long enough for the delay, both stretches and the pause, so only the end state is compared.
  after(6000);
  expect(drawn()).toEqual({ filled, badges });
});
