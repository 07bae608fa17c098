/*
 * Holds the looks of a button as lookup tables: container styles, label styles, icon props and
 * spinner colours. The values of the four constants serve as keys, alone or joined, so a secondary
 * destructive button that is disabled has the key "secondarydestructivedisabled". Renaming a value
 * therefore means renaming the entries built from it. Many combinations have no entry and give
 * undefined, which leaves whatever the more general entries set.
 */
import { StyleSheet, type TextStyle, type ViewStyle } from "react-native";
import { ColorPalette } from "@/ui/theme/ColorPalette";

export const ButtonStyle = { Primary: "primary", Secondary: "secondary" } as const;
export const ButtonSize = { Mini: "mini", Small: "small", Large: "large" } as const;
export const ButtonType = {
  Default: "default",
  Destructive: "destructive",
  Knockout: "knockout",
  Transparent: "transparent",
} as const;
/**
 * `active` and `loading` are empty entries in the sheet, so by themselves they leave the container
 * as it is; only `disabled` recolours it.
 */
export const ButtonState = { Active: "active", Disabled: "disabled", Loading: "loading" } as const;

const { primary5, error6, offWhite1, gray3, gray4, white, black } = ColorPalette;
/**
 * The border takes the colour of the fill, so the 1 wide border from `base` can't be seen but
 * still counts in the size, as it does on an outlined button.
 */
const filled = (color: string) => ({ backgroundColor: color, borderColor: color });

/**
 * One flat table for style, size, type and state, each looked up by its value. So a `type` of "disabled" makes a button
 * grey that still takes presses. Combined keys have the order style, type, state.
 */
export const buttonStylesSheet = StyleSheet.create({
  base: { alignItems: "center", justifyContent: "center", borderWidth: 1, borderRadius: 4 },
  mini: { minWidth: 67, minHeight: 30, paddingVertical: 5, paddingHorizontal: 16 },
  small: { minWidth: 87, minHeight: 42, padding: 10 },
  large: { minWidth: 172, minHeight: 46, padding: 10 },
  primary: filled(primary5),
  secondary: { backgroundColor: "transparent", borderColor: primary5 },
  default: {},
  active: {},
  loading: {},
  destructive: filled(error6),
  knockout: filled(offWhite1),
  disabled: filled(gray3),
  secondarydestructive: { backgroundColor: white, borderColor: error6 },
  secondaryknockout: { backgroundColor: "transparent", borderColor: white },
  secondarytransparent: { backgroundColor: "transparent" },
  secondarydefaultdisabled: { backgroundColor: white, borderColor: gray3 },
  secondarydestructivedisabled: { backgroundColor: white, borderColor: gray3 },
  secondaryknockoutdisabled: { borderColor: gray3 },
  fullWidth: { width: "100%" },
  content: { flexDirection: "row", flexShrink: 1 },
  icon: { marginRight: 8, justifyContent: "center" },
});

/**
 * The cast allows any string as a key. One without an entry, such as "transparent" or
 * "primarydefaultactive", gives undefined, which React Native skips in a list of styles.
 */
export const containerStyle = (key: string): ViewStyle | undefined =>
  (buttonStylesSheet as Record<string, ViewStyle>)[key];

/**
 * White from `base` suits the filled buttons, so joined keys are listed just where the text needs
 * another colour. "secondaryknockoutactive" has none, and its text stays white like its border.
 */
export const labelStyles: Record<string, TextStyle | undefined> = {
  base: { color: white, textAlign: "center", fontWeight: "500", fontFamily: "FoldGrotesquePro-Medium" },
  mini: { fontSize: 14, lineHeight: 20 },
  small: { fontSize: 16, lineHeight: 22 },
  large: { fontSize: 18, lineHeight: 24 },
  primaryknockoutactive: { color: black },
  secondarydefaultactive: { color: primary5 },
  secondarydestructiveactive: { color: error6 },
  secondarytransparentactive: { color: primary5 },
  secondarydefaultdisabled: { color: gray4 },
  secondarydestructivedisabled: { color: gray4 },
  secondaryknockoutdisabled: { color: gray4 },
  secondarytransparentdisabled: { color: gray4 },
};

export type ButtonIconProps = { color?: string; size?: number; strokeSize?: number; fontFamily?: string };

/**
 * Each size matches the `fontSize` of the label of that size: 14, 16 and 18.
 */
export const iconProps: Record<string, ButtonIconProps | undefined> = {
  base: { color: white, fontFamily: "FoldGrotesquePro-Medium" },
  mini: { size: 14 },
  small: { size: 16 },
  large: { size: 18, strokeSize: 3 },
  primaryknockoutactive: { color: black },
  secondarydefaultactive: { color: primary5 },
  secondarydestructiveactive: { color: error6 },
  secondarydefaultdisabled: { color: gray4 },
  secondarydestructivedisabled: { color: gray4 },
  secondaryknockoutdisabled: { color: gray4 },
};

/**
 * Looked up by type alone, so primary and secondary buttons of one type share their spinner
 * colours.
 */
export const spinnerColors: Record<string, { primaryColor: string; secondaryColor: string } | undefined> = {
  default: { primaryColor: ColorPalette.primary7, secondaryColor: white },
  destructive: { primaryColor: ColorPalette.error7, secondaryColor: white },
  knockout: { primaryColor: ColorPalette.primary7, secondaryColor: ColorPalette.gray2 },
  transparent: { primaryColor: ColorPalette.primary7, secondaryColor: white },
};
