/*
 * Shows the synopsis as a titled section that the page can scroll back to, or nothing if it has no
 * text.
 */
import { View } from "react-native";
import type { StyledText } from "@/types";
import { hasText } from "@/ui/elements/text/hasText";
import { DetailPageBlurb, type SectionBorder } from "./DetailPageBlurb";
import { type ScrollToPosition, useScrollToBlock } from "./useScrollToBlock";

type SynopsisProps = { synopsis?: StyledText; border?: SectionBorder; scrollToPosition?: ScrollToPosition };

export const Synopsis = ({ synopsis, border, scrollToPosition }: SynopsisProps) => {
  // Stays above the early return, since hooks must run in the same order on every render.
  const { block, scrollToBlock } = useScrollToBlock(scrollToPosition);
  if (!hasText(synopsis)) return null;
  // `collapsable={false}` keeps the native view that `measure` needs.
  return (
    <View ref={block} collapsable={false}>
      <DetailPageBlurb hed="Synopsis" body={synopsis} border={border} scrollToPosition={scrollToBlock} />
    </View>
  );
};
