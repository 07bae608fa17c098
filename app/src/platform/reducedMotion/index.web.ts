/*
 * Follows the browser's setting for reduced motion, and renders again when it changes.
 */
import { useSyncExternalStore } from "react";

const setting = window.matchMedia("(prefers-reduced-motion: reduce)");

/**
 * Defined outside the hook, since a new function at each render would make React subscribe again.
 */
const subscribe = (listener: () => void) => {
  setting.addEventListener("change", listener);
  return () => setting.removeEventListener("change", listener);
};

export const useReducedMotion = () => useSyncExternalStore(subscribe, () => setting.matches);
