import { getProductImageArray } from "@/services/catalogue/getProductImageArray";
import type { BookshelfReview, Pdp } from "@/types";

type Shelf = BookshelfReview[] | null | undefined;

/** Tells a shelf entry from a product record. */
export const satisfiesBookshelfReview = (book: BookshelfReview | Pdp): book is BookshelfReview =>
  Boolean((book as BookshelfReview).bookType);

/** The member's own entry for the book, with the given fields laid over it. */
export const getUpdatedBookshelfReview = (bookshelf: Shelf, entry: BookshelfReview): BookshelfReview => ({
  ...bookshelf?.find(({ pdpId }) => pdpId === entry.pdpId),
  ...entry,
});

export const convertThumbnailToBookshelfReview = (bookshelf: Shelf, product: Pdp): BookshelfReview =>
  getUpdatedBookshelfReview(bookshelf, {
    pdpId: product.pdpId,
    images: getProductImageArray(product.products),
    pdpTitle: product.title,
    pdpAuthors: product.authors?.[0],
    bookType: "book",
  });

export const parseBookByType = (
  bookshelf: Shelf,
  book: BookshelfReview | Pdp | null | undefined,
): BookshelfReview | undefined => {
  if (!book) return undefined;
  return satisfiesBookshelfReview(book)
    ? getUpdatedBookshelfReview(bookshelf, book)
    : convertThumbnailToBookshelfReview(bookshelf, book);
};

/** A shelf that the server did not send as a list has no entries. */
export const findShelfEntry = (bookshelf: Shelf, id: number): BookshelfReview | undefined =>
  Array.isArray(bookshelf) ? bookshelf.find(({ pdpId }) => pdpId === id) : undefined;
