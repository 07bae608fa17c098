import { NavigationContext, NavigationRouteContext } from "@react-navigation/native";
import { use, useEffect, useEffectEvent, useRef } from "react";
import type { NativeSyntheticEvent } from "react-native";
import { logger } from "@/services/logger";

type Params = { isModal?: boolean } | undefined;

/**
 * Sets the hosting screen's route parameter `isModal` while a modal lies over it. Returns the handler for the system's
 * Back, which resets the parameter and leaves closing the modal to its owner.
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

/**
 * For effects that run when a page's parameters change: tells whether only `isModal` has changed, which means that
 * nobody has navigated to the page.
 */
export const useIsFramesNote = (params: object | undefined) => {
  const { isModal } = (params ?? {}) as NonNullable<Params>;
  const last = useRef(isModal);
  return () => {
    const isNote = isModal !== undefined && isModal !== last.current;
    last.current = isModal;
    return isNote;
  };
};
