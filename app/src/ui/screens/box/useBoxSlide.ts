import { useState } from "react";
import { Animated, useWindowDimensions } from "react-native";
import { nativeDriver } from "@/platform/nativeDriver";
import { useReducedMotion } from "@/platform/reducedMotion";

const GAP = 90;

/**
 * The preview and the second pane, side by side in a row of which the window shows one. `slide` moves to the second;
 * there is no way back.
 */
export const useBoxSlide = (startsOnSecond: boolean) => {
  const { width } = useWindowDimensions();
  const [offset] = useState(() => new Animated.Value(startsOnSecond ? 1 : 0));
  const [previewOpacity] = useState(() => new Animated.Value(startsOnSecond ? 0 : 1));
  const [isSecondShown, setIsSecondShown] = useState(startsOnSecond);
  const [hasLeftPreview, setHasLeftPreview] = useState(startsOnSecond);

  const isStill = useReducedMotion();

  const slide = () => {
    setIsSecondShown(true);
    const move = (value: Animated.Value, toValue: number) =>
      Animated.timing(value, { toValue, duration: isStill ? 0 : 350, useNativeDriver: nativeDriver });
    Animated.stagger(100, [move(previewOpacity, 0), move(offset, 1)]).start(() => setHasLeftPreview(true));
  };

  // In parts of the window's width, so that a resized browser window still shows one whole pane.
  const translateX = offset.interpolate({ inputRange: [0, 1], outputRange: [0, -(width + GAP)] });
  return {
    width,
    isSecondShown,
    hasLeftPreview,
    slide,
    rowStyle: { width: 2 * width + GAP, gap: GAP, transform: [{ translateX }] },
    previewStyle: { opacity: previewOpacity },
  };
};
