import type { Animated } from "react-native";
import { hexToRgba } from "./hexToRgba";

/** Pairs of a scroll offset and the value that a part of the header has there. */
export type FadePoints = readonly (readonly [offset: number, value: number])[];

const map = <T extends number | string>(
  offset: Animated.Value,
  points: FadePoints,
  output: (value: number) => T,
) =>
  offset.interpolate({
    inputRange: points.map(([at]) => at),
    outputRange: points.map(([, value]) => output(value)) as number[] | string[],
    extrapolate: "clamp",
  });

export const fade = (offset: Animated.Value, points: FadePoints) => map(offset, points, (value) => value);

export const fadeColor = (offset: Animated.Value, color: string, points: FadePoints) =>
  map(offset, points, (alpha) => hexToRgba(color, alpha));

/** A shadow to the lower right that shrinks and fades as its value goes to 0. */
export const fadeShadow = (offset: Animated.Value, color: string, points: FadePoints) =>
  map(offset, points, (share) => `${3 * share}px ${3 * share}px 3px ${hexToRgba(color, share)}`);

/** The hairline under the page headers. */
export const HEADER_RULE = "#E8E8E8";
