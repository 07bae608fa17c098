import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { LinearGradient } from "@/platform/gradient";
import { ColorPalette } from "@/ui/theme/ColorPalette";

type BackgroundSplitColorProps = {
  children?: ReactNode;
  custom?: StyleProp<ViewStyle>;
  fromColor?: string;
  toColor?: string;
  /** Two plain halves in place of a smooth blend. */
  isHardStop?: boolean;
};

/** Stands on the border between two colours of a page. */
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
