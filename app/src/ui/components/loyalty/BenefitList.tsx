/*
 * Lays out benefits below each other, each with a picture, a title and a text. The first picture
 * is measured once per address, and its ratio together with the window's width gives the size for
 * all. Titles and texts don't wait for that: they show at once, and the pictures join them when
 * the size is known.
 */
import { useEffect, useState } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { type PictureSize, pictureSize } from "@/platform/image";
import { logger } from "@/services/logger";
import { settings } from "@/settings";
import { CachedImage } from "@/ui/elements/shared/CachedImage";
import { H4, P1 } from "@/ui/elements/text";

export interface Benefit {
  /**
   * The bare name, without folder or extension; addressOf adds both.
   */
  image: string;
  /**
   * Also the key in the list, so titles must differ.
   */
  title: string;
  text: string;
}

interface BenefitListProps {
  benefits: [Benefit, ...Benefit[]];
  headingLevel?: 2 | 3;
}

const addressOf = (image: string) => `${settings.staticAssetHost}loyalty/benefits/${image}.jpg`;

/** Benefits with a picture each. All pictures get the aspect ratio of the first. */
export const BenefitList = ({ benefits, headingLevel = 2 }: BenefitListProps) => {
  const width = useWindowDimensions().width - 40;
  const [measured, setMeasured] = useState<PictureSize>();
  const first = addressOf(benefits[0].image);
  // The flag drops an answer that arrives after unmounting or after the first picture has changed.
  // If measuring fails, the list stays without pictures and only a warning is logged.
  useEffect(() => {
    let isShown = true;
    pictureSize(first).then(
      (size) => isShown && setMeasured(size),
      (e) => logger.warn("A benefit's picture was not measured", e),
    );
    return () => {
      isShown = false;
    };
  }, [first]);
  // In a window 390 wide the width is 350; a first picture of 700 by 400 then gives a height of
  // 350 * 400 / 700 = 200.
  const size = measured && { width, height: (width * measured.height) / measured.width };
  return (
    <View style={look.list}>
      {benefits.map(({ image, title, text }) => (
        <View key={title} style={look.benefit}>
          {size && <CachedImage source={{ uri: addressOf(image) }} style={size} />}
          <H4 center headingLevel={headingLevel}>
            {title}
          </H4>
          <P1 center>{text}</P1>
        </View>
      ))}
    </View>
  );
};

const look = StyleSheet.create({
  list: { alignSelf: "stretch", gap: 32 },
  benefit: { alignItems: "center", gap: 12 },
});
