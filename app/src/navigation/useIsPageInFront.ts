import { NavigationContext } from "@react-navigation/native";
import { use, useSyncExternalStore } from "react";

/** Whether the caller's page is in front. Always true for components outside of the screens. */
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
