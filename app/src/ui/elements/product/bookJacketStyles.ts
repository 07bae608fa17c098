/*
 * Holds the styles of book jackets in separate tables for size, border and shadow, so that a
 * component can combine one entry of each. Sizes derive from the shared widths, and a change there
 * resizes jackets and placeholders together.
 */
import { StyleSheet, type ViewStyle } from "react-native";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { dropShadow } from "@/ui/theme/dropShadow";
import { type JacketSize, jacketWidths, type ShadowStyle } from "./jacketSizes";

export const BorderStyles = { Active: "active", Inactive: "inactive", Thin: "thin" } as const;

export type BorderStyle = (typeof BorderStyles)[keyof typeof BorderStyles];

/**
 * Rounds the height up to a whole number: a width of 41 gives 61.5 and so 62.
 */
const book = (size: JacketSize) => ({
  width: jacketWidths[size],
  height: Math.ceil(jacketWidths[size] * 1.5),
});

export const jacketStyleSheet = StyleSheet.create<Record<JacketSize, { width: number; height: number }>>({
  xlarge: book("xlarge"),
  large: book("large"),
  medium: book("medium"),
  small: book("small"),
  xsmall: book("xsmall"),
  mini: book("mini"),
  miniXs: book("miniXs"),
});

/**
 * `active` and `inactive` are equally wide, so switching between them doesn't shift the picture;
 * `thin` takes 1 less on each side.
 */
export const bordredStyleSheet = StyleSheet.create<Record<BorderStyle, ViewStyle>>({
  active: { borderWidth: 2, borderColor: ColorPalette.primary5 },
  inactive: { borderWidth: 2, borderColor: "transparent" },
  thin: { borderWidth: 1, borderColor: ColorPalette.gray2 },
});

export const shadowStyleSheet = StyleSheet.create<Record<ShadowStyle, ViewStyle>>({
  none: {},
  default: dropShadow(ColorPalette.gray1Shadow, { x: 4, y: 4, blur: 3, opacity: 0.3 }),
  thin: dropShadow(ColorPalette.gray1Shadow, { x: 2, y: 2, blur: 3, opacity: 0.3 }),
});
