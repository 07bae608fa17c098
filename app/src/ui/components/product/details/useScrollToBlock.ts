import { useRef } from "react";
import type { View } from "react-native";

/** The height of the floating header, with some space below it. */
const headerRoom = 92;

export type ScrollToPosition = (position?: number) => void;

/**
 * Scrolls a block to just below the header. The block must be a direct child of the page's content. Its position is
 * measured only then, since browsers send no layout event for a block that was pushed down by others.
 */
export const useScrollToBlock = (scrollToPosition?: ScrollToPosition) => {
  const block = useRef<View>(null);
  const scrollToBlock = () =>
    block.current?.measure((_x, y) => scrollToPosition?.(Math.max(0, y - headerRoom)));
  return { block, scrollToBlock: scrollToPosition && scrollToBlock };
};
