/*
 * Renders link text whose look is built up in layers, and logs and forwards its presses. The type
 * chooses colours and underline alone; whether the text reacts depends on onPress and
 * logClickData. That lets CollapsibleLink use it as a mere label inside its own touchable.
 */
import type { ReactNode } from "react";
import { type AccessibilityRole, type StyleProp, StyleSheet, Text, type TextStyle } from "react-native";
import { logEvent } from "@/services/analytics/analyticsService";
import { textPress } from "@/ui/elements/text/textPress";
import type { LogClickData } from "@/ui/logClickData";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { linkTextStyles, type TextSize } from "./linkTextSizes";

/**
 * Each value is a key of the looks below, so a new type needs a style there.
 */
export type LinkType = "standalone" | "inline" | "disabled" | "noColor" | "center";

type Props = {
  children?: ReactNode;
  type?: LinkType;
  size?: number;
  bold?: boolean;
  /** A link text style; it wins over `size` and `bold`. */
  mod?: TextSize;
  knockout?: boolean;
  top?: number;
  bottom?: number;
  left?: number;
  right?: number;
  custom?: StyleProp<TextStyle>;
  onPress?: () => void;
  logClickData?: LogClickData;
  accessible?: boolean;
  accessibilityRole?: AccessibilityRole;
  accessibilityLabel?: string;
  testID?: string;
};

/** A run of text, so it can stand alone or flow inside a paragraph. */
export const Link = ({
  children,
  type = "standalone",
  size = 18,
  bold = true,
  mod,
  knockout = false,
  top = 0,
  bottom = 0,
  left = 0,
  right = 0,
  custom,
  onPress,
  logClickData,
  accessible,
  accessibilityRole = "link",
  accessibilityLabel,
  testID,
}: Props) => {
  // Either part may be missing: a link with just logClickData still logs its presses.
  const press = () => {
    if (logClickData) logEvent(logClickData.eventName, logClickData.data);
    onPress?.();
  };

  // With neither a handler nor an event, textPress receives undefined instead of an empty
  // function. An empty accessibilityLabel is also passed as undefined. Of the styles the later
  // ones win: size 18 gives way to a font size in mod, knockout replaces the type's colour and
  // underline, and custom overrides them all.
  return (
    <Text
      {...textPress(onPress || logClickData ? press : undefined)}
      accessible={accessible}
      accessibilityRole={accessibilityRole}
      accessibilityLabel={accessibilityLabel || undefined}
      testID={testID}
      style={[
        looks[type],
        {
          fontSize: size,
          fontFamily: bold ? "FoldGrotesquePro-Medium" : "FoldGrotesquePro-Regular",
          marginTop: top,
          marginBottom: bottom,
          marginLeft: left,
          marginRight: right,
        },
        mod && linkTextStyles[mod],
        knockout && looks.knockout,
        custom,
      ]}
    >
      {children}
    </Text>
  );
};

/**
 * knockout is no LinkType; it is a layer on top of one, so it sets both properties that a type may
 * have set.
 */
const looks = StyleSheet.create({
  standalone: { color: ColorPalette.primary5, textDecorationLine: "none" },
  inline: { color: ColorPalette.primary5, textDecorationLine: "underline" },
  disabled: { color: ColorPalette.gray1 },
  noColor: { color: ColorPalette.black },
  center: { color: ColorPalette.primary5, textDecorationLine: "none", textAlign: "center" },
  knockout: { color: ColorPalette.white, textDecorationLine: "underline" },
});
