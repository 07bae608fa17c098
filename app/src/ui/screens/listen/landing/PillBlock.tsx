/*
 * Draws a pill with a picture and up to two lines of text, which opens the podcasts screen for the
 * given type. The picture's address is the asset host followed by the path. The path's ending
 * decides which component draws it.
 */
import { StyleSheet, View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { settings } from "@/settings";
import type { PodcastType } from "@/types";
import { PressableLink } from "@/ui/elements/navigation/PressableLink";
import { CachedImage } from "@/ui/elements/shared/CachedImage";
import { SVGImage } from "@/ui/elements/shared/SVGImage";
import { P3 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { dropShadow } from "@/ui/theme/dropShadow";
import { styles as textStyles } from "@/ui/theme/textStyles";

type PillBlockProps = { img: string; copy: string; podcastType: PodcastType };

export const PillBlock = ({ img, copy, podcastType }: PillBlockProps) => {
  const { navigate } = useAppNavigation();
  // No slash is added, so it must come from the host setting or the path.
  const uri = `${settings.staticAssetHost}${img}`;
  return (
    <PressableLink onPress={() => navigate("podcasts", { podcastType })} style={styles.pill}>
      {img.endsWith("svg") ? (
        <SVGImage uri={uri} width={45} height={45} />
      ) : (
        <CachedImage source={{ uri }} contentFit="contain" style={styles.picture} />
      )}
      <View style={styles.words}>
        <P3 custom={textStyles.linkP3} truncationOptions={{ numberOfLines: 2, ellipsizeMode: "tail" }}>
          {copy}
        </P3>
      </View>
    </PressableLink>
  );
};

/**
 * On a screen 375 wide, the grid's padding leaves 335. Two pills of 48% take 160.8 each, with the
 * gap of 12 that makes 333.6, and they share a row. Without growth, a single pill keeps its width.
 */
const styles = StyleSheet.create({
  pill: {
    flexGrow: 0,
    flexShrink: 1,
    flexBasis: "48%",
    flexDirection: "row",
    alignItems: "center",
    overflow: "hidden",
    borderRadius: 8,
    backgroundColor: ColorPalette.white,
    ...dropShadow(ColorPalette.gray1Shadow, { x: 2, y: 2, blur: 8, opacity: 0.2 }),
  },
  picture: { width: 56, minHeight: 56 },
  words: { flex: 1, paddingHorizontal: 12, paddingVertical: 8 },
});
