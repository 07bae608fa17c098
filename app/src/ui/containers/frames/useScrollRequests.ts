import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useRef } from "react";
import type { ScrollView } from "react-native";
import { useUIContext } from "@/providers/UIProvider";

/** Carries out scroll requests for a page whose frame doesn't. They are meant only for the page in front. */
export const useScrollRequests = () => {
  const scroller = useRef<ScrollView>(null);
  const { scrollToPosition, setScrollToPosition } = useUIContext();
  useFocusEffect(
    useCallback(() => {
      if (!scrollToPosition) return;
      scroller.current?.scrollTo({ y: 0, animated: false });
      setScrollToPosition(0);
    }, [scrollToPosition, setScrollToPosition]),
  );
  return scroller;
};
