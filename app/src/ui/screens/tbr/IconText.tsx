/*
 * Draws an icon and a text side by side as one button.
 */
import type { ReactNode } from "react";
import { StyleSheet, Text, TouchableOpacity } from "react-native";
import { styles as textStyles } from "@/ui/theme/textStyles";

/**
 * The values are keys of the shared text styles, and `as const` keeps them narrow enough to look a
 * style up.
 */
export const TextSizes = { H3: "h3", P1Alt: "p1Alt" } as const;

type IconTextProps = {
  action: () => void;
  cta: string;
  leftIcon: ReactNode;
  textSize?: (typeof TextSizes)[keyof typeof TextSizes];
  width?: "full";
  top?: number;
  /**
   * Lets the spoken name stay the same while `cta` changes, as "Remove book" does during a
   * removal.
   */
  accessibilityLabel?: string;
};

export const IconText = ({
  action,
  cta,
  leftIcon,
  textSize = TextSizes.P1Alt,
  width,
  top = 0,
  accessibilityLabel,
}: IconTextProps) => (
  <TouchableOpacity
    accessible
    accessibilityRole="button"
    accessibilityLabel={accessibilityLabel}
    onPress={action}
    style={[styles.row, width === "full" && styles.full, { marginTop: top }]}
  >
    {leftIcon}
    <Text style={[textStyles[textSize], styles.text]}>{cta}</Text>
  </TouchableOpacity>
);

/**
 * A row is as wide as its content unless `full` stretches it. The minimum height keeps it easy to
 * hit with a short text.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", alignSelf: "flex-start", gap: 8, minHeight: 44 },
  full: { alignSelf: "stretch" },
  text: { flexShrink: 1 },
});
