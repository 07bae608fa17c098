import type { BookshelfReview } from "@/types";

const shippedAt = ({ shipDate }: BookshelfReview) => Date.parse(shipDate ?? "") || Number.NEGATIVE_INFINITY;

/**
 * The books without a rating, those shipped last first. Books that never came in a box follow in the order of the
 * shelf.
 */
export const getBooksToRate = (bookshelf: BookshelfReview[] | null | undefined): BookshelfReview[] =>
  (bookshelf ?? [])
    .filter(({ rating }) => !rating)
    .sort((a, b) => (shippedAt(a) === shippedAt(b) ? 0 : shippedAt(b) - shippedAt(a)));
