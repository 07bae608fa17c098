/*
 * Draws a white, bordered box with rounded corners around its children, raised by a shadow unless
 * `noShadow` is set. Spacing comes from the props, and `custom` is applied last, so it wins over
 * them.
 */
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { Shadow } from "./Shadow";

type Props = {
  children?: ReactNode;
  padding?: number;
  /**
   * These four are margins outside the border; only `padding` makes room inside it.
   */
  top?: number;
  bottom?: number;
  left?: number;
  right?: number;
  noShadow?: boolean;
  custom?: StyleProp<ViewStyle>;
};

export const Card = ({
  children,
  padding = 0,
  top = 0,
  bottom = 40,
  left = 20,
  right = 20,
  noShadow = false,
  custom,
}: Props) => (
  <View
    style={[
      look.card,
      !noShadow && look.raised,
      { padding, marginTop: top, marginBottom: bottom, marginLeft: left, marginRight: right },
      custom,
    ]}
  >
    {children}
  </View>
);

const fill = { flexGrow: 1, flexShrink: 1, flexBasis: "auto" } as const;

/**
 * `elevation` is Android's shadow, and stands after the spread so that 6 replaces one that may
 * come with it.
 */
const look = StyleSheet.create({
  card: {
    ...fill,
    overflow: "hidden",
    borderWidth: 1,
    borderColor: ColorPalette.gray2,
    borderRadius: 8,
    backgroundColor: ColorPalette.white,
  },
  raised: { ...Shadow.clickableItemShadow, elevation: 6 },
});
