import type { Animated } from "react-native";

/** The width of a card's slot, and how far the row moves from one to the next. */
export const ITEM_SIZE = 236;

/** Interpolates by scroll position. `values` apply when the previous card, this one or the next is in the middle. */
export const aroundCard = (scrollX: Animated.Value, index: number, values: [number, number, number]) =>
  scrollX.interpolate({
    inputRange: [index - 1, index, index + 1].map((position) => position * ITEM_SIZE),
    outputRange: values,
    extrapolate: "clamp",
  });
