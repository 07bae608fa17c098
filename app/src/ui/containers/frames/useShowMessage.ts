import { type RefObject, useCallback } from "react";
import type { ScrollView, View } from "react-native";
import { MARGIN, placeOf } from "./placeOf";

/**
 * Scrolls to a message that appears out of view, for `ShowMessageContext`. The button that submits a form may be a
 * whole window below the form's error message.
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
      // A message near the top is shown together with the page's heading.
      scroller.scrollTo({ y: y < MARGIN ? 0 : y, animated: true });
    },
    [page],
  );
