import { useIsFocused } from "@react-navigation/native";
import { useEffect, useEffectEvent, useRef } from "react";
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useRouteParams } from "@/navigation/useRouteParams";
import { useReducedMotion } from "@/platform/reducedMotion";
import { useUIContext } from "@/providers/UIProvider";
import { useFollow } from "@/services/useFollow";
import { places } from "./useAwardScroll";

/** While in front, the page scrolls to each new `scrollToPosition`, and reports its own position there too. */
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

  // Each request is followed once.
  useFollow([scrollToPosition], () => {
    // 0 is no request. `lastRequest` is the page's own position: it is there already.
    const isRequest = scrollToPosition !== 0 && scrollToPosition !== lastRequest.current;
    if (isInFront && isRequest) move(scrollToPosition);
  });

  // Otherwise the next page in front would scroll to this page's position.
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
    // A page that is left while it still scrolls comes to rest behind the next one, which must not follow it.
    if (isInFront) request(nativeEvent.contentOffset.y);
  };
  return { scrollTo, scrollView: { ref: page, onMomentumScrollEnd } };
};
