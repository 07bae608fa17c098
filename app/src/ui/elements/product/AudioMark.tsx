/*
 * Centres an icon from the static host in a grey disc, scaled by `size`.
 */
import { StyleSheet, View } from "react-native";
import { settings } from "@/settings";
import { SVGImage } from "@/ui/elements/shared/SVGImage";
import { ColorPalette } from "@/ui/theme/ColorPalette";

/** The icon below a jacket that marks it as an audiobook. */
export const AudioMark = ({ size = 12 }: { size?: number }) => (
  <View style={styles.disc}>
    <SVGImage
      uri={`${settings.staticAssetHost}audiobooks/Audiobook_Icon.svg`}
      width={`${size}px`}
      height={`${size}px`}
    />
  </View>
);

/**
 * The disc stays 20 wide whatever the icon's size, so an icon larger than 20 would stick out of
 * it.
 */
const styles = StyleSheet.create({
  disc: {
    width: 20,
    height: 20,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 10,
    backgroundColor: ColorPalette.gray1,
  },
});
