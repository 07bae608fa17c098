import { NavigationContext } from "@react-navigation/native";
import { useContext, useEffect, useEffectEvent, useRef } from "react";
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useRouteParams } from "@/navigation/useRouteParams";
import { useReducedMotion } from "@/platform/reducedMotion";
import { useUIContext } from "@/providers/UIProvider";
import { places } from "./useAwardScroll";

/** The page follows the scroll requests and leaves its own place there, to be found again. */
export const useAwardPage = () => {
  const page = useRef<ScrollView>(null);
  const screen = useContext(NavigationContext);
  const isStill = useReducedMotion();
  const { setParams } = useAppNavigation();
  const { scrollItUp } = useRouteParams("yrvn");
  const { scrollToPosition, setScrollToPosition } = useUIContext();

  const scrollPage = (y: number) => page.current?.scrollTo({ x: 0, y, animated: !isStill });

  const follow = useEffectEvent(() => {
    // 0 is no request, and one for another page in front is none for this one.
    if (scrollToPosition !== 0 && screen?.isFocused() !== false) scrollPage(scrollToPosition);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each request is followed once
  useEffect(() => follow(), [scrollToPosition]);

  const begin = useEffectEvent(() => {
    setScrollToPosition(places.top);
    scrollPage(places.top);
    setParams({ scrollItUp: "false" });
  });
  useEffect(() => {
    if (scrollItUp === "true") begin();
  }, [scrollItUp]);

  const onMomentumScrollEnd = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    setScrollToPosition(nativeEvent.contentOffset.y);
  return { scrollPage, scrollView: { ref: page, onMomentumScrollEnd } };
};
