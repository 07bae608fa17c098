import { useSyncExternalStore } from "react";
import { AccessibilityInfo } from "react-native";

let isReduced = false;
const listeners = new Set<() => void>();

const keep = (value: boolean) => {
  isReduced = value;
  for (const listener of listeners) listener();
};
AccessibilityInfo.addEventListener("reduceMotionChanged", keep);
AccessibilityInfo.isReduceMotionEnabled().then(keep, () => {});

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** Whether this member wants things to appear in their place: nothing slides, falls or rocks. Fades may stay. */
export const useReducedMotion = () => useSyncExternalStore(subscribe, () => isReduced);
