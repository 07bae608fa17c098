import { useEffect, useEffectEvent, useState } from "react";
import { Animated } from "react-native";
import { nativeDriver } from "@/platform/nativeDriver";
import { useReducedMotion } from "@/platform/reducedMotion";
import type { ReadingChallengeStats } from "@/types";

/** The length of the circle along which every round badge lays its progress stroke. */
export const circumference = 54 * Math.PI;

/** In per cent, 100 at most. */
export const shareOf = ({ current = 0, goal = 0 }: ReadingChallengeStats) =>
  goal > 0 ? Math.min((current * 100) / goal, 100) : 0;

interface Options {
  /** The sweep waits until there is something to see. */
  hasArrived: boolean;
  delay?: number;
  isAtOnce?: boolean;
}

/** Sweeps a badge's ring to the member's share. Only then does a badge that is complete show it, and for good. */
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
      // A newer sweep that cuts this one short counts as its end.
    }).start(checkForComplete);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each new count sweeps the ring again
  useEffect(() => {
    if (hasArrived) sweep();
  }, [stats.current, hasArrived]);

  return { graphAnimate, isComplete };
};
