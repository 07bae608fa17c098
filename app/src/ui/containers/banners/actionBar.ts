import { useIsFocused } from "@react-navigation/native";
import { useEffect, useSyncExternalStore } from "react";
import { usePlayer } from "@/providers/PlayerContextProvider";

const heights = new Map<object, number>();
const listeners = new Set<() => void>();

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};
const tell = () => {
  for (const listener of listeners) listener();
};

/** How high the bar of actions at the foot of the screen in front is; 0 where there is none. */
export const useActionBarHeight = () =>
  useSyncExternalStore(subscribe, () => Math.max(0, ...heights.values()));

/** What a page leaves free at its end, so that its last button can be scrolled out from under the small player. */
export const usePlayerHeight = () => (usePlayer().currentPlaylist ? 64 : 0);

/** Keeps the small player off a bar of actions while its screen is in front. */
export const useClearActionBar = (height: number) => {
  const isInFront = useIsFocused();
  useEffect(() => {
    if (!isInFront || !height) return;
    const bar = {};
    heights.set(bar, height);
    tell();
    return () => {
      heights.delete(bar);
      tell();
    };
  }, [isInFront, height]);
};
