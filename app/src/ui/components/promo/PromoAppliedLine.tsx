/*
 * Draws a fixed row, a tag icon beside a note that the first month's promotion is applied; it
 * takes no props and checks no state, so whoever renders it decides when it appears.
 */
import { StyleSheet, View } from "react-native";
import { settings } from "@/settings";
import { SVGImage } from "@/ui/elements/shared/SVGImage";
import { P2Alt } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

export const PromoAppliedLine = () => (
  <View style={styles.row}>
    <SVGImage uri={`${settings.staticAssetHost}elements/tag-icon.svg`} width="24" height="24" />
    <P2Alt em custom={styles.text}>
      Your first month promotion applied!
    </P2Alt>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 8, marginTop: 22 },
  text: { flexShrink: 1, color: ColorPalette.gray5 },
});
