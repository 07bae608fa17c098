/*
 * Lays out a picture of fixed size and a caption in one row, on a background of the caller's
 * choice.
 */
import { StyleSheet, View } from "react-native";
import { settings } from "@/settings";
import { CachedImage } from "@/ui/elements/shared/CachedImage";
import { H3 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { inkOn } from "@/ui/theme/inkOn";

type PdpImageTextBlockProps = {
  /**
   * The bare name: folder and ".png" are added when the address is built.
   */
  img?: string;
  caption?: string;
  /**
   * Only the direction of the row is reversed; the picture stays first in the tree in both
   * layouts.
   */
  isImageOnTheRight?: boolean;
  /**
   * Also decides the caption's colour through `inkOn`, so the two cannot be set apart.
   */
  backgroundColor?: string;
};

/** A picture with its words beside it. */
export const PdpImageTextBlock = ({
  img,
  caption,
  isImageOnTheRight = false,
  backgroundColor = ColorPalette.primary7,
}: PdpImageTextBlockProps) => (
  <View style={[look.row, isImageOnTheRight && look.reversed, { backgroundColor }]}>
    <CachedImage source={{ uri: `${settings.staticAssetHost}Lit_Mag/${img}.png` }} style={look.picture} />
    <H3
      custom={[
        look.caption,
        isImageOnTheRight ? look.pictureRight : look.pictureLeft,
        { color: inkOn(backgroundColor) },
      ]}
    >
      {caption}
    </H3>
  </View>
);

/**
 * The caption takes what the picture leaves over. In a row 390 wide that is 390 - 120 - 16 - 20 =
 * 234, the last 20 being the margin on the side away from the picture.
 */
const look = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 16 },
  reversed: { flexDirection: "row-reverse" },
  picture: { width: 120, height: 180 },
  caption: { flex: 1, marginVertical: 10, fontFamily: "FoldGrotesquePro-Medium" },
  pictureLeft: { marginRight: 20 },
  pictureRight: { marginLeft: 20 },
});
