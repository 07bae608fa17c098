/*
 * Centers the episode's cover on a background picked by podcast, with room above for the header.
 */
import { Platform, StatusBar, StyleSheet, View } from "react-native";
import { settings } from "@/settings";
import { CachedImage } from "@/ui/elements/shared/CachedImage";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { dropShadow } from "@/ui/theme/dropShadow";

/** The height of the header, which floats over the page. */
const headerRoom = Platform.OS === "ios" ? 100 : 48 + (StatusBar.currentHeight ?? 50);

/** The episode's cover over the art of its podcast. */
export const EpisodeCover = ({ uri, isTRLK }: { uri?: string; isTRLK: boolean }) => {
  // The first path has a space, which encodeURI below turns into %20 while leaving the slash
  // alone.
  const art = isTRLK ? "TRLK/bg gradient_trlk.png" : "RDLK/RDLK_EDP_BG.png";
  // Without a uri the box of 200 by 200 stays, so the height doesn't change when the cover
  // arrives.
  return (
    <View style={styles.art}>
      <CachedImage
        source={{ uri: `${settings.staticAssetHost}${encodeURI(art)}` }}
        contentFit="cover"
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.cover}>{uri ? <CachedImage source={{ uri }} style={styles.picture} /> : null}</View>
    </View>
  );
};

/**
 * Outside iOS, a status bar of 24 makes the top padding 48 + 24 = 72; an unknown height counts as
 * 50 and gives 98.
 */
const styles = StyleSheet.create({
  art: { paddingTop: headerRoom, paddingBottom: 32, alignItems: "center", overflow: "hidden" },
  cover: {
    width: 200,
    height: 200,
    borderRadius: 8,
    ...dropShadow(ColorPalette.gray1Shadow, { x: 2, y: 2, blur: 12, opacity: 0.3 }),
  },
  picture: { width: 200, height: 200, borderRadius: 8 },
});
