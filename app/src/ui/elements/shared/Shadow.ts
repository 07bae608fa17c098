/*
 * Holds shadow styles apart from the components, which can spread them into their own styles.
 */
import { StyleSheet } from "react-native";
import { ColorPalette } from "@/ui/theme/ColorPalette";

export const Shadow = StyleSheet.create({
  clickableItemShadow: {
    shadowColor: ColorPalette.gray1Shadow,
    shadowOffset: { width: 2, height: 2 },
    shadowRadius: 8,
    shadowOpacity: 0.2,
  },
});
