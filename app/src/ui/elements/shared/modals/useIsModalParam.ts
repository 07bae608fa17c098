import { NavigationContext, NavigationRouteContext } from "@react-navigation/native";
import { use, useEffect } from "react";

/** Tells the hosting screen whether a frame lies over it, in its route parameter `isModal`. */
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

  return { clearIsModal: () => screen?.setParams({ isModal: false } as never) };
};
