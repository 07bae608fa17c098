import { useRef } from "react";
import type { View } from "react-native";

/** The room that the floating header takes, with some air below it. */
const headerRoom = 92;

export type ScrollToPosition = (position?: number) => void;

/**
 * Brings a block, which has to lie directly in the page's content, under the header. Its place is measured when
 * it is needed: browsers do not report a block that was only pushed down.
 */
export const useScrollToBlock = (scrollToPosition?: ScrollToPosition) => {
  const block = useRef<View>(null);
  const scrollToBlock = () =>
    block.current?.measure((_x, y) => scrollToPosition?.(Math.max(0, y - headerRoom)));
  return { block, scrollToBlock: scrollToPosition && scrollToBlock };
};
