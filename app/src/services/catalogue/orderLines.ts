import type { OrderProduct } from "@/types";

const compare = (a: OrderProduct, b: OrderProduct) => {
  const first = (isFirst: (product: OrderProduct) => boolean) => Number(isFirst(b)) - Number(isFirst(a));
  const isGift = ({ productType, promoPrice }: OrderProduct) =>
    productType === "swag" && promoPrice === "$0.00";
  const [typeA = "", typeB = ""] = [a.productType, b.productType];
  return (
    first(({ boxType }) => boxType === "Selection") ||
    (typeA < typeB ? -1 : Number(typeA > typeB)) ||
    -first(isGift)
  );
};

/**
 * The month's pick, the books, then the rest by kind, free goods last. Old orders, which lack these fields, keep the
 * order in which they came.
 */
export const sortOrderLines = (products: OrderProduct[]) =>
  products[0]?.boxType && products[0].productType ? [...products].sort(compare) : products;

interface LineKind {
  isAudiobook?: boolean;
  isFreeAudiobook?: boolean;
}

/** What was paid, and the regular price when that was another one. */
export const orderLineAmounts = (
  { price, promoPrice, creditApplied }: OrderProduct,
  { isAudiobook, isFreeAudiobook }: LineKind,
) => {
  const regular = promoPrice && promoPrice !== price ? price : undefined;
  if (promoPrice) return { paid: promoPrice, regular };
  if (isFreeAudiobook) return { paid: "Free", regular };
  return { paid: creditApplied || isAudiobook ? "1 credit" : price, regular };
};
