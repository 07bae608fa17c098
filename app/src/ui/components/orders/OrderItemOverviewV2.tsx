/*
 * Draws an order line in three columns: a small jacket, title with author, and the amounts. Unlike
 * the full line, it strikes out promoPrice whenever one is given, whatever the kind of product.
 * Paid and regular price are tested separately, so either can stand alone.
 */
import { StyleSheet, View } from "react-native";
import type { OrderProduct } from "@/types";
import { BookJacket } from "@/ui/elements/product/BookJacket";
import { LineThroughBlock } from "@/ui/elements/shared/LineThroughBlock";
import { H5Alt, P1Alt, P2Alt } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

type OrderItemOverviewV2Props = {
  title?: string;
  /** What was paid. */
  price?: string;
  /** The regular price, struck through. */
  promoPrice?: string;
  author?: string;
  product: OrderProduct;
  /**
   * A magazine's author text is shown as it is; other products get "by" in front.
   */
  isLitMag?: boolean;
  hasJacketOutline?: boolean;
};

/** One line of an order, in its compact form. */
export const OrderItemOverviewV2 = ({
  title,
  price,
  promoPrice,
  author,
  product,
  isLitMag,
  hasJacketOutline,
}: OrderItemOverviewV2Props) => (
  <View style={look.line}>
    <BookJacket img={product.img} size="mini" progressive bordered={hasJacketOutline} />
    <View style={look.copy}>
      <H5Alt>{title}</H5Alt>
      {author ? <P2Alt custom={look.author}>{isLitMag ? author : `by ${author}`}</P2Alt> : null}
    </View>
    <View style={look.amounts}>
      {price ? <P1Alt>{price}</P1Alt> : null}
      {promoPrice ? <LineThroughBlock text={promoPrice} /> : null}
    </View>
  </View>
);

/**
 * The middle column takes all the free width, which keeps the amounts at the right edge and makes
 * long titles wrap.
 */
const look = StyleSheet.create({
  line: { flexDirection: "row", gap: 16 },
  copy: { flex: 1, gap: 4 },
  author: { color: ColorPalette.gray5 },
  amounts: { alignItems: "flex-end" },
});
