import { useEffect, useLayoutEffect, useRef, useState } from "react";
import { Animated, Easing } from "react-native";
import { nativeDriver } from "@/platform/nativeDriver";
import { useReducedMotion } from "@/platform/reducedMotion";
import { useFollow } from "@/services/useFollow";
import type { ReadingChallengeStats } from "@/types";

/** The stars or flames behind a badge: their scale before and after the burst, and how far they move down. */
interface Burst {
  from: number;
  to: number;
  offset: number;
}

export const starBurst: Burst = { from: 0, to: 2.5, offset: -25 };
export const flameBurst: Burst = { from: 1, to: 15, offset: 0 };

interface Options {
  isComplete: boolean;
  burst: Burst;
  /** Badges in a header aren't animated. */
  isHeader: boolean;
  /** The celebration waits while this is truthy. */
  waitsFor?: unknown;
}

const forgetAfter = 5000;

const useMoving = (burst: Burst) =>
  useState(() => ({
    bounce: new Animated.Value(1),
    top: new Animated.Value(0),
    scale: new Animated.Value(burst.from),
    opacity: new Animated.Value(1),
  }))[0];

export type Celebration = ReturnType<typeof useMoving>;

const celebrate = ({ bounce, top, scale, opacity }: Celebration, { to, offset }: Burst) => {
  const swell = { useNativeDriver: nativeDriver };
  const fly = { useNativeDriver: false };
  Animated.parallel([
    Animated.sequence([
      Animated.timing(bounce, { ...swell, toValue: 1.1, duration: 170, easing: Easing.bounce }),
      Animated.timing(bounce, { ...swell, toValue: 1, duration: 120 }),
    ]),
    Animated.timing(top, { ...fly, toValue: offset, delay: 200, duration: 170 }),
    Animated.timing(scale, { ...fly, toValue: to, delay: 200, duration: 600 }),
    Animated.timing(opacity, { ...fly, toValue: 0, delay: 600, duration: 300 }),
  ]).start();
};

/** Whether the count has reached the goal since the badge was mounted. `useCelebration` resets it after a while. */
const useJustCompleted = ({ current, goal, completed }: ReadingChallengeStats) => {
  const [justCompleted, setJustCompleted] = useState(false);
  const previous = useRef<number>(undefined);
  useEffect(() => {
    const hasMoved = previous.current !== undefined && previous.current !== current;
    if (hasMoved && current === goal && completed) setJustCompleted(true);
    previous.current = current;
  }, [current, goal, completed]);
  return [justCompleted, setJustCompleted] as const;
};

/** Bounces a badge that has just been earned, and lets stars or flames burst from behind it. */
export const useCelebration = (stats: ReadingChallengeStats, options: Options) => {
  const { isComplete, burst, isHeader, waitsFor } = options;
  const [justCompleted, setJustCompleted] = useJustCompleted(stats);
  const moving = useMoving(burst);
  const isStill = useReducedMotion();
  const timers = useRef<ReturnType<typeof setTimeout>[]>([]);

  // Every render resets the animated values.
  useLayoutEffect(() => {
    moving.bounce.setValue(1);
    moving.top.setValue(0);
    moving.scale.setValue(burst.from);
    moving.opacity.setValue(1);
  });

  const handleOnCompleteAnimations = () => {
    if (justCompleted && isComplete && !waitsFor && !isHeader && !isStill) celebrate(moving, burst);
    // Earlier timers keep running, so one of them may reset `justCompleted` sooner.
    timers.current.push(setTimeout(() => setJustCompleted(false), forgetAfter));
  };
  // A change of any of these values can start the celebration.
  useFollow([isComplete, justCompleted, waitsFor], handleOnCompleteAnimations);

  useEffect(() => {
    const started = timers.current;
    return () => started.forEach(clearTimeout);
  }, []);

  return { celebration: moving, justCompleted };
};
