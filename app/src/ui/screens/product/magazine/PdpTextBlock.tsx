/*
 * Draws a heading with an optional paragraph below it.
 */
import { StyleSheet, View } from "react-native";
import type { StyledText } from "@/types";
import { H4, P1 } from "@/ui/elements/text";
import { hasText } from "@/ui/elements/text/hasText";

type PdpTextBlockProps = { hed?: string; dek?: StyledText; withLetterSpacing?: boolean };

/**
 * The paragraph is left out when `dek` has no text, so the block's gap adds no blank space under
 * the heading. `withLetterSpacing` widens the heading's spacing from 1 to 4.
 */
export const PdpTextBlock = ({ hed, dek, withLetterSpacing = false }: PdpTextBlockProps) => (
  <View style={look.block}>
    <H4 headingLevel={2} custom={{ letterSpacing: withLetterSpacing ? 4 : 1 }}>
      {hed}
    </H4>
    {hasText(dek) && <P1>{dek}</P1>}
  </View>
);

const look = StyleSheet.create({ block: { gap: 16, paddingHorizontal: 20 } });
