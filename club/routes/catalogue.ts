/*
 * Answers requests for book and goods pages, product lists, reviews, categories, month addresses
 * and search. The handlers read the shared club state at the time of each request; the one thing
 * they write is a wish for a book, added to the visitor's requested books. Lists go through
 * trimmed to stay small, while a single page is sent whole. Categories and search both use
 * inFormat to turn book numbers into audiobook numbers, so they agree on which titles have an
 * audiobook.
 */
import { HTTPException } from "hono/http-exception";
import { findProduct } from "../catalogue";
import type { Club } from "../club";
import { visitor } from "../identity";
import { monthUrl } from "../seed/categories";
import { reviewsOf } from "../seed/reviews";
import type { Product } from "../state";
import type { Routers } from ".";

/** The fields of a product that lists need. */
const TRIMMED = [
  "pdpId",
  "title",
  "url",
  "productType",
  "authors",
  "mainGenre",
  "abstract",
  "badges",
  "products",
  "audiobook",
  "isSelection",
  "isSwag",
  "tessaronSuppress",
  "couponPrice",
  "cadCouponPrice",
  "rdvnEarlyExclusiveReleaseDate",
] as const;

/**
 * A field that the product lacks is left out, but one that is set to null stays in as null. That
 * difference matters for the audiobook, which is blanked rather than removed for Canadians.
 */
const trimmed = (product: Product) => ({
  id: product.pdpId,
  ...Object.fromEntries(TRIMMED.filter((field) => field in product).map((field) => [field, product[field]])),
});

/** What members of this club have written about a book, as others read it. */
const writtenReviews = (club: Club, pdpId: number, wanted: string) =>
  Object.values(club.state.accounts).flatMap(({ account, address, bookshelf }) => {
    // An account adds at most one review of a book, since only the first matching entry on its
    // shelf is read.
    const entry = bookshelf.find((one) => one.pdpId === pdpId);
    // A review of nothing but spaces counts as none. The empty list makes flatMap drop the account
    // without leaving a gap.
    if (!entry?.review?.trim() || (wanted !== "all" && wanted !== entry.rating)) return [];
    return {
      first_name: account.firstName,
      // Readers are shown by their initial.
      last_name: account.lastName?.charAt(0),
      loyalty_tier: account.loyaltyStats?.loyaltyTier,
      rating: entry.rating,
      city: address?.city,
      state: address?.state,
      review: entry.review,
    };
  });

