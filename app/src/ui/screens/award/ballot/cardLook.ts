import { StyleSheet } from "react-native";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { dropShadow } from "@/ui/theme/dropShadow";

/** The rows of a ballot, before and after the vote. */
export const cardLook = StyleSheet.create({
  rows: { alignSelf: "stretch", gap: 16 },
  row: { flexDirection: "row", alignItems: "center", gap: 8 },
  number: { minWidth: 20 },
  card: {
    flex: 1,
    flexDirection: "row",
    alignItems: "center",
    gap: 16,
    minHeight: 110,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: ColorPalette.gray2,
    backgroundColor: ColorPalette.white,
    ...dropShadow(ColorPalette.gray1Shadow, { x: 2, y: 2, blur: 8, opacity: 0.12 }),
  },
  active: { borderColor: ColorPalette.primary5, backgroundColor: ColorPalette.primary1 },
});
