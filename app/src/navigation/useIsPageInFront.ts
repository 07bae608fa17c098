import { NavigationContext } from "@react-navigation/native";
import { use, useSyncExternalStore } from "react";

/** Whether the page that this is drawn in lies in front. What isn't drawn in a page always does. */
export const useIsPageInFront = () => {
  const page = use(NavigationContext);
  const subscribe = (listener: () => void) => {
    const ends = [page?.addListener("focus", listener), page?.addListener("blur", listener)];
    return () => {
      for (const end of ends) end?.();
    };
  };
  return useSyncExternalStore(subscribe, () => page?.isFocused() ?? true);
};
