type ProductDetailExpProps = {
  /** "modal" when the box shows the page over itself. */
  origin?: string;
  productId?: number;
};

export const ProductDetailExp = (_props: ProductDetailExpProps) => null;
