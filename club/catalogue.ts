import type { BoxProduct } from "@/types";
import type { Club } from "./club";
import type { Product } from "./state";

const sells = (id: number | string) => (product: Product) =>
  product.products?.some(({ productId }) => String(productId) === String(id)) ?? false;

/** A product by the id of its page or, failing that, by the id under which boxes hold it. */
export const findProduct = ({ state }: Club, id: number | string): Product | undefined =>
  state.products[id] ?? Object.values(state.products).find(sells(id));

/** What a line of a box tells of its book. */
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
  for (const { name: title, featuredImg: img, products: variants = [] } of Object.values(goods)) {
    const variant = variants.find((one) => String(one.id) === String(id));
    if (variant?.isInStock) {
      const { isInStock: _, ...sold } = variant;
      return { ...sold, title, img, authors: [], productType: "swag" };
    }
  }
  return undefined;
};
