import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { LinearGradient } from "@/platform/gradient";
import { ColorPalette } from "@/ui/theme/ColorPalette";

type BackgroundSplitColorProps = {
  children?: ReactNode;
  custom?: StyleProp<ViewStyle>;
  fromColor?: string;
  toColor?: string;
  /** Draws two plain halves, not a gradient. */
  isHardStop?: boolean;
};

/** Wraps an element on the border between two coloured sections, and draws both colours behind it. */
export const BackgroundSplitColor = ({
  children,
  custom,
  fromColor = ColorPalette.gray1,
  toColor = ColorPalette.gray1,
  isHardStop = false,
}: BackgroundSplitColorProps) => (
  <View style={[look.box, custom]}>
    <LinearGradient
      colors={[fromColor, toColor]}
      locations={isHardStop ? [0.5, 0.5] : [0, 1]}
      style={StyleSheet.absoluteFill}
    />
    {children}
  </View>
);

const look = StyleSheet.create({ box: { flexGrow: 1 } });
