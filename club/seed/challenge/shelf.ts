import type { BookshelfEntry, Product } from "../../state";

/** An entry of a member's bookshelf for a book or an audiobook. */
export const shelved = (
  { pdpId, title = "", authors = [], productType, products = [], audiobook }: Product,
  more: Partial<BookshelfEntry> = {},
): BookshelfEntry => {
  const isAudiobook = productType === "audiobook";
  // A box contains one edition, so the entry has only the first edition's cover.
  const images = products.slice(0, 1).map(({ img, attributes, isInStock }) => ({
    img: isAudiobook ? (audiobook?.coverImage ?? img) : img,
    attributes,
    isInStock,
  }));
  return {
    pdpId,
    pdpTitle: title,
    pdpAuthors: authors[0] ?? "",
    bookType: isAudiobook ? "audiobook" : "book",
    images,
    rcEligible: [],
    ...more,
  };
};
