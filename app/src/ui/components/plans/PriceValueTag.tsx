/*
 * Draws a small filled label around one short text. It may shrink inside a row, and it reads "TAG"
 * when no title is passed; an empty title stays empty.
 */
import { StyleSheet, View } from "react-native";
import { Label4 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

export const PriceValueTag = ({ title = "TAG" }: { title?: string }) => (
  <View style={styles.tag}>
    <Label4 custom={styles.text}>{title}</Label4>
  </View>
);

const styles = StyleSheet.create({
  tag: {
    flexShrink: 1,
    paddingVertical: 2,
    paddingHorizontal: 6,
    borderRadius: 2,
    backgroundColor: ColorPalette.primary5,
  },
  text: { fontSize: 8, letterSpacing: 0.8, color: ColorPalette.white },
});
