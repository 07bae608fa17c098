import { useIsFocused } from "@react-navigation/native";
import { useEffect, useSyncExternalStore } from "react";
import { createShared } from "@/platform/createShared";

/** How far things reach up from the foot of the screen in front; those of other screens don't count. */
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

/** Keeps the small player off the tab bar, while its screens are in front. */
export const useClearTabBar = (height: number) => useHeld(tabBars, height);

/** How high the bar of actions or the tray at the foot of the screen in front is; 0 where there is none. */
export const useActionBarHeight = () => useSyncExternalStore(actionBars.subscribe, actionBars.highest);

/** Keeps the small player off a bar of actions, or a tray, while its screen is in front. */
export const useClearActionBar = (height: number) => useHeld(actionBars, height);

/** How far the banner over the screen in front reaches up; 0 where there is none. */
export const useBannerTop = () => useSyncExternalStore(banners.subscribe, banners.highest);

/** Lets the end of a page be scrolled out from under its banner. */
export const useClearBanner = (height: number) => useHeld(banners, height);
