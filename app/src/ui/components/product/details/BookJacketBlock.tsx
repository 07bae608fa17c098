/*
 * Chooses what to show as a book's picture and places it in the jacket band, with the bookshelf
 * buttons over it. The country decides which variant of the product counts, and the route decides
 * both the space above the picture and whether a photograph may replace the jacket. A blank
 * placeholder stands in when no variant is found.
 */
import { StyleSheet, View } from "react-native";
import { useAccount } from "@/providers/AccountProvider";
import { useRegion } from "@/providers/RegionProvider";
import { getProductImageArray } from "@/services/catalogue/getProductImageArray";
import { settings } from "@/settings";
import type { Pdp } from "@/types";
import { PDBookshelfActions } from "@/ui/components/product/actions/PDBookshelfActions";
import { BookJacket } from "@/ui/elements/product/BookJacket";
import { jacketStyleSheet } from "@/ui/elements/product/bookJacketStyles";
import { getProductByCountryAttribute } from "@/ui/elements/product/countryImages";
import { HardcoverPlaceholder } from "@/ui/elements/product/HardcoverPlaceholder";
import { type JacketSize, JacketSizes } from "@/ui/elements/product/jacketSizes";
import { IconTypes } from "@/ui/elements/product/placeholderIconTypes";
import { CachedImage } from "@/ui/elements/shared/CachedImage";
import { useScreenStyles } from "@/ui/useScreenStyles";
import { JacketBand } from "./JacketBand";

/**
 * `size` has no fixed default: when it is left out, the route and the screen decide it, and a
 * given size wins over both.
 */
type BookJacketBlockProps = { pdp?: Pdp | null; size?: JacketSize; showBookshelfButtons?: boolean };

/** The top of a book's page. */
export const BookJacketBlock = ({ pdp, showBookshelfButtons = true, ...given }: BookJacketBlockProps) => {
  const accountCountry = useAccount()?.account?.countryCode;
  const { countryHeader } = useRegion();
  const { isPdpRoute, isSmallDevice } = useScreenStyles();
  // On a small screen a large jacket would push the page's first button under the tray at the foot.
  const size = given.size ?? (isPdpRoute && isSmallDevice ? JacketSizes.Small : JacketSizes.Large);
  // With no account, or one without a country, the region's country is used, so a visitor still
  // gets a variant.
  const product = getProductByCountryAttribute(pdp?.products, accountCountry || countryHeader);

  // The order matters: the missing product is ruled out first, because the next test reads its
  // `realifiedImg`.
  const picture = () => {
    if (!product) return <HardcoverPlaceholder size={size} iconType={IconTypes.Blank} />;
    // The photograph fills the band's width but keeps the height of a jacket of the same size, so
    // both take up equal space from top to bottom.
    if (isPdpRoute && product.realifiedImg) {
      return (
        <CachedImage
          source={{ uri: `${settings.staticAssetHost}covers/list/${product.realifiedImg}.jpg` }}
          style={[styles.photograph, { height: jacketStyleSheet[size].height }]}
        />
      );
    }
    // Receives the images of all the variants, not just those of the one chosen above.
    return <BookJacket imgs={getProductImageArray(pdp?.products)} size={size} progressive />;
  };

  // The buttons depend on `pdp`, not on the variant: they are absent while there is no product
  // record, but can appear beside a placeholder.
  return (
    <JacketBand isPageTop={isPdpRoute}>
      {picture()}
      {showBookshelfButtons && pdp && (
        <View style={styles.actions}>
          <PDBookshelfActions pdp={pdp} />
        </View>
      )}
    </JacketBand>
  );
};

/**
 * `actions` is taken out of the flow, so showing or hiding the buttons doesn't move the picture.
 */
const styles = StyleSheet.create({
  photograph: { width: "100%" },
  actions: { position: "absolute", right: 10, bottom: 0 },
});
