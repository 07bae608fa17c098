/*
 * Draws one full line of an order: picture, title, credits, author and price. The flags choose the
 * picture through Picture and also how the line is aligned. One amount is shown as the price,
 * promoPrice if there is one and otherwise price, and for some products and transactions the
 * regular price follows, struck through.
 */
import { StyleSheet, View } from "react-native";
import type { OrderProduct, OrderTransactionType } from "@/types";
import { LogoStamp } from "@/ui/elements/icons/LogoStamp";
import { QuilletStamp } from "@/ui/elements/icons/QuilletStamp";
import { AudiobookJacket } from "@/ui/elements/product/AudiobookJacket";
import { BookJacket } from "@/ui/elements/product/BookJacket";
import { LineThroughBlock } from "@/ui/elements/shared/LineThroughBlock";
import { H5Alt, P1Alt } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

type OrderItemOverviewProps = {
  title?: string;
  /** The regular price. */
  price?: string;
  /** What was paid after a promotion. */
  promoPrice?: string;
  author?: string;
  img?: string;
  product?: OrderProduct;
  isBook?: boolean;
  isAudiobook?: boolean;
  isLitMag?: boolean;
  isSubIntroLitMag?: boolean;
  type?: OrderTransactionType;
  /**
   * Only a positive number is shown: 1 gives "1 credit", 2 gives "2 credits", and 0 or less gives
   * no line.
   */
  creditDelta?: number;
};

/** One line of an order with its picture. */
export const OrderItemOverview = (props: OrderItemOverviewProps) => {
  const { title, price, promoPrice, author, product, isLitMag, type, creditDelta = 0 } = props;
  // These lines show the LogoStamp, and they alone are centred against it.
  const isPlain = !props.isBook && !props.isAudiobook && !props.isSubIntroLitMag;
  // Other lines show only what was paid, even when a higher regular price was passed in.
  const showsRegular = product?.productType === "swag" || type === "renewal" || type === "rejoin";
  // Falls back to the product's own price, so an originalPrice of 20 gives "$20". For a renewal
  // with price "$18" and promoPrice "$9", the line shows $9 and strikes out $18. Equal texts are
  // not repeated.
  const regular = price || (product?.originalPrice ? `$${product.originalPrice}` : "");
  return (
    <View style={[look.line, isPlain && look.centred]}>
      <Picture {...props} />
      <View style={look.copy}>
        <H5Alt>{title}</H5Alt>
        {creditDelta > 0 ? (
          <P1Alt custom={look.gray}>{`${creditDelta} credit${creditDelta === 1 ? "" : "s"}`}</P1Alt>
        ) : null}
        {author ? <P1Alt custom={look.gray}>{isLitMag ? author : `by ${author}`}</P1Alt> : null}
        {promoPrice || price ? <P1Alt>{promoPrice || price}</P1Alt> : null}
        {promoPrice && showsRegular && regular && regular !== promoPrice ? (
          <View style={look.regular}>
            <LineThroughBlock text={regular} />
          </View>
        ) : null}
      </View>
    </View>
  );
};

/**
 * The audiobook check has to come first, because BoxDetail sets isBook on audiobooks too.
 */
const Picture = ({ img, product, isBook, isAudiobook, isSubIntroLitMag }: OrderItemOverviewProps) => {
  if (isAudiobook) return <AudiobookJacket img={img} size="xsmall" hasShadow={false} />;
  if (isBook) {
    return <BookJacket img={product?.img} size="xsmall" progressive />;
  }
  return isSubIntroLitMag ? <QuilletStamp size={56} /> : <LogoStamp />;
};

const look = StyleSheet.create({
  line: { flexDirection: "row", gap: 16 },
  centred: { alignItems: "center" },
  copy: { flex: 1, gap: 4 },
  gray: { color: ColorPalette.gray5 },
  regular: { alignSelf: "flex-start" },
});
