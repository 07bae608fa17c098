/*
 * Draws a small box with a picture beside a title and a line of text.
 */
import { StyleSheet, View } from "react-native";
import { settings } from "@/settings";
import { SVGImage } from "@/ui/elements/shared/SVGImage";
import { H6Alt, P3 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

interface Props {
  /** The picture's path on the club's picture host. */
  picture: string;
  title: string;
  text: string;
}

/** A teaser for the badge of the second tier. */
export const BadgeTeaser = ({ picture, title, text }: Props) => (
  <View style={styles.box}>
    <SVGImage uri={settings.staticAssetHost + picture} width="40px" height="40px" />
    <View style={styles.words}>
      <H6Alt>{title}</H6Alt>
      <P3>{text}</P3>
    </View>
  </View>
);

/**
 * `words` takes the width left beside the picture, so long text wraps inside the box.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    padding: 12,
    borderRadius: 8,
    backgroundColor: ColorPalette.gray1,
  },
  words: { flex: 1, gap: 2 },
});
