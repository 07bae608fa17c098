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
 * Keeps the root stack's screens as they are until the returned function is called. A purchase changes the member's
 * standing before it has ended, and the new standing may not include the screen on which they pay.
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
