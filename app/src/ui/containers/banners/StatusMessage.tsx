/*
 * Shows a boxed status text with an optional icon, coloured by `style`. Two of the styles start at
 * the leading edge and the rest are centred. The text's measured height feeds back into the
 * layout: with the `icon` style, a single line is centred against the icon and a longer text is
 * aligned to its top.
 */
import { type ReactNode, useState } from "react";
import { PixelRatio, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { P2Alt } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { styles as textStyles } from "@/ui/theme/textStyles";

export type StatusMessageStyle =
  "default" | "icon" | "preOrder" | "preOrder-lineItem" | "earnings" | "warning" | "error";

type StatusMessageProps = {
  style?: StatusMessageStyle;
  children?: ReactNode;
  icon?: ReactNode;
  isEmbedded?: boolean;
  custom?: StyleProp<ViewStyle>;
};

// Browsers report no lines of text, only its height.
const lineHeight = () => textStyles.p2Alt.lineHeight * PixelRatio.getFontScale();

export const StatusMessage = ({
  style = "default",
  children,
  icon,
  isEmbedded = false,
  custom,
}: StatusMessageProps) => {
  // Assumed true until the first layout reports a height. The limit lies halfway between one line
  // and two: for a line height of 20 at font scale 1 it is 30, so 20 counts as one line and 40
  // does not.
  const [isOneLine, setIsOneLine] = useState(true);
  const isCentred = style !== "icon" && style !== "preOrder-lineItem";
  return (
    <View
      accessibilityLabel="status-message"
      style={[
        styles.box,
        isCentred ? styles.centred : styles.fromStart,
        style === "icon" && isOneLine && styles.oneLine,
        looks[style],
        isEmbedded && styles.embedded,
        custom,
      ]}
    >
      {icon ? <View>{icon}</View> : null}
      <P2Alt
        center={isCentred}
        custom={[styles.text, style === "error" && styles.onError]}
        onLayout={({ nativeEvent }) => setIsOneLine(nativeEvent.layout.height < 1.5 * lineHeight())}
      >
        {children}
      </P2Alt>
    </View>
  );
};

/**
 * With one argument the border takes the background's colour and so does not show, yet it keeps
 * the box the same size as one with a visible border.
 */
const filled = (backgroundColor: string, borderColor = backgroundColor): ViewStyle => ({
  backgroundColor,
  borderColor,
});

const looks = StyleSheet.create<Record<StatusMessageStyle, ViewStyle>>({
  default: filled(ColorPalette.offWhite2),
  icon: filled(ColorPalette.offWhite2),
  preOrder: filled(ColorPalette.primary1),
  "preOrder-lineItem": filled(ColorPalette.primary1),
  earnings: filled(ColorPalette.colorEarnings1, ColorPalette.colorEarnings3),
  warning: filled(ColorPalette.warning1, ColorPalette.warning2),
  error: filled(ColorPalette.error6),
});

/**
 * The order in the style list matters: `oneLine` undoes the top alignment of `fromStart`,
 * `embedded` replaces the border that `looks` has coloured with a single line along the top, and
 * `custom` has the last word.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: "row",
    flexWrap: "nowrap",
    alignSelf: "stretch",
    gap: 12,
    padding: 10,
    borderWidth: 1,
    borderRadius: 4,
    overflow: "hidden",
  },
  centred: { justifyContent: "center", alignItems: "center" },
  fromStart: { justifyContent: "flex-start", alignItems: "flex-start" },
  oneLine: { alignItems: "center" },
  embedded: {
    borderRadius: 0,
    borderWidth: 0,
    borderTopWidth: 1,
    borderTopColor: ColorPalette.primary2,
  },
  text: { flexShrink: 1 },
  onError: { color: ColorPalette.white },
});
