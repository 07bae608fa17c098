import type { CoverImage, PdpProduct } from "@/types";

/** A product's covers in the form that jackets take. */
export const getProductImageArray = (products?: PdpProduct[] | null): CoverImage[] | undefined =>
  products?.map(({ attributes, img, isInStock }) => ({ attributes, img, isInStock }));
