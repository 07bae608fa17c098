/*
 * Lays a small "Added by you" label over the right edge of its parent, `top` points down.
 */
import { StyleSheet, View } from "react-native";
import { P4 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

export const AbyTag = ({ top = 0 }: { top?: number }) => (
  <View style={[styles.flag, { top }]}>
    <P4 custom={styles.text}>Added by you</P4>
  </View>
);

/**
 * `zIndex` keeps the flag above a cover that the parent draws after it.
 */
const styles = StyleSheet.create({
  flag: {
    position: "absolute",
    right: 0,
    zIndex: 100,
    elevation: 2,
    paddingHorizontal: 4,
    paddingVertical: 2,
    backgroundColor: ColorPalette.gray5,
  },
  text: { color: ColorPalette.white },
});
