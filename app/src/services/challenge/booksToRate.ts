import type { BookshelfReview } from "@/types";

const shippedAt = ({ shipDate }: BookshelfReview) => Date.parse(shipDate ?? "") || Number.NEGATIVE_INFINITY;

/** The newest first. What never came in a box is last, in the order of the shelf. */
export const getBooksToRate = (bookshelf: BookshelfReview[] | null | undefined): BookshelfReview[] =>
  (bookshelf ?? [])
    .filter(({ rating }) => !rating)
    .sort((a, b) => (shippedAt(a) === shippedAt(b) ? 0 : shippedAt(b) - shippedAt(a)));
