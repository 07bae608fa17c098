import { useEffect, useEffectEvent, useState } from "react";
import { Animated } from "react-native";
import { nativeDriver } from "@/platform/nativeDriver";
import { useReducedMotion } from "@/platform/reducedMotion";
import type { ReadingChallengeStats } from "@/types";

/** The length of a round badge's progress stroke. */
export const circumference = 54 * Math.PI;

/** The progress in per cent, 100 at most. */
export const shareOf = ({ current = 0, goal = 0 }: ReadingChallengeStats) =>
  goal > 0 ? Math.min((current * 100) / goal, 100) : 0;

interface Options {
  /** Whether the drawing has loaded. The animation waits for it. */
  hasArrived: boolean;
  delay?: number;
  isAtOnce?: boolean;
}

/** Animates a badge's ring to the member's progress. `isComplete` turns true only afterwards, and stays true. */
export const useRing = (stats: ReadingChallengeStats, { hasArrived, delay = 0, isAtOnce }: Options) => {
  const [graphAnimate] = useState(() => new Animated.Value(0));
  const [isComplete, setIsComplete] = useState(false);
  const isStill = useReducedMotion();

  const sweep = useEffectEvent(() => {
    const { current = 0, goal = 0, completed } = stats;
    const checkForComplete = () => {
      if (current >= goal && completed) setIsComplete(true);
    };
    Animated.timing(graphAnimate, {
      toValue: (-shareOf(stats) * circumference) / 100,
      delay,
      duration: isAtOnce || isStill ? 0 : 600,
      useNativeDriver: nativeDriver,
      // Also called when a newer animation interrupts this one.
    }).start(checkForComplete);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each new count sweeps the ring again
  useEffect(() => {
    if (hasArrived) sweep();
  }, [stats.current, hasArrived]);

  return { graphAnimate, isComplete };
};
