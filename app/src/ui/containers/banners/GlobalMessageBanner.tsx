/*
 * Renders a coloured message strip, with an optional pressable phrase at the end of the sentence.
 * The part of `style` before the dash sets the colours and the part after it the shape. The phrase
 * is text nested in the message, so it wraps along with the words before it.
 */
import type { ReactNode } from "react";
import { StyleSheet, Text, View, type ViewStyle } from "react-native";
import { P2Alt } from "@/ui/elements/text";
import { textPress } from "@/ui/elements/text/textPress";
import { ColorPalette } from "@/ui/theme/ColorPalette";

export type BannerStyle = "default-content" | "default-top" | "error-content" | "error-top";

type GlobalMessageBannerProps = {
  style?: BannerStyle;
  message?: ReactNode;
  /**
   * Empty or absent, it leaves out both the phrase and the space before it.
   */
  ctaText?: string;
  onCtaPress?: () => void;
};

export const GlobalMessageBanner = ({
  style = "default-content",
  message,
  ctaText,
  onCtaPress,
}: GlobalMessageBannerProps) => {
  // A style name outside the four, such as "other", gets white text here and the `error-top` box
  // below, so the two still match.
  const color = style.startsWith("default-") ? ColorPalette.black : ColorPalette.white;
  return (
    <View style={[styles.box, looks[style] ?? looks["error-top"]]}>
      <P2Alt center custom={[styles.message, { color }]}>
        {message}
        {ctaText ? " " : null}
        {ctaText ? (
          <Text accessibilityRole="link" {...textPress(onCtaPress)} style={[styles.cta, { color }]}>
            {ctaText}
          </Text>
        ) : null}
      </P2Alt>
    </View>
  );
};

/**
 * Rounded slightly, for a place among other content; `atTop` spans the full width with square
 * corners.
 */
const inContent: ViewStyle = { borderWidth: 1, borderColor: "transparent", borderRadius: 2 };
const atTop: ViewStyle = { margin: 0, borderRadius: 0, width: "100%", borderWidth: 0 };

const looks = StyleSheet.create<Record<BannerStyle, ViewStyle>>({
  "default-content": { ...inContent, backgroundColor: ColorPalette.lilac },
  "default-top": { ...atTop, backgroundColor: ColorPalette.lilac },
  "error-content": { ...inContent, backgroundColor: ColorPalette.error6 },
  "error-top": { ...atTop, backgroundColor: ColorPalette.error6, alignSelf: "center" },
});

const styles = StyleSheet.create({
  box: {
    flex: 1,
    minHeight: "auto",
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: 20,
    paddingVertical: 8,
  },
  message: { flexShrink: 1 },
  cta: { textDecorationLine: "underline" },
});
