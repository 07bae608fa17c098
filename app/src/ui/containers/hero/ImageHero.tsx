/*
 * Centres a heading, a subheading and actions over an image. The image is positioned absolutely
 * and takes no room, so the content sets the height of the block: at least `minHeight`, and more
 * if the texts need it.
 */
import type { ReactNode } from "react";
import { Dimensions, StyleSheet, useWindowDimensions, View } from "react-native";
import { settings } from "@/settings";
import { CachedImage } from "@/ui/elements/shared/CachedImage";
import { HeaderAndSubheader } from "@/ui/elements/text/Headers";

type Props = {
  hed?: string;
  dek?: ReactNode;
  /**
   * A missing width or 0 lets the column take the full width.
   */
  maxTextWidth?: number;
  /** A path on the static-asset host. */
  bgImage: string;
  actions?: ReactNode;
  knockOutText?: boolean;
};

export const ImageHero = ({ hed, dek, maxTextWidth, bgImage, actions, knockOutText }: Props) => {
  // Renders again when the device is turned or the browser resized, which `Dimensions.get` alone doesn't.
  useWindowDimensions();
  const { width } = Dimensions.get("screen");
  // A screen 390 wide gives a height of 468. From 679 on the height stays at 816, close to the
  // 814.8 that the factor would give there, so there is hardly a jump between the two.
  const minHeight = width < 679 ? 1.2 * width : 816;

  return (
    <View>
      <CachedImage
        source={{ uri: settings.staticAssetHost + bgImage }}
        contentFit="cover"
        style={StyleSheet.absoluteFill}
      />
      <View style={[look.content, { minHeight }]}>
        <View style={[look.column, { maxWidth: maxTextWidth || "100%" }]}>
          <HeaderAndSubheader hed={hed} dek={dek} knockout={knockOutText} custom={look.texts} />
          {actions}
        </View>
      </View>
    </View>
  );
};

const look = StyleSheet.create({
  content: { alignItems: "center", justifyContent: "center", gap: 24, padding: 20 },
  column: { alignItems: "center", gap: 24 },
  texts: { flexGrow: 0 },
});
