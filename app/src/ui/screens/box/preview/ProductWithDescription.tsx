/*
 * Draws a product as a small cover that opens its page, next to the title and the actions, with an
 * optional description underneath. Without a product a placeholder takes the place of the whole
 * row. The product's type decides which page a press opens.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { getProductImageArray } from "@/services/catalogue/getProductImageArray";
import type { Pdp } from "@/types";
import { PdActions } from "@/ui/components/product/actions/PdActions";
import { BookJacket } from "@/ui/elements/product/BookJacket";
import { HardcoverPlaceholder } from "@/ui/elements/product/HardcoverPlaceholder";
import { H5, P2Alt } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

type ProductWithDescriptionProps = { thumbnail?: Pdp | null; description?: string };

/** A product in one row: its cover, and beside it the title over its actions. */
export const ProductWithDescription = ({ thumbnail, description }: ProductWithDescriptionProps) => {
  const { navigate } = useAppNavigation();
  // Null and undefined both end here, after the hook, so the code below can read the product
  // without further checks.
  if (!thumbnail) return <HardcoverPlaceholder size="mini" iconType="blank" />;

  // The page is opened by `pdpId`, which is not the id of an entry in `products`.
  const viewPdp = () =>
    navigate(thumbnail.productType === "litMag" ? "litMagPdp" : "pdp", {
      itemId: thumbnail.pdpId,
      pageTitle: "",
      showTitleOnScroll: true,
    });
  // The actions sit beside the pressable cover, not inside it, so the two have separate press
  // areas.
  return (
    <View style={look.product}>
      <View style={look.row}>
        <Pressable accessibilityRole="button" accessibilityLabel={thumbnail.title} onPress={viewPdp}>
          <BookJacket imgs={getProductImageArray(thumbnail.products)} size="mini" progressive hasShadow />
        </Pressable>
        <View style={look.texts}>
          <H5 truncationOptions={{ numberOfLines: 1, ellipsizeMode: "tail" }}>{thumbnail.title}</H5>
          <PdActions pdp={thumbnail} size="mini" style="secondary" isFullWidth={false} />
        </View>
      </View>
      {description ? <P2Alt custom={look.description}>{description}</P2Alt> : null}
    </View>
  );
};

/**
 * `flex: 1` gives the texts the width left beside the cover, so a long title is cut off within it.
 */
const look = StyleSheet.create({
  product: { gap: 12 },
  row: { flexDirection: "row", alignItems: "center", gap: 16 },
  texts: { flex: 1, gap: 12 },
  description: { color: ColorPalette.gray5 },
});
