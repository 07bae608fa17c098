import type { CoverImage, PdpProduct } from "@/types";

/** The name of a US cover's Canadian edition while in Canada mode; any other name as it is. */
export const getCanadianImg = (img: string, canadaMode: boolean) =>
  canadaMode ? img.replace("_US_", "_CA_") : img;

export const getImageByCountryAttribute = (imgs: CoverImage[], country: string | null | undefined) =>
  imgs.find(({ attributes }) => {
    const value = attributes?.country?.value;
    return value !== undefined && value === country;
  }) ?? null;

/** The one product that may be sold in the country. It never chooses among several products. */
export const getProductByCountryAttribute = <T extends Pick<PdpProduct, "hasCaLicense">>(
  products: T[] | null | undefined,
  country: string | null | undefined,
): T | null => {
  const [product, ...others] = products ?? [];
  if (!product || others.length > 0) return null;
  return country === "CA" && product.hasCaLicense !== true ? null : product;
};
