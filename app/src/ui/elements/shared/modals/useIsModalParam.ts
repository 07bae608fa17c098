import { NavigationContext, NavigationRouteContext } from "@react-navigation/native";
import { use, useEffect, useEffectEvent, useRef } from "react";
import type { NativeSyntheticEvent } from "react-native";
import { logger } from "@/services/logger";

type Params = { isModal?: boolean } | undefined;

/**
 * Tells the hosting screen whether a frame lies over it, in its route parameter `isModal`. The answer is for the
 * system's Back, which ends that and leaves the frame to its owner.
 */
export const useIsModalParam = (visible: boolean) => {
  const screen = use(NavigationContext);
  const key = use(NavigationRouteContext)?.key;

  const tell = useEffectEvent((isModal: boolean) => {
    const host = screen?.getState()?.routes.find((route) => route.key === key);
    if (host && (host.params as Params)?.isModal !== isModal) screen?.setParams({ isModal } as never);
  });
  useEffect(() => {
    tell(visible);
    return visible ? () => tell(false) : undefined;
  }, [visible]);

  return (event?: NativeSyntheticEvent<unknown>) => {
    screen?.setParams({ isModal: false } as never);
    logger.info(`TCL: onRequestClose-> args ${JSON.stringify(event?.nativeEvent ?? null)}`);
  };
};

/** For effects that follow a page's parameters: whether they have changed by a frame's note alone, and nobody came. */
export const useIsFramesNote = (params: object | undefined) => {
  const { isModal } = (params ?? {}) as NonNullable<Params>;
  const last = useRef(isModal);
  return () => {
    const isNote = isModal !== undefined && isModal !== last.current;
    last.current = isModal;
    return isNote;
  };
};
