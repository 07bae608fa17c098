/*
 * Draws a call to action as a pressable row: an optional icon, the text and an optional arrow. A
 * press logs the event, when there is one, and then runs the action. The text starts from a plain
 * look, on which the chosen link text style is laid.
 */
import type { ComponentType } from "react";
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from "react-native";
import { logEvent } from "@/services/analytics/analyticsService";
import { ArrowForward } from "@/ui/elements/icons/ArrowForward";
import type { LogClickData } from "@/ui/logClickData";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { linkTextStyles, type TextSize, TextSizes } from "./linkTextSizes";
import { PressableLink } from "./PressableLink";

/**
 * Passed on so that callers can import the sizes together with the component.
 */
export { TextSizes };

type Props = {
  cta?: string;
  action: () => void;
  logClickData?: LogClickData;
  top?: number;
  /** null keeps the plain look of the text. */
  size?: TextSize | null;
  width?: "default" | "full";
  LeftIcon?: ComponentType<{ size?: number }>;
  /** 0 draws no arrow. */
  arrowSize?: number;
  custom?: StyleProp<ViewStyle>;
  customWrapper?: StyleProp<ViewStyle>;
  accessible?: boolean;
  testID?: string;
};

export const IconLink = ({
  cta,
  action,
  logClickData,
  top = 16,
  size = TextSizes.P1,
  width = "default",
  LeftIcon,
  arrowSize = 16,
  custom,
  customWrapper,
  accessible,
  testID,
}: Props) => {
  // Without words there is nothing to press, so a missing or empty cta draws nothing at all, not
  // even the margin.
  if (!cta) return null;

  const press = () => {
    if (logClickData) logEvent(logClickData.eventName, logClickData.data);
    action();
  };

  // A null size adds no style and leaves look.text as it is. Comparing arrowSize with 0 yields a
  // boolean, so a 0 is not itself rendered as a stray number outside a Text. customWrapper comes
  // last and can override the margin and the width.
  return (
    <PressableLink
      activeOpacity={0.98}
      onPress={press}
      hitSlop={11}
      accessible={accessible}
      accessibilityLabel={cta}
      testID={testID}
      style={[look.row, { marginTop: top }, width === "full" ? look.full : look.hugging, customWrapper]}
    >
      <View style={[look.label, custom]}>
        {LeftIcon && <LeftIcon size={16} />}
        <Text style={[look.text, size && linkTextStyles[size]]}>{cta}</Text>
      </View>
      {arrowSize > 0 && <ArrowForward color={ColorPalette.primary5} width={arrowSize} height={arrowSize} />}
    </PressableLink>
  );
};

/**
 * The base of both the outer row and the label inside it; each adds its own justifyContent, which
 * spreads the outer row's ends apart and keeps the icon next to the text.
 */
const row: ViewStyle = { flexDirection: "row", flexWrap: "nowrap", alignItems: "center", gap: 8 };
const text: TextStyle = {
  fontSize: 16,
  fontFamily: "FoldGrotesquePro-Medium",
  color: ColorPalette.primary5,
  flexShrink: 1,
};

const look = StyleSheet.create({
  row: { ...row, justifyContent: "space-between" },
  full: { width: "100%" },
  hugging: { alignSelf: "flex-start", maxWidth: "100%" },
  label: { ...row, justifyContent: "flex-start", flexShrink: 1 },
  text,
});
