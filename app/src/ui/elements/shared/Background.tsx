/*
 * Paints a gradient behind its children, in a layer that is positioned absolutely against the
 * parent. The gradient is drawn first and fills the layer, so the children appear on top of it.
 * With the default colours both ends are the same grey and the result is a flat surface.
 */
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { LinearGradient } from "@/platform/gradient";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { paletteColor } from "@/ui/theme/paletteColor";

type Props = {
  children?: ReactNode;
  custom?: StyleProp<ViewStyle>;
  fromColor?: string;
  toColor?: string;
  /** Two flat halves in place of a blend. */
  isHardStop?: boolean;
  /**
   * Rounds the upper corners only; the lower ones stay square unless `custom` changes them.
   */
  borderRadius?: number;
};

/** A coloured backdrop that fills its parent. */
export const Background = ({
  children,
  custom,
  fromColor = ColorPalette.gray1,
  toColor = ColorPalette.gray1,
  isHardStop = false,
  borderRadius = 0,
}: Props) => {
  const from = paletteColor(fromColor);
  const to = paletteColor(toColor);
  return (
    <View
      style={[
        look.backdrop,
        { borderTopLeftRadius: borderRadius, borderTopRightRadius: borderRadius },
        custom,
      ]}
    >
      <LinearGradient
        colors={isHardStop ? [from, from, to, to] : [from, to]}
        locations={isHardStop ? [0, 0.5, 0.5, 1] : [0, 1]}
        style={StyleSheet.absoluteFill}
      />
      {children}
    </View>
  );
};

/**
 * The layer starts 1 above the parent's top edge, and its clipping cuts the gradient to the
 * rounded corners.
 */
const look = StyleSheet.create({
  backdrop: { position: "absolute", top: -1, bottom: 0, left: 0, right: 0, overflow: "hidden" },
});
