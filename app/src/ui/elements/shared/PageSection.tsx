/*
 * Wraps part of a page in padding, with optional centring and a grey line along the top or bottom
 * edge. The paddings come last in the style list, so they win over those in `custom`.
 */
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { ColorPalette } from "@/ui/theme/ColorPalette";

type Props = {
  children?: ReactNode;
  /**
   * The spacing is padding, not margin, so a border or a background from `custom` reaches the
   * section's outer edges.
   */
  left?: number;
  top?: number;
  right?: number;
  bottom?: number;
  isCentered?: boolean;
  /**
   * An empty string draws no line, just as leaving it out does.
   */
  border?: "top" | "bottom" | "";
  /** Does not change the four paddings. */
  custom?: StyleProp<ViewStyle>;
  testID?: string;
};

export const PageSection = ({
  children,
  left = 20,
  top = 40,
  right = 20,
  bottom = 40,
  isCentered = false,
  border,
  custom,
  testID,
}: Props) => (
  <View
    testID={testID}
    style={[
      isCentered && look.centered,
      border === "top" && look.ruleAbove,
      border === "bottom" && look.ruleBelow,
      custom,
      { paddingLeft: left, paddingTop: top, paddingRight: right, paddingBottom: bottom },
    ]}
  >
    {children}
  </View>
);

const look = StyleSheet.create({
  centered: { flexDirection: "column", alignItems: "center", justifyContent: "center" },
  ruleAbove: { borderTopWidth: 1, borderTopColor: ColorPalette.gray2 },
  ruleBelow: { borderBottomWidth: 1, borderBottomColor: ColorPalette.gray2 },
});
