import { StyleSheet, TouchableOpacity } from "react-native";
import { settings } from "@/settings";
import { Shadow } from "@/ui/elements/shared/Shadow";
import { SVGImage } from "@/ui/elements/shared/SVGImage";
import { ColorPalette } from "@/ui/theme/ColorPalette";

type FinalistTileProps = {
  /** The path of the icon on the host of the static files. */
  icon: string;
  onPress: () => void;
};

/** A placeholder for the jacket of the free finalist. */
export const FinalistTile = ({ icon, onPress }: FinalistTileProps) => (
  <TouchableOpacity
    activeOpacity={0.98}
    accessibilityRole="button"
    accessibilityLabel="Pick your free finalist"
    onPress={onPress}
    style={styles.tile}
  >
    <SVGImage uri={icon && settings.staticAssetHost + icon.replace(/^\/+/, "")} width="42" height="42" />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  tile: {
    width: 56,
    height: 84,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderRadius: 2,
    borderColor: ColorPalette.YRVNPrimary,
    backgroundColor: ColorPalette.yrvnPrimary1,
    ...Shadow.clickableItemShadow,
  },
});
