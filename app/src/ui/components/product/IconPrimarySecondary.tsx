/*
 * Lays out a round picture beside a heading and an optional second line, with the picture on
 * either side. A missing picture or second line leaves no element behind, whereas the heading
 * element is drawn even without `hed`.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import type { StyledText } from "@/types";
import { CachedImage } from "@/ui/elements/shared/CachedImage";
import { H5Alt, P3 } from "@/ui/elements/text";
import { hasText } from "@/ui/elements/text/hasText";
import { ColorPalette } from "@/ui/theme/ColorPalette";

export type IconPrimarySecondaryProps = {
  hed?: string;
  subhed?: StyledText;
  imgURI?: string;
  /**
   * The order of the children stays the same for both values; "right" just reverses the direction
   * of the row.
   */
  iconPlacement?: "left" | "right";
  /**
   * Applied last, so it wins over the row's own layout and over the reversed direction.
   */
  custom?: StyleProp<ViewStyle>;
};

/** A round picture with a name and a line under it. */
export const IconPrimarySecondary = ({
  hed,
  subhed,
  imgURI,
  iconPlacement = "left",
  custom,
}: IconPrimarySecondaryProps) => (
  <View style={[styles.row, iconPlacement !== "left" && styles.reversed, custom]}>
    {imgURI ? <CachedImage source={{ uri: imgURI }} style={styles.picture} /> : null}
    <View style={styles.copy}>
      <H5Alt bottom={2}>{hed}</H5Alt>
      {hasText(subhed) && <P3 custom={styles.second}>{subhed}</P3>}
    </View>
  </View>
);

/**
 * `copy` may shrink, so a long name wraps inside the row's maximum width and the picture keeps its
 * 48 points.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", alignSelf: "flex-start", maxWidth: "100%", gap: 8 },
  reversed: { flexDirection: "row-reverse" },
  picture: { width: 48, height: 48, borderRadius: 24, backgroundColor: ColorPalette.gray1 },
  copy: { flexShrink: 1 },
  second: { color: ColorPalette.gray5 },
});
