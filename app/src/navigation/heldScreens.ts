import { useState, useSyncExternalStore } from "react";
import type { RootScreen } from "@/navigation/routes";
import { createShared } from "@/platform/createShared";

const holds = createShared<readonly object[]>([]);

/**
 * Keeps the root stack's screens as they are until the returned function is called. A purchase changes the member's
 * standing before it has ended, and the new standing may not include the screen on which they pay.
 */
export const holdScreens = () => {
  const hold = {};
  holds.set([...holds.get(), hold]);
  return () => {
    if (holds.get().includes(hold)) holds.set(holds.get().filter((other) => other !== hold));
  };
};

export const areScreensHeld = () => holds.get().length > 0;

export const useAreScreensHeld = () => useSyncExternalStore(holds.subscribe, areScreensHeld);

export const useHeldScreens = (names: RootScreen[]) => {
  const isHeld = useAreScreensHeld();
  const [shown, setShown] = useState(names);
  if (!isHeld && shown !== names) setShown(names);
  return isHeld ? shown : names;
};
