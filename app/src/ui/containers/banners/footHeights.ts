import { useIsFocused } from "@react-navigation/native";
import { useEffect, useSyncExternalStore } from "react";
import { createShared } from "@/platform/createShared";

/** The heights of bars or banners at the foot of the screen in front, of which the highest counts. */
const createHeights = () => {
  const held = createShared<readonly { height: number }[]>([]);
  return {
    subscribe: held.subscribe,
    highest: () => Math.max(0, ...held.get().map(({ height }) => height)),
    hold: (height: number) => {
      const holder = { height };
      held.set([...held.get(), holder]);
      return () => held.set(held.get().filter((other) => other !== holder));
    },
  };
};

const tabBars = createHeights();
const actionBars = createHeights();
const banners = createHeights();

const useHeld = (heights: ReturnType<typeof createHeights>, height: number) => {
  const isInFront = useIsFocused();
  useEffect(() => (isInFront && height ? heights.hold(height) : undefined), [isInFront, heights, height]);
};

/** How high the tab bar under the page in front is; 0 where there is none. */
export const useTabBarHeight = () => useSyncExternalStore(tabBars.subscribe, tabBars.highest);

/** Reports the tab bar's height while its screens are in front, so that the small player stays above it. */
export const useClearTabBar = (height: number) => useHeld(tabBars, height);

/** How high the bar of actions or the tray at the foot of the screen in front is; 0 where there is none. */
export const useActionBarHeight = () => useSyncExternalStore(actionBars.subscribe, actionBars.highest);

/**
 * Reports the height of a bar of actions or a tray while its screen is in front, so that the small player stays above
 * it.
 */
export const useClearActionBar = (height: number) => useHeld(actionBars, height);

/** How far the banner over the screen in front reaches up; 0 where there is none. */
export const useBannerTop = () => useSyncExternalStore(banners.subscribe, banners.highest);

/** Reports a banner's height, so that the end of the page can be scrolled clear of it. */
export const useClearBanner = (height: number) => useHeld(banners, height);
