import { Platform, StyleSheet, type TextStyle, type ViewStyle } from "react-native";
import { ColorPalette } from "@/ui/theme/ColorPalette";

export type DynamicInputType =
  | "singleLine"
  | "multiLineClosed"
  | "multiLineSmall"
  | "multiLine"
  | "multiLineLarge"
  | "multiLineXLarge"
  | "promo";

export const typeStyles = StyleSheet.create<Record<DynamicInputType, TextStyle>>({
  singleLine: { minHeight: 54 },
  multiLineClosed: { minHeight: 54, paddingTop: 16, paddingRight: 16, paddingLeft: 16 },
  multiLineSmall: { minHeight: 96, paddingTop: 16, paddingRight: 16, paddingLeft: 16 },
  multiLine: { minHeight: 120, paddingTop: 20, textAlignVertical: "top" },
  multiLineLarge: {
    minHeight: 144,
    paddingTop: 16,
    paddingRight: 16,
    paddingLeft: 16,
    textAlignVertical: "top",
  },
  multiLineXLarge: { minHeight: 120, paddingTop: 16, paddingRight: 16, paddingLeft: 16 },
  promo: { minHeight: 54, borderTopRightRadius: 0, borderBottomRightRadius: 0 },
});

export const styles = StyleSheet.create({
  box: {
    position: "relative",
    flexDirection: "column",
    alignItems: "stretch",
    marginBottom: 24,
    borderWidth: 1,
    borderColor: ColorPalette.gray2,
    borderRadius: 4,
    backgroundColor: ColorPalette.white,
  },
  boxWithError: { borderColor: ColorPalette.error6 },
  row: { flexDirection: "row", justifyContent: "space-between", alignItems: "center" },
  text: { padding: 16, color: ColorPalette.black, textAlign: "auto" },
  centred: { textAlignVertical: "center" },
  fromTop: { textAlignVertical: "top" },
  // Without `minWidth` a browser makes a field twenty letters wide, which is too wide for a "half" one.
  fill: { flex: 1, minWidth: 0 },
  endFade: {
    position: "absolute",
    zIndex: 1,
    top: 14,
    bottom: 10,
    right: 1,
    width: 25,
    backgroundColor: ColorPalette.white,
    boxShadow: `-12px 1px 8px 0px ${ColorPalette.white}`,
  },
  // In a narrow field the usual fade would hide the end of a value that fits.
  narrowEndFade: { width: 8 },
  // Lies over the text's own padding, or both together would take the room of several digits.
  clearHolder: { zIndex: 2, alignItems: "center", justifyContent: "center", marginLeft: -16 },
  toggle: {
    position: "absolute",
    zIndex: 2,
    bottom: 6,
    right: 8,
    padding: 12,
    backgroundColor: ColorPalette.white,
  },
  toggleText: { color: ColorPalette.gray5 },
  counter: { position: "absolute", zIndex: 2, bottom: 8, right: 16 },
  // Hidden, the text still describes the field to screen readers.
  unseen: { display: "none" },
  seeThrough: Platform.select({ web: { visibility: "hidden" } as ViewStyle, default: { opacity: 0 } }),
  errorText: { color: ColorPalette.error6, marginTop: -13, marginBottom: 20, marginLeft: 8 },
});
