import type { BoxProduct } from "@/types";
import type { Club } from "./club";
import type { Product } from "./state";

const sells = (id: number | string) => (product: Product) =>
  product.products?.some(({ productId }) => String(productId) === String(id)) ?? false;

/** A product by the id of its page or, failing that, by the id under which boxes hold it. */
export const findProduct = ({ state }: Club, id: number | string): Product | undefined =>
  state.products[id] ?? Object.values(state.products).find(sells(id));

/** The same for boxes, which go by the other id first. */
export const findForBox = ({ state }: Club, id: number | string): Product | undefined =>
  Object.values(state.products).find(sells(id)) ?? state.products[id];

/** What a line of a box tells of its product. */
export const boxProduct = (product: Product, id: number | string): BoxProduct => {
  const { title, authors, productType, price, cadPrice, bffPrice = null, cadBffPrice = null, url } = product;
  const img = product.products?.[0]?.img;
  return {
    id: Number(id),
    title,
    img,
    authors,
    productType,
    price,
    cadPrice,
    bffPrice,
    cadBffPrice,
    attributes: {},
    url,
  };
};
