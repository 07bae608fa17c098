/*
 * Draws an audiobook cover at a named size as a stack: an outer box with the shadow, an optional
 * tag, the image, and on top a layer for the border that lets touches through.
 */
import { StyleSheet, View } from "react-native";
import { settings } from "@/settings";
import { CachedImage } from "@/ui/elements/shared/CachedImage";
import { AbyTag } from "./AbyTag";
import { jacketStyleSheet, shadowStyleSheet } from "./audiobookJacketStyles";
import { type JacketSize, JacketSizes, ShadowStyles, shadowStepOf } from "./jacketSizes";

type AudiobookJacketProps = {
  /** The cover's file name with its extension. */
  img?: string;
  size?: JacketSize;
  isAby?: boolean;
  hasShadow?: boolean;
  activebordered?: boolean;
  /** Has no effect: the whole cover is always shown. */
  progressive?: boolean;
};

export const AudiobookJacket = ({
  img,
  size = JacketSizes.Large,
  isAby = false,
  hasShadow = false,
  activebordered = false,
}: AudiobookJacketProps) => {
  // Without a file name nothing is drawn and no space is kept.
  if (!img) return null;
  // The box and the image take only these three values from the size's style. The whole style goes
  // to the top layer, so switching `activebordered` leaves the image's size alone.
  const { width, height, borderRadius } = StyleSheet.flatten(jacketStyleSheet[size]);
  return (
    <View
      style={[
        { width, height, borderRadius },
        shadowStyleSheet[hasShadow ? shadowStepOf(size) : ShadowStyles.None],
      ]}
    >
      {isAby && <AbyTag />}
      <CachedImage
        source={{ uri: `${settings.staticAssetHost}audiobook_covers/${img}` }}
        style={{ width, height, borderRadius }}
      />
      <View
        pointerEvents="none"
        style={[
          StyleSheet.absoluteFill,
          jacketStyleSheet[size],
          jacketStyleSheet[activebordered ? "active" : "inactive"],
        ]}
      />
    </View>
  );
};
