import { StyleSheet, View } from "react-native";
import { settings } from "@/settings";
import { CachedImage } from "@/ui/elements/shared/CachedImage";
import type { SlideProps } from "./FlatListSlider";

/** A slide that shows one of the club's pictures by its name. */
export const PictureSlide = ({ item, width, screenWidth }: SlideProps<string>) => (
  <View style={[styles.slide, { width: screenWidth }]}>
    <CachedImage
      source={{ uri: `${settings.staticAssetHost}covers/list/${item}.jpg` }}
      style={{ width, height: (width * 7) / 6 }}
    />
  </View>
);

const styles = StyleSheet.create({ slide: { alignItems: "center" } });
