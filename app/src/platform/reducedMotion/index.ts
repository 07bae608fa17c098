import { useSyncExternalStore } from "react";
import { AccessibilityInfo } from "react-native";
import { createShared } from "@/platform/createShared";

const isReduced = createShared(false);
AccessibilityInfo.addEventListener("reduceMotionChanged", isReduced.set);
AccessibilityInfo.isReduceMotionEnabled().then(isReduced.set, () => {});

/** Whether this member wants things to appear in their place: nothing slides, falls or rocks. Fades may stay. */
export const useReducedMotion = () => useSyncExternalStore(isReduced.subscribe, isReduced.get);
