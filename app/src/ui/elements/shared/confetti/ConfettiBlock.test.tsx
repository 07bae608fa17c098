/*
 * Runs the layer on fake timers, with each piece replaced by a mock that counts how many are
 * mounted.
 */
import { act, render, screen } from "@testing-library/react-native";
import { ConfettiBlock } from "./ConfettiBlock";

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names start with `mock`.
 */
const mockMade = jest.fn();
jest.mock("./Confetti", () => ({
  Confetti: (props: object) => {
    const { useState } = jest.requireActual("react");
    // The initialiser runs at mount only, so re-renders don't count.
    useState(() => mockMade(props));
    return null;
  },
}));

const pass = (time: number) => act(() => jest.advanceTimersByTime(time));

beforeEach(() => {
  jest.useFakeTimers();
  mockMade.mockClear();
});
afterEach(() => jest.useRealTimers());

test("confetti is added a few pieces per tick after the delay, up to 80", () => {
  render(<ConfettiBlock name="standard" time={500} density={2.75} />);
  pass(599);
  expect(mockMade).toHaveBeenCalledTimes(0);
  pass(1);
  expect(mockMade).toHaveBeenCalledTimes(3);
  // This makes 26 ticks of 3 pieces; the 27th adds the last 2.
  pass(2599);
  expect(mockMade).toHaveBeenCalledTimes(78);
  pass(1);
  expect(mockMade).toHaveBeenCalledTimes(80);
  pass(5000);
  expect(mockMade).toHaveBeenCalledTimes(80);
});

test("a layer that unmounts during the delay adds no confetti", () => {
  render(<ConfettiBlock name="loyalty" time={500} />);
  screen.unmount();
  expect(jest.getTimerCount()).toBe(0);
});
