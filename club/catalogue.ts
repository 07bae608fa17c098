import type { BoxProduct } from "@/types";
import type { Club } from "./club";
import type { Product } from "./state";

const sells = (id: number | string) => (product: Product) =>
  product.products?.some(({ productId }) => String(productId) === String(id)) ?? false;

/** Page ids that the app's samples and buttons link to, each with the page id of the book that is shown there. */
const SAMPLES: Record<string, number> = {
  585: 1401,
  1387: 1416,
  2114: 1412,
  2124: 1421,
  2329: 1434,
  ...Object.fromEntries([2106, 2107, 2108, 2109, 2110, 2111, 2112].map((id, index) => [id, 1422 + index])),
  ...Object.fromEntries([2131, 2132, 2133, 2134, 2135, 2136].map((id, index) => [id, 1440 + index])),
};

const sample = ({ state }: Club, id: number | string): Product | undefined => {
  const book = state.products[SAMPLES[id] ?? ""];
  return book && { ...book, pdpId: Number(id) };
};

/** A product by the id of its page or, failing that, by the id under which boxes hold it. */
export const findProduct = (club: Club, id: number | string): Product | undefined =>
  club.state.products[id] ?? Object.values(club.state.products).find(sells(id)) ?? sample(club, id);

/** The data of a book in a line of the box. */
export const boxProduct = (product: Product, id: number | string): BoxProduct => {
  const {
    title,
    authors,
    productType,
    products,
    price,
    cadPrice,
    bffPrice = null,
    cadBffPrice = null,
  } = product;
  const img = products?.[0]?.img;
  const prices = { price, cadPrice, bffPrice, cadBffPrice };
  return { id: Number(id), title, img, authors, productType, ...prices, attributes: {}, url: product.url };
};

/** What can be put into a box: books and magazines go by the id that is sold, goods by that of their variant. */
export const findForBox = (club: Club, id: number | string): BoxProduct | undefined => {
  const { products, goods } = club.state;
  const book = Object.values(products).find(sells(id)) ?? products[id];
  if (book) return book.products?.[0]?.isInStock === false ? undefined : boxProduct(book, id);
  for (const { name: title, featuredImg: img, products: variants } of Object.values(goods)) {
    const variant = variants?.find((one) => String(one.id) === String(id));
    if (variant?.isInStock) {
      const { isInStock: _, ...sold } = variant;
      return { ...sold, title, img, authors: [], productType: "swag" };
    }
  }
  return undefined;
};
