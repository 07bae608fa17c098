/*
 * Centres an audiobook's cover, or a blank placeholder while there is no product, in a full-width
 * coloured band. The route decides how much space is left above the picture.
 */
import { StyleSheet, View } from "react-native";
import type { Pdp } from "@/types";
import { AudiobookJacket } from "@/ui/elements/product/AudiobookJacket";
import { AudiobookPlaceholder } from "@/ui/elements/product/AudiobookPlaceholder";
import { type JacketSize, JacketSizes } from "@/ui/elements/product/jacketSizes";
import { IconTypes } from "@/ui/elements/product/placeholderIconTypes";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { useScreenStyles } from "@/ui/useScreenStyles";

type AudiobookJacketBlockProps = { pdp?: Pdp | null; size?: JacketSize };

/** The top of an audiobook's page. */
export const AudiobookJacketBlock = ({ pdp, size = JacketSizes.Large }: AudiobookJacketBlockProps) => {
  const { isAdpRoute, isIPhone, statusBarHeight } = useScreenStyles();
  // Used only on the audiobook's own route, where the header needs space; elsewhere the padding is
  // 24. With a status bar of 47, an iPhone gets 64 + 47 = 111 and other devices get 60 + 47 = 107.
  const roomForHeader = (isIPhone ? 64 : 60) + statusBarHeight;
  return (
    <View style={[styles.band, { paddingTop: isAdpRoute ? roomForHeader : 24 }]}>
      {pdp ? (
        <AudiobookJacket img={pdp.audiobook?.coverImage} size={JacketSizes.Large} />
      ) : (
        <AudiobookPlaceholder size={size} iconType={IconTypes.Blank} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  band: {
    width: "100%",
    alignItems: "center",
    paddingBottom: 40,
    backgroundColor: ColorPalette.offWhite1,
  },
});
