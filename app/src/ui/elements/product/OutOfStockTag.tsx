/*
 * Lays a dark "SOLD OUT" label over the top left corner of its container; being absolutely
 * positioned, it takes no room from the cover beside it.
 */
import { StyleSheet, View } from "react-native";
import { Label3 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

export const OutOfStockTag = () => (
  <View style={styles.flag}>
    <Label3 custom={styles.text}>SOLD OUT</Label3>
  </View>
);

const styles = StyleSheet.create({
  flag: {
    position: "absolute",
    top: 0,
    left: 0,
    zIndex: 100,
    paddingHorizontal: 6,
    paddingVertical: 4,
    backgroundColor: "rgba(34, 34, 34, 0.9)",
  },
  text: { color: ColorPalette.white },
});
