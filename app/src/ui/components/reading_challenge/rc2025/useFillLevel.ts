import { useState } from "react";
import { Animated, type LayoutChangeEvent } from "react-native";
import { useReducedMotion } from "@/platform/reducedMotion";
import { useFollow } from "@/services/useFollow";

const levelOf = (progress: number, goal: number, height: number) =>
  progress && goal ? height - (height * progress) / goal : height;

/** The distance from a badge's top to its fill. It animates to a new progress, and jumps when the size changes. */
export const useFillLevel = (progress: number, goal: number) => {
  const [level] = useState(() => new Animated.Value(0));
  const [height, setHeight] = useState(0);
  const isStill = useReducedMotion();

  const move = (to: number, duration: number) =>
    Animated.timing(level, { toValue: to, duration, useNativeDriver: false }).start();

  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    const measured = nativeEvent.layout.height;
    setHeight(measured);
    move(levelOf(progress, goal, measured), 0);
  };

  // A new goal alone doesn't move the fill.
  useFollow([progress], () => {
    if (height) move(levelOf(progress, goal, height), isStill ? 0 : 2000);
  });

  return { level, isPlaced: height > 0, onLayout };
};
