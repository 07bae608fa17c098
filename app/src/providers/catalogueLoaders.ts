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
export type CategoryProducts = RequestEntry<RequestEntry<Pdp>[]> & {
  /** The category has more products than these. */
  hasMore?: boolean;
};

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

/** A page with several products isn't for sale, nor is a product without a licence for the member's country. */
export const isForSale = (entry: RequestEntry<Pdp>, country: string) => {
  const products = entry.data?.products;
  return !products?.length || Boolean(getProductByCountryAttribute(products, country));
};

type Product = RequestEntry<Pdp>;

const isLost = ({ pending, data }: Product) => !pending && !data;

/** Whether all the books have failed to load. False for an empty list. */
export const areLost = (books: Product[]) => books.length > 0 && books.every(isLost);

/** Leaves out the books that have failed to load, so that there is no gap in their place. */
export const withoutLost = (books: Product[]) => books.filter((book) => !isLost(book));

const described = new WeakMap<Product, Map<string, Product>>();

/** Returns the same object for the same product and fields. Otherwise every render would render all rows again. */
const describe = (product: Product & { data: Pdp }, added: Partial<Pdp>): Product => {
  const known = described.get(product) ?? new Map<string, Product>();
  described.set(product, known);
  const place = JSON.stringify(added);
  const record = known.get(place) ?? { pending: false, error: null, data: { ...product.data, ...added } };
  known.set(place, record);
  return record;
};

/** Which of a category's products are wanted. The others are not read at all. */
export interface Wanted {
  /** Reads until there are this many, not counting those that `accepts` rejects. */
  limit?: number;
  accepts?: (book: Pdp) => boolean;
  /** Another order than the server's. */
  arrange?: (ids: (number | string)[]) => (number | string)[];
}

const useProductsOf = (
  askProduct: (id: number | string) => Product,
  name: string,
  filter: Filter | undefined,
  withPrefix: boolean,
  { limit = Number.POSITIVE_INFINITY, accepts = () => true, arrange = (ids) => ids }: Wanted = {},
  addedFields?: (category: Category, position: number) => Partial<Pdp>,
): CategoryProducts => {
  const { regionCountryCode } = useContext(RegionContext);
  const { entry, prefix } = findProductCategory(useCategoryLoader(), name, filter, withPrefix);
  if (!isOpen(entry)) return { ...entry, data: null };
  const category = entry.data;
  const data: Product[] = [];
  const ids = arrange(category.children ?? []);
  let position = 0;
  for (; position < ids.length && data.length < limit; position++) {
    const product = askProduct(ids[position] ?? "");
    if (!isForSale(product, regionCountryCode)) continue;
    if (!isOpen(product)) data.push(product);
    else if (accepts(product.data)) {
      const url = `${prefix}${product.data.url}`;
      data.push(describe(product, { url, ...addedFields?.(category, position) }));
    }
  }
  return { pending: false, error: null, data, hasMore: position < ids.length };
};

const featuredFlag = ({ featured }: Category, position: number) => ({
  isFeatured: Boolean(featured?.[position]),
});

export const useCategoryProducts = (name: string, filter?: Filter, withPrefix = true) =>
  useProductsOf(useProductLoader(), name, filter, withPrefix, undefined, featuredFlag);

export const useCategoryThumbnails = (name: string, filter?: Filter, withPrefix = true, wanted?: Wanted) =>
  useProductsOf(useThumbnailLoader(), name, filter, withPrefix, wanted);

export const useCategoryPDPs = (name: string, filter?: Filter, withPrefix = true) =>
  useProductsOf(useProductDetailLoader(), name, filter, withPrefix);

/** Whether the first books of these categories' trays have loaded. */
export const useAreTraysLoaded = (names: string[], filter: Filter | undefined, books: number) => {
  const askCategory = useCategoryLoader();
  const askBook = useThumbnailLoader();
  return names.every((name) => {
    const { entry } = findProductCategory(askCategory, name, filter, false);
    return !entry.pending && (entry.data?.children ?? []).slice(0, books).every((id) => !askBook(id).pending);
  });
};

/** Loads a category's children before the member opens them. */
export const usePreloadedCategories = (name: string, filter?: Filter): RequestEntry<Category> | undefined => {
  const ask = useCategoryLoader();
  const entry = ask(name, filter);
  if (!isOpen(entry)) return entry;
  if (entry.data.childType === "Category") for (const child of entry.data.children ?? []) ask(child, filter);
};
