import { useSyncExternalStore } from "react";
import { navigationRef } from "@/navigation/navigationRef";

const subscribe = (listener: () => void) => navigationRef.addListener("state", listener);

/** Follows whether anything lies behind a screen. Asked once while drawing, the answer would grow stale. */
export const useCanGoBack = (navigation: { canGoBack: () => boolean }) =>
  useSyncExternalStore(subscribe, () => navigation.canGoBack());
