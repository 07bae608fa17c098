import type { BoxProduct } from "@/types";
import type { Club } from "./club";
import type { Product } from "./state";

/** A product by the id of its page or, failing that, by the id under which boxes hold it. */
export const findProduct = (club: Club, id: number | string): Product | undefined =>
  club.state.products[id] ??
  Object.values(club.state.products).find(({ products }) =>
    products?.some(({ productId }) => String(productId) === String(id)),
  );

/** What a box or a magazine order holds of a product. Boxes go by product id, so that one is tried first. */
export const boxProduct = (club: Club, id: number | string): BoxProduct | undefined => {
  const all = Object.values(club.state.products);
  const product =
    all.find(({ products }) => products?.some(({ productId }) => String(productId) === String(id))) ??
    club.state.products[id];
  if (!product) return undefined;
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
