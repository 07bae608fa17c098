/*
 * Draws a short centred bar on a full-width strip. It handles no touches itself; dragging is up to
 * the sheet around it.
 */
import { StyleSheet, View } from "react-native";
import { ColorPalette } from "@/ui/theme/ColorPalette";

/**
 * The margins count towards the strip's height: 16 + 4 + 16 = 36 by default.
 */
type ModalHandleProps = { color?: string; top?: number; bottom?: number };

/** The short bar at the top of a sheet that says "drag me". */
export const ModalHandle = ({ color = ColorPalette.gray2, top = 16, bottom = 16 }: ModalHandleProps) => (
  <View style={styles.strip}>
    <View
      style={[
        styles.bar,
        { backgroundColor: color, borderColor: color, marginTop: top, marginBottom: bottom },
      ]}
    />
  </View>
);

const styles = StyleSheet.create({
  strip: { width: "100%", alignItems: "center", backgroundColor: ColorPalette.white },
  bar: { width: 40, height: 4, borderWidth: 1, borderRadius: 3 },
});
