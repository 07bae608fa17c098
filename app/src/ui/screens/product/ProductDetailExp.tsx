type ProductDetailExpProps = {
  /** "modal" for a page inside another screen's modal. */
  origin?: "modal";
  productId?: number;
  closeAction?: () => void;
};

export const ProductDetailExp = (_props: ProductDetailExpProps) => null;
