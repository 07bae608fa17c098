/*
 * Draws a picture across the whole width of the window, with a half-transparent dark layer, a
 * heading, a text and a button over it. The picture is positioned absolutely and takes no part in
 * the layout, so the height comes from the layer and the minimum.
 */
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { settings } from "@/settings";
import { Button, ButtonStyle, ButtonType } from "@/ui/elements/form/Button";
import { CachedImage } from "@/ui/elements/shared/CachedImage";
import { HeaderAndSubheader, type HeaderSize } from "@/ui/elements/text/HeaderAndSubheader";
import { ColorPalette } from "@/ui/theme/ColorPalette";

/**
 * `imgPath` is joined to the host as it stands, with no slash put between them.
 */
type ImageTextOverlayProps = {
  /** The path under `settings.staticAssetHost`. */
  imgPath: string;
  hed: string;
  dek: string;
  cta: string;
  action: () => void;
  headerSize?: HeaderSize;
};

/** An offer in white on a darkened picture. */
export const ImageTextOverlay = ({ imgPath, hed, dek, cta, action, headerSize }: ImageTextOverlayProps) => {
  // The block is at least two thirds as high as it is wide: a window of 390 gives 260. Longer text
  // can still make it grow.
  const { width } = useWindowDimensions();
  return (
    <View style={{ width, minHeight: (width * 2) / 3 }}>
      <CachedImage
        source={{ uri: `${settings.staticAssetHost}${imgPath}` }}
        contentFit="cover"
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.layer}>
        <HeaderAndSubheader hed={hed} dek={dek} size={headerSize} knockout custom={styles.texts} />
        <Button style={ButtonStyle.Secondary} type={ButtonType.Knockout} onPress={action}>
          {cta}
        </Button>
      </View>
    </View>
  );
};

/**
 * The layer grows to fill the minimum height; otherwise the darkening would end at the text. `B3`
 * is the alpha pair of the colour, 179 of 255 or about 70%, so `pureBlack` has to be a six-digit
 * hex value.
 */
const styles = StyleSheet.create({
  layer: {
    flexGrow: 1,
    alignItems: "center",
    justifyContent: "center",
    gap: 16,
    padding: 20,
    backgroundColor: `${ColorPalette.pureBlack}B3`,
  },
  texts: { flexGrow: 0 },
});
