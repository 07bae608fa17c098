/*
 * Holds the styles of square jackets, keyed by size, border state and shadow step. Both sides come
 * from the shared book widths, so a square jacket is as wide as a book of the same step.
 */
import { StyleSheet, type ViewStyle } from "react-native";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { dropShadow } from "@/ui/theme/dropShadow";
import { type JacketSize, jacketWidths, type ShadowStyle } from "./jacketSizes";

export const BorderStyles = { Active: "active", Inactive: "inactive" } as const;

/**
 * The border counts towards the width in React Native, so "mini" at 56 leaves 52 for the picture.
 */
const square = (size: JacketSize, borderRadius: number): ViewStyle => ({
  width: jacketWidths[size],
  height: jacketWidths[size],
  borderRadius,
  borderWidth: 2,
});

/**
 * `inactive` only makes the border transparent; its width stays, so activating a jacket moves
 * nothing.
 */
export const jacketStyleSheet = StyleSheet.create<
  Record<JacketSize | "base" | "active" | "inactive" | "skeleton", ViewStyle>
>({
  base: {},
  xlarge: square("xlarge", 6),
  large: square("large", 4),
  medium: square("medium", 4),
  small: square("small", 4),
  xsmall: square("xsmall", 4),
  mini: square("mini", 2),
  miniXs: square("miniXs", 2),
  active: { borderColor: ColorPalette.primary5 },
  inactive: { borderColor: "transparent" },
  skeleton: { backgroundColor: ColorPalette.gray2 },
});

export const shadowStyleSheet = StyleSheet.create<Record<ShadowStyle, ViewStyle>>({
  none: {},
  default: dropShadow(ColorPalette.gray1Shadow, { x: 2, y: 2, blur: 8, opacity: 0.2 }),
  thin: dropShadow(ColorPalette.gray1Shadow, { x: 2, y: 2, blur: 3, opacity: 0.2 }),
});
