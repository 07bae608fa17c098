import { StyleSheet } from "react-native";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { dropShadow } from "@/ui/theme/dropShadow";

/** The styles of a feed card, also for cards that don't use `CardWrapper`. */
export const dhCardWrapperStyles = StyleSheet.create({
  outerWrapper: {
    ...dropShadow(ColorPalette.gray1Shadow, { x: 2, y: 2, blur: 8, opacity: 0.12 }),
    width: "100%",
    marginBottom: 16,
    borderWidth: 1,
    borderColor: ColorPalette.gray2,
    borderRadius: 12,
    backgroundColor: ColorPalette.white,
  },
  childWrapper: { overflow: "hidden", borderTopLeftRadius: 11, borderTopRightRadius: 11 },
  contentWrapper: { width: "100%", paddingHorizontal: 16 },
});
