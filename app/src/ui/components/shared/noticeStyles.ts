import { StyleSheet } from "react-native";
import { Shadow } from "@/ui/elements/shared/Shadow";
import { ColorPalette } from "@/ui/theme/ColorPalette";

/** The bar of a short notice, floating over the top of a page. */
export const noticeStyles = StyleSheet.create({
  notice: {
    ...Shadow.clickableItemShadow,
    position: "absolute",
    top: 0,
    left: "5%",
    width: "90%",
    minHeight: 40,
    paddingVertical: 4,
    flexDirection: "row",
    alignItems: "center",
    borderRadius: 4,
    backgroundColor: ColorPalette.white,
    elevation: 2,
    zIndex: 1,
  },
});
