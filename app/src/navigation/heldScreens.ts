import { useState, useSyncExternalStore } from "react";
import type { RootScreen } from "@/navigation/routes";

const holds = new Set<object>();
const listeners = new Set<() => void>();

const tell = () => {
  for (const listener of [...listeners]) listener();
};

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/**
 * A purchase changes who the member is before it has ended, and the screen on which they pay may not belong to
 * their new standing. This keeps the root stack's screens as they are until the answer is called.
 */
export const holdScreens = () => {
  const hold = {};
  holds.add(hold);
  tell();
  return () => {
    if (holds.delete(hold)) tell();
  };
};

export const areScreensHeld = () => holds.size > 0;

export const useAreScreensHeld = () => useSyncExternalStore(subscribe, areScreensHeld);

export const useHeldScreens = (names: RootScreen[]) => {
  const isHeld = useAreScreensHeld();
  const [shown, setShown] = useState(names);
  if (!isHeld && shown !== names) setShown(names);
  return isHeld ? shown : names;
};
