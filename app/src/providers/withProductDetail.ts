import { useProductDetailLoader } from "@/providers/catalogueLoaders";
import { withProps } from "@/providers/withProps";

export type WithProductDetailProps = { getProductDetail: ReturnType<typeof useProductDetailLoader> };

/** Hands a component the loader of product pages as `getProductDetail`. */
export const withProductDetail = withProps(
  "WithProductDetail",
  (): WithProductDetailProps => ({
    getProductDetail: useProductDetailLoader(),
  }),
);
