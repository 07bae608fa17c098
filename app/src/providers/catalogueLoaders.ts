import { useContext } from "react";
import { RegionContext } from "@/providers/RegionProvider";
import type { Category, CategoryFilter, Pdp, RequestEntry } from "@/types";
import { getProductByCountryAttribute } from "@/ui/elements/product/countryImages";
import {
  useCategoryLoader,
  useProductDetailLoader,
  useProductLoader,
  useThumbnailLoader,
} from "./recordLoaders";

export {
  useCategory,
  useCategoryLoader,
  useLitMagDetail,
  useLitMagDetailLoader,
  useProductDetail,
  useProductDetailLoader,
  useProductLoader,
  useRequestQueue,
  useSwagProductDetail,
  useSwagProductDetailLoader,
  useThumbnailLoader,
} from "./recordLoaders";

type Filter = CategoryFilter | null;
type AskCategory = ReturnType<typeof useCategoryLoader>;

/** The category's own entry, whose data lists one entry per product. */
export type CategoryProducts = RequestEntry<RequestEntry<Pdp>[]>;

const isOpen = <T>(entry: RequestEntry<T>): entry is RequestEntry<T> & { data: T } =>
  !entry.pending && !entry.error && entry.data !== null;

const notFound = { pending: false, error: new Error("Category not found"), data: null };

/** Follows first children down to the category that lists products, and gathers the web path on the way. */
const findProductCategory = (
  ask: AskCategory,
  name: string,
  filter: Filter | undefined,
  withPrefix: boolean,
) => {
  const visited = new Set<number | string>([name]);
  let entry = ask(name, filter);
  let prefix = withPrefix && entry.data ? `${entry.data.url}/` : "";
  while (isOpen(entry) && entry.data.childType === "Category") {
    const child = entry.data.children?.[0];
    if (child === undefined || visited.has(child)) return { entry: notFound, prefix };
    visited.add(child);
    entry = ask(child, filter);
    if (entry.data) prefix += `${entry.data.url}/`;
  }
  return { entry, prefix };
};

/** Several products behind one page, or one without a licence where the member lives, are not for sale. */
const isForSale = (entry: RequestEntry<Pdp>, country: string) => {
  const products = entry.data?.products;
  return !products?.length || Boolean(getProductByCountryAttribute(products, country));
};

const useProductsOf = (
  askProduct: (id: number | string) => RequestEntry<Pdp>,
  name: string,
  filter: Filter | undefined,
  withPrefix: boolean,
  addedFields?: (category: Category, position: number) => Partial<Pdp>,
): CategoryProducts => {
  const { regionCountryCode } = useContext(RegionContext);
  const { entry, prefix } = findProductCategory(useCategoryLoader(), name, filter, withPrefix);
  if (!isOpen(entry)) return { ...entry, data: null };
  const category = entry.data;
  const products = category.children.map((id, position): RequestEntry<Pdp> => {
    const product = askProduct(id);
    if (!isOpen(product)) return product;
    const url = `${prefix}${product.data.url}`;
    return {
      pending: false,
      error: null,
      data: { ...product.data, url, ...addedFields?.(category, position) },
    };
  });
  return {
    pending: false,
    error: null,
    data: products.filter((product) => isForSale(product, regionCountryCode)),
  };
};

const featuredFlag = ({ featured }: Category, position: number) => ({
  isFeatured: Boolean(featured?.[position]),
});

export const useCategoryProducts = (name: string, filter?: Filter, withPrefix = true) =>
  useProductsOf(useProductLoader(), name, filter, withPrefix, featuredFlag);

export const useCategoryThumbnails = (name: string, filter?: Filter, withPrefix = true) =>
  useProductsOf(useThumbnailLoader(), name, filter, withPrefix);

export const useCategoryPDPs = (name: string, filter?: Filter, withPrefix = true) =>
  useProductsOf(useProductDetailLoader(), name, filter, withPrefix);

/** Loads a category's children before the member opens them. */
export const usePreloadedCategories = (name: string, filter?: Filter): RequestEntry<Category> | undefined => {
  const ask = useCategoryLoader();
  const entry = ask(name, filter);
  if (!isOpen(entry)) return entry;
  if (entry.data.childType === "Category") for (const child of entry.data.children) ask(child, filter);
};
