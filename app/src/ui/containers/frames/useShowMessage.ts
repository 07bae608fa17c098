import { type RefObject, useCallback } from "react";
import type { ScrollView, View } from "react-native";
import { MARGIN, placeOf } from "./placeOf";

/**
 * Scrolls to a message that appears out of view, for `ShowMessageContext`: the button that was refused may stand a
 * whole window below it.
 */
export const useShowMessage = (page: RefObject<ScrollView | null>) =>
  useCallback(
    async (message: View) => {
      const scroller = page.current;
      if (!scroller) return;
      const frame = await placeOf(scroller.getNativeScrollRef() as View | null);
      const content = await placeOf(scroller.getInnerViewRef());
      const { top, bottom } = await placeOf(message);
      if (top >= frame.top + MARGIN && bottom <= frame.bottom - MARGIN) return;
      const y = top - content.top - MARGIN;
      // Near the top it is seen together with the page's heading.
      scroller.scrollTo({ y: y < MARGIN ? 0 : y, animated: true });
    },
    [page],
  );
