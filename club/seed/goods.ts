/*
 * Lists the club's merchandise, each thing with its pictures, text and variants. `variant` derives
 * the four prices from one, and `piece` wraps the variants in a product. Exceptions, such as a
 * size that is sold out, are spread over the result of `variant` and so must come after it.
 */
import type { SwagProduct, SwagVariant } from "@/types";

/**
 * The order counts: variant ids of the sweatshirt rise with the position, and the first size is
 * the one out of stock.
 */
const SIZES = ["XS", "S", "M", "L", "XL", "XXL", "3XL"];

/**
 * A price of 48 gives 65 in Canada (64.8 rounded), 43 for `bffPrice` and 59 for `cadBffPrice`. The
 * Canadian price is rounded before the 6 comes off. Without attributes the variant gets an empty
 * object.
 */
const variant = (id: number, price: number, attributes: Record<string, string> = {}): SwagVariant => ({
  id,
  attributes: Object.fromEntries(Object.entries(attributes).map(([name, value]) => [name, { value }])),
  isInStock: true,
  price,
  cadPrice: Math.round(price * 1.35),
  bffPrice: price - 5,
  cadBffPrice: Math.round(price * 1.35) - 6,
});

/**
 * Every piece needs three pictures, named after `picture` with _1, _2 and _3 added.
 */
const piece = (name: string, picture: string, products: SwagVariant[], description: string): SwagProduct => ({
  name,
  featuredImg: picture,
  images: [`${picture}_1`, `${picture}_2`, `${picture}_3`],
  products,
  description,
  abstract: "Designed by readers, made to last longer than a trilogy.",
});

/** What the club sells beside books, by the id of each thing's page. */
export const goods: Record<string, SwagProduct> = {
  3001: piece(
    "The Reading Sweatshirt",
    "Reading_Sweatshirt",
    // The smallest size is sold out.
    SIZES.map((size, index) => ({ ...variant(3101 + index, 48, { size }), isInStock: index > 0 })),
    "Soft inside, loose sleeves, and a pocket that fits a paperback.",
  ),
  3002: piece(
    "The Big Tote",
    "Big_Tote",
    [variant(3201, 24)],
    "Carries eleven hardcovers. We checked, and then lay down.",
  ),
  3003: piece(
    "One More Chapter Mug",
    "Chapter_Mug",
    [variant(3301, 18, { color: "Cream" }), variant(3302, 18, { color: "Blue" })],
    "Holds exactly one more chapter of tea.",
  ),
  3004: piece(
    "Brass Bookmark",
    "Brass_Bookmark",
    // In Canada everybody pays the same for it.
    [{ ...variant(3401, 14), cadBffPrice: null }],
    "For people who never fold the corner.",
  ),
  3005: piece(
    "The Long Weekend Socks",
    "Weekend_Socks",
    ["Moss", "Rust"].flatMap((color, index) =>
      ["S", "M", "L"].map((size, position) => variant(3501 + index * 3 + position, 16, { size, color })),
    ),
    "Thick enough for a stone floor, soft enough for a second volume.",
  ),
};
