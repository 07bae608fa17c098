/*
 * Renders each element twice, before and after the system asks for less motion, and compares the
 * longest animation that it starts. The setting is changed through the listener that the app's own
 * module registered on import, so the whole way from the system's event to the element is covered.
 */
import { act, render } from "@testing-library/react-native";
import type { ReactElement } from "react";
import { AccessibilityInfo, Animated } from "react-native";
import { RelationshipStatusBar } from "@/ui/components/loyalty/RelationshipStatusBar";
import { ConfettiBlock } from "@/ui/elements/shared/confetti/ConfettiBlock";
import { SlideModal } from "@/ui/elements/shared/modals/SlideModal";
import { SiteMaintenance } from "@/ui/screens/appMode/SiteMaintenance";

/**
 * Each recorded call is an event name and its listener, which makes a lookup by name.
 */
const listeners = Object.fromEntries(
  jest.mocked(AccessibilityInfo.addEventListener).mock.calls as unknown[][],
);
const wantLessMotion = (isWanted: boolean) => act(() => listeners.reduceMotionChanged(isWanted));

/** The longest duration of all animations, in milliseconds. */
const longestMotion = (element: ReactElement) => {
  const timing = jest.spyOn(Animated, "timing");
  const view = render(element);
  act(() => jest.advanceTimersByTime(2000));
  view.unmount();
  // A timing without a duration runs for React Native's default of 500 ms. The 0 stands for no
  // animation at all, where the maximum would be -Infinity.
  const longest = Math.max(0, ...timing.mock.calls.map(([, { duration = 500 }]) => duration));
  timing.mockRestore();
  return longest;
};

test.each([
  ["confetti", <ConfettiBlock key="" name="standard" />],
  ["a sheet", <SlideModal key="" visible />],
  ["the pictures of the maintenance page", <SiteMaintenance key="" />],
  ["the bar of a Friend", <RelationshipStatusBar key="" boxesShipped={3} />],
])("%s rests for a member who wants less motion", (_what, element) => {
  jest.useFakeTimers();
  // Without this check, an element that never moves would pass too.
  expect(longestMotion(element)).toBeGreaterThan(0);
  wantLessMotion(true);
  expect(longestMotion(element)).toBe(0);
  // The setting is shared by all cases, and the next one must start with motion.
  wantLessMotion(false);
  jest.useRealTimers();
});
