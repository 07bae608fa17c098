import { useEffect, useState } from "react";
import { Animated } from "react-native";
import { useReducedMotion } from "@/platform/reducedMotion";
import { boxesTo } from "@/services/account/tiers";

/** Milliseconds per segment. */
const ANIMATION_SPEED = 200;
/** The rest after the first badge has lit, before the bar goes on. */
const BADGE_PAUSE = 700;
const BADGE_ANIMATION_DURATION = 300;
export const FRIEND_SEGMENTS = boxesTo.Friend;
export const BFF_SEGMENTS = boxesTo.BFF;

const to = (value: Animated.Value, toValue: number, duration: number) =>
  Animated.timing(value, { toValue, duration, easing: (time) => time, useNativeDriver: false });

const toFriend = FRIEND_SEGMENTS * ANIMATION_SPEED + BADGE_ANIMATION_DURATION;
/** How long the bar takes until the badge of a tier has lit. */
export const timeToBadge: Record<string, number | undefined> = {
  Friend: toFriend,
  BFF: toFriend + BADGE_PAUSE + (BFF_SEGMENTS - FRIEND_SEGMENTS) * ANIMATION_SPEED + BADGE_ANIMATION_DURATION,
};

/** How far the bar has come, in segments, and how bright each badge is. They follow the boxes. */
export const useBarFill = (boxesShipped: number, animationDelay: number) => {
  const [{ progress, friend, bff }] = useState(() => ({
    progress: new Animated.Value(0),
    friend: new Animated.Value(0),
    bff: new Animated.Value(0),
  }));

  const isStill = useReducedMotion();

  useEffect(() => {
    if (boxesShipped === 0) {
      for (const value of [progress, friend, bff]) value.setValue(0);
      return;
    }
    const end = Math.min(boxesShipped, BFF_SEGMENTS);
    if (isStill) {
      progress.setValue(end);
      friend.setValue(end >= FRIEND_SEGMENTS ? 1 : 0);
      bff.setValue(end === BFF_SEGMENTS ? 1 : 0);
      return;
    }
    const first = Math.min(end, FRIEND_SEGMENTS);
    const steps = [to(progress, first, first * ANIMATION_SPEED)];
    if (end >= FRIEND_SEGMENTS) steps.push(to(friend, 1, BADGE_ANIMATION_DURATION));
    if (end > FRIEND_SEGMENTS) {
      steps.push(Animated.delay(BADGE_PAUSE), to(progress, end, (end - FRIEND_SEGMENTS) * ANIMATION_SPEED));
    }
    if (end === BFF_SEGMENTS) steps.push(to(bff, 1, BADGE_ANIMATION_DURATION));
    const filling = Animated.sequence(steps);
    const timer = setTimeout(() => filling.start(), animationDelay);
    return () => {
      clearTimeout(timer);
      filling.stop();
    };
  }, [boxesShipped, animationDelay, isStill, progress, friend, bff]);

  return { progress, friend, bff };
};
