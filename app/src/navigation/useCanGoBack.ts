import { useSyncExternalStore } from "react";
import { navigationRef } from "@/navigation/navigationRef";

const subscribe = (listener: () => void) => navigationRef.addListener("state", listener);

/**
 * Whether Back leads anywhere from this screen, kept up to date. `canGoBack()` called while rendering would go stale.
 */
export const useCanGoBack = (navigation: { canGoBack: () => boolean }) =>
  useSyncExternalStore(subscribe, () => navigation.canGoBack());
