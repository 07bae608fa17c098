/*
 * Builds the drawing's file name from the indicator, in lower case and encoded for a URL: "Plot
 * Driven" would become `plot%20driven.png`.
 */
import { StyleSheet, View } from "react-native";
import { settings } from "@/settings";
import { CachedImage } from "@/ui/elements/shared/CachedImage";

/** The drawing that places a book between its characters and its plot. */
export const LiteraryIndicators = ({ litIndicator }: { litIndicator: string }) => (
  <View style={styles.box}>
    <CachedImage
      alt={litIndicator}
      source={{
        uri: `${settings.staticAssetHost}literary_indicators/${encodeURIComponent(litIndicator.toLowerCase())}.png`,
      }}
      style={styles.drawing}
    />
  </View>
);

/**
 * The height follows from the width: 335 wide gives 335 × 34 / 83, about 137.
 */
const styles = StyleSheet.create({
  box: { alignItems: "center", paddingHorizontal: 20 },
  drawing: { width: "100%", aspectRatio: 83 / 34 },
});
