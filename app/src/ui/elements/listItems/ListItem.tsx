/*
 * Lays out its children in a full-width row with rules above and below, and makes the row a button
 * only when there is something to press.
 */
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from "react-native";
import { ColorPalette } from "@/ui/theme/ColorPalette";

type ListItemProps = {
  /** Which of the rules above and below show. */
  boderStyle?: "both" | "top" | "bottom" | "none";
  onPress?: () => void;
  children?: ReactNode;
  /**
   * Used only together with `onPress`; the plain row does not pass it on.
   */
  accessibilityLabel?: string;
  custom?: StyleProp<ViewStyle>;
};

export const ListItem = ({
  boderStyle = "both",
  onPress,
  children,
  accessibilityLabel = "ListItem",
  custom,
}: ListItemProps) => {
  // Later entries win, so `custom` can override both the row's look and its rules.
  const style = [look.row, look[boderStyle], custom];
  if (!onPress) return <View style={style}>{children}</View>;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      onPress={onPress}
      style={style}
    >
      {children}
    </TouchableOpacity>
  );
};

/**
 * The last four keys are the values of `boderStyle`, which indexes this sheet directly; `none` is
 * empty but has to exist for that lookup.
 */
const look = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    width: "100%",
    paddingVertical: 16,
    borderColor: ColorPalette.gray2,
  },
  both: { borderTopWidth: 1, borderBottomWidth: 1 },
  top: { borderTopWidth: 1 },
  bottom: { borderBottomWidth: 1 },
  none: {},
});
