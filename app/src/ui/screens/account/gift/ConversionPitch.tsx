/*
 * Shows a picture above a headline and a paragraph, in one of two versions chosen by `hasOffer`.
 * With an offer the headline quotes the first month's price for the member's country; otherwise it
 * promises a free book, and `country` is not used.
 */
import { StyleSheet, View } from "react-native";
import { settings } from "@/settings";
import { CachedImage } from "@/ui/elements/shared/CachedImage";
import { SVGImage } from "@/ui/elements/shared/SVGImage";
import { HeaderAndSubheader } from "@/ui/elements/text/Headers";
import { firstMonthPrice } from "./conversionPlans";

/**
 * Serves as a style for the bitmap and is spread into width and height props for the SVG, so both
 * pictures take up the same space.
 */
const size = { width: 50, height: 46 };
/**
 * Both versions of the paragraph open with this sentence.
 */
const start = "Your gift ends soon, but your reads don’t have to.";

/** Why a gift member should stay. */
export const ConversionPitch = ({ hasOffer, country }: { hasOffer: boolean; country: string }) => (
  <View style={look.pitch}>
    {hasOffer ? (
      <CachedImage
        source={{ uri: `${settings.staticAssetHost}gift/G2M/g2mbook_Quickstyel_Illo.png` }}
        contentFit="contain"
        style={size}
      />
    ) : (
      <SVGImage uri={`${settings.staticAssetHost}Readicons/First_in_Series.svg`} {...size} />
    )}
    <HeaderAndSubheader
      hed={hasOffer ? `Renew for just $${firstMonthPrice(country)}.` : "Want a free book?"}
      dek={
        hasOffer
          ? `${start} Save big on your first month when you subscribe today. Choose a monthly or annual plan to keep the party going.`
          : `${start} Subscribe to our monthly or yearly plan and get an extra credit, for free.`
      }
    />
  </View>
);

const look = StyleSheet.create({ pitch: { alignItems: "center", gap: 16 } });
