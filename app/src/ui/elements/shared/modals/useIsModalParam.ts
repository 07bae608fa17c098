import { NavigationContext, NavigationRouteContext } from "@react-navigation/native";
import { use, useEffect } from "react";
import type { NativeSyntheticEvent } from "react-native";
import { logger } from "@/services/logger";

/**
 * Tells the hosting screen whether a frame lies over it, in its route parameter `isModal`. The answer is for the
 * system's Back, which ends that and leaves the frame to its owner.
 */
export const useIsModalParam = (visible: boolean) => {
  const screen = use(NavigationContext);
  const key = use(NavigationRouteContext)?.key;

  useEffect(() => {
    screen?.setParams({ isModal: visible } as never);
    if (!visible) return;
    return () => {
      const isHostOpen = screen?.getState()?.routes.some((route) => route.key === key);
      if (isHostOpen) screen?.setParams({ isModal: false } as never);
    };
  }, [screen, key, visible]);

  return (event?: NativeSyntheticEvent<unknown>) => {
    screen?.setParams({ isModal: false } as never);
    logger.info(`TCL: onRequestClose-> args ${JSON.stringify(event?.nativeEvent ?? null)}`);
  };
};
