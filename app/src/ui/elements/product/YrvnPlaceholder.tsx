/*
 * Draws an icon centred in a bordered box with the measures of a book jacket. The size picks both
 * the box and its shadow step, and `noShadow` overrides only the shadow.
 */
import { StyleSheet, View } from "react-native";
import { YrvnIcon } from "@/ui/elements/icons/YrvnIcon";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { jacketStyleSheet, shadowStyleSheet } from "./bookJacketStyles";
import { type JacketSize, JacketSizes, ShadowStyles, shadowStepOf } from "./jacketSizes";

/**
 * Without a `size` the box is 152 wide and 228 high, and gets the default shadow because 152 is
 * not below the medium width of 120.
 */
type YrvnPlaceholderProps = { size?: JacketSize; noShadow?: boolean };

/** A placeholder in a jacket's size for a book of the annual award. */
export const YrvnPlaceholder = ({ size = JacketSizes.Large, noShadow = false }: YrvnPlaceholderProps) => (
  <View
    style={[
      styles.box,
      jacketStyleSheet[size],
      shadowStyleSheet[noShadow ? ShadowStyles.None : shadowStepOf(size)],
    ]}
  >
    <YrvnIcon />
  </View>
);

const styles = StyleSheet.create({
  box: {
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderColor: ColorPalette.YRVNPrimary,
    borderRadius: 2,
    backgroundColor: ColorPalette.yrvnPrimary1,
  },
});
