import type { PdpProductType } from "@/types";

/** The author line of a product page. */
export const getPdpAuthorLabel = (authors?: string[] | null, productType?: PdpProductType) => {
  const author = authors?.[0];
  if (!author) return "";
  return productType === "litMag" ? author : `by ${author}`;
};
