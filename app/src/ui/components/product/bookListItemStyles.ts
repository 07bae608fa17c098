/*
 * A fixed set of layouts for a list entry, either stacked and centred or as a row with gaps of 16.
 * In the row, `details` takes the width the other parts leave.
 */
import { StyleSheet } from "react-native";
import { ColorPalette } from "@/ui/theme/ColorPalette";

export const bookListItemStyles = StyleSheet.create({
  stacked: { alignItems: "center" },
  row: { flexDirection: "row", alignItems: "flex-start", gap: 16 },
  pressed: { opacity: 0.98 },
  details: { flex: 1, alignItems: "flex-start", gap: 4 },
  texts: { alignSelf: "stretch", alignItems: "flex-start", gap: 4 },
  line: { flexDirection: "row", alignItems: "center", justifyContent: "center", gap: 4, marginTop: 8 },
  column: { flexDirection: "column" },
  grey: { color: ColorPalette.gray5 },
  stackedGenre: { maxWidth: 140, flexShrink: 1 },
  badges: { marginTop: 8 },
});
