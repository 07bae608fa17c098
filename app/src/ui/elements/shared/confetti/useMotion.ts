import { useEffect, useState } from "react";
import { Animated, type EasingFunction } from "react-native";
import { nativeDriver } from "@/platform/nativeDriver";

type Leg = { to: number; duration: number; easing: EasingFunction };

/**
 * An animated value that runs through its legs while the caller is mounted, in a loop if `isEndless`. Without legs it
 * doesn't move.
 */
export const useMotion = (from: number, legs: Leg[], isEndless = true) => {
  const [value] = useState(() => new Animated.Value(from));
  // biome-ignore lint/correctness/useExhaustiveDependencies: a piece keeps the motion it was made with
  useEffect(() => {
    if (legs.length === 0) return;
    const run = Animated.sequence(
      legs.map(({ to, ...leg }) =>
        Animated.timing(value, { toValue: to, ...leg, useNativeDriver: nativeDriver, isInteraction: false }),
      ),
    );
    const motion = isEndless ? Animated.loop(run) : run;
    motion.start();
    return () => motion.stop();
  }, []);
  return value;
};
