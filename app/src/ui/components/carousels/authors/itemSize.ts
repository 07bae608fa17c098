import type { Animated } from "react-native";

/** The width of a card's slot, and how far the row moves from one to the next. */
export const ITEM_SIZE = 236;

/** A value before, at and after the point where this card stands in the middle. */
export const aroundCard = (scrollX: Animated.Value, index: number, values: [number, number, number]) =>
  scrollX.interpolate({
    inputRange: [index - 1, index, index + 1].map((position) => position * ITEM_SIZE),
    outputRange: values,
    extrapolate: "clamp",
  });
