import { useIsFocused } from "@react-navigation/native";
import { useEffect, useEffectEvent, useRef } from "react";
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useRouteParams } from "@/navigation/useRouteParams";
import { useReducedMotion } from "@/platform/reducedMotion";
import { useUIContext } from "@/providers/UIProvider";
import { useFollow } from "@/services/useFollow";
import { places } from "./useAwardScroll";

/** While focused, scrolls the page to each new `scrollToPosition`, and stores the page's own position there too. */
export const useAwardPage = () => {
  const page = useRef<ScrollView>(null);
  const lastRequest = useRef(0);
  const isInFront = useIsFocused();
  const isStill = useReducedMotion();
  const { setParams } = useAppNavigation();
  const { scrollItUp } = useRouteParams("yrvn");
  const { scrollToPosition, setScrollToPosition } = useUIContext();

  const request = (position: number) => {
    lastRequest.current = position;
    setScrollToPosition(position);
  };
  const move = (y: number) => page.current?.scrollTo({ x: 0, y, animated: !isStill });
  const scrollTo = (position: number) => {
    request(position);
    move(position);
  };

  // Scrolls once for each request.
  useFollow([scrollToPosition], () => {
    // 0 means no request. The page is already at `lastRequest`.
    const isRequest = scrollToPosition !== 0 && scrollToPosition !== lastRequest.current;
    if (isInFront && isRequest) move(scrollToPosition);
  });

  // Runs when the page loses the focus. Otherwise the next page would scroll to this page's position.
  const withdraw = useEffectEvent(() => {
    if (scrollToPosition === lastRequest.current) setScrollToPosition(0);
  });
  useEffect(() => {
    if (isInFront) return () => withdraw();
  }, [isInFront]);

  const beginAtTop = useEffectEvent(() => {
    scrollTo(places.top);
    setParams({ scrollItUp: "false" });
  });
  useEffect(() => {
    if (scrollItUp === "true") beginAtTop();
  }, [scrollItUp]);

  const onMomentumScrollEnd = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // If the member leaves while the page still scrolls, the next page must not scroll to its final position.
    if (isInFront) request(nativeEvent.contentOffset.y);
  };
  return { scrollTo, scrollView: { ref: page, onMomentumScrollEnd } };
};