/** Books and shelves, which visitors may read too. */
export const catalogueRoutes = ({ v1, v2, club }: Routers) => {
  v1.get("/pdp/book/:id", (c) => {
    const product = findProduct(club, c.req.param("id"));
    if (!product) throw new HTTPException(404, { message: "We can’t find that book." });
    return c.json(product);
  });
  v1.get("/pdp/swag/:id", (c) => {
    // Boxes hold the id of the variant, not that of the page.
    const id = c.req.param("id");
    // The key of the goods is tried first, then the variants of each piece. Variant ids are
    // compared as text, because the id in the address is a string.
    const piece =
      club.state.goods[id] ??
      Object.values(club.state.goods).find(({ products }) => products?.some((one) => String(one.id) === id));
    if (!piece) throw new HTTPException(404, { message: "We no longer sell that." });
    return c.json(piece);
  });
  for (const path of ["/pdp", "/product"] as const) {
    v1.get(path, (c) => {
      const { list } = c.req.query();
      // A list keeps its order and length: if 9 is unknown, "5,9,7" gives three entries with null
      // in the middle, so the caller can match them by position. Without a list, only the books
      // marked as a selection are sent.
      const found = list
        ? list.split(",").map((id) => findProduct(club, id))
        : Object.values(club.state.products).filter(
            ({ isSelection, productType }) => isSelection && productType === "book",
          );
      // Audiobooks are not sold in Canada, where a title that carries one would be hidden.
      const isCanadian = visitor(c, club)?.account.countryCode === "CA";
      // Works on a copy, because the products in the club state are shared by all requests and
      // must keep their audiobook for other countries.
      const listed = (product: Product) =>
        isCanadian && product.productType === "book" ? { ...product, audiobook: null } : product;
      return c.json(found.map((product) => (product ? trimmed(listed(product)) : null)));
    });
  }
  v1.get("/productMessage/:id", (c) => c.json(club.state.messages.products[c.req.param("id")] ?? []));

  v1.get("/review/:id/:rating/:limit", (c) => {
    const { id, rating, limit } = c.req.param();
    const product = findProduct(club, id);
    // An unknown book simply has no reviews here, unlike on its own page, where it is a 404.
    if (!product) return c.json([]);
    const others = reviewsOf(product.pdpId, product.ratingsDistribution ?? {}, rating);
    // Members' reviews go first, so the limit cuts the others before them: with two written
    // reviews and a limit of 5, three others fit. A limit that is not a number gives an empty
    // list.
    return c.json([...writtenReviews(club, product.pdpId, rating), ...others].slice(0, Number(limit)));
  });

  /** For lists of audiobooks, replaces each book by its audiobook's page, and removes books without one. */
  const inFormat = (format: string | undefined) => {
    // Returns a list for each child, so that flatMap can keep it, swap it or drop it.
    const convert = (child: unknown): unknown[] => {
      if (format !== "audiobooks") return [child];
      // The groups of a menu hold lists of their own.
      if (child && typeof child === "object" && "children" in child) {
        // The group is copied, which leaves the stored menu as it was. A group stays in the menu
        // even if none of its children has an audiobook.
        return [{ ...child, children: (child.children as unknown[]).flatMap(convert) }];
      }
      // Only numbers are looked up as books. Other children, such as text, pass unchanged.
      if (typeof child !== "number") return [child];
      const page = findProduct(club, child)?.audiobook?.pdpId;
      return page ? [page] : [];
    };
    return convert;
  };

  v2.get("/category", (c) => {
    const { list = "", filter } = c.req.query();
    return c.json(
      list.split(",").map((name) => {
        // An unknown name gives null in its place, so the answer lines up with the names that were
        // asked for.
        const category = club.state.categories[name];
        return category ? { ...category, children: category.children.flatMap(inFormat(filter)) } : null;
      }),
    );
  });
  v2.get("/category/all-months-urls", (c) => {
    // Months without a category of their own are left out, as their address would lead nowhere.
    // The filter makes a new array, so reversing it does not touch the club's own cycles.
    const months = club.state.cycles.filter((cycle) => club.state.categories[monthUrl(cycle)]).reverse();
    const years: Record<string, string[]> = {};
    for (const cycle of months) {
      const year = cycle.startDate.slice(0, 4);
      // A start date of "2024-03-01" files its month under "2024". JavaScript puts such
      // number-like keys in ascending order, so the reversal above affects only the months within
      // a year.
      years[year] = [...(years[year] ?? []), monthUrl(cycle)];
    }
    return c.json(years);
  });
  v2.get("/search/query", (c) => {
    const { s = "", onlyCanada, formatFilter } = c.req.query();
    const words = s.toLowerCase().split(/\s+/).filter(Boolean);
    // Every word must occur, in any order and also inside longer words, so "king ste" finds
    // "Stephen King". Without the length check a blank search would match everything, because
    // every is true for an empty list.
    const matches = (text: string) =>
      words.length > 0 && words.every((word) => text.toLowerCase().includes(word));
    // Title, authors and genre are joined before matching, so one search can mix words from all
    // three. The Canadian licence is read from the first of the book's products.
    const pdp = Object.values(club.state.products)
      .filter(({ productType }) => productType === "book")
      .filter(({ audiobook }) => formatFilter !== "audiobooks" || audiobook)
      .filter(({ products }) => onlyCanada !== "true" || products?.[0]?.hasCaLicense)
      .filter(({ title = "", authors = [], mainGenre = "" }) =>
        matches([title, ...authors, mainGenre].join(" ")),
      )
      .flatMap(({ pdpId }) => inFormat(formatFilter)(pdpId));
    const genres = club.state.categories["genres-nav"]?.children ?? [];
    // Genres are matched by their address with dashes read as spaces, so "true crime" finds one
    // that contains "true-crime".
    return c.json({ pdp, genre: genres.filter((url) => matches(String(url).replaceAll("-", " "))) });
  });

  // Wishes for a book that is not licensed in Canada, or that has no audiobook yet.
  for (const path of ["/product/requestCaRestictedPdp", "/digitalAssetPurchase/requestAudioBook"]) {
    v2.post(path, async (c) => {
      const { pdpId, productId } = await c.req.json();
      // The number may come under either name, and pdpId wins if both are sent. Someone who is not
      // recognised gets the same answer, but nothing is stored.
      visitor(c, club)?.requestedBooks.push(Number(pdpId ?? productId));
      return c.json({ ok: true });
    });
  }
};
