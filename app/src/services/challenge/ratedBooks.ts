/*
 * Labels ratings and picks or counts the books of a shelf by rating. The counts are the lengths of
 * the filtered lists, so a list and its count agree, and a missing shelf gives an empty list and
 * 0.
 */
import type { BookRating, BookshelfReview, RatedBooksFilter } from "@/types";

type Shelf = BookshelfReview[] | null | undefined;
type Rating = BookRating | "not selected" | "" | null | undefined;

const labels: Record<string, Record<string, string> | undefined> = {
  ratingButton: { loved: "Love", liked: "Like", disliked: "Dislike", "didn't read": "Didn't Read" },
  review: { loved: "Loved", liked: "Liked", disliked: "Disliked", "didn't read": "Didn't Read" },
};

/** An absent rating reads as "didn't read"; "not selected" has no label. */
export const textTransformRating = (kind: "ratingButton" | "review", rating: Rating): string =>
  labels[kind]?.[rating || "didn't read"] ?? "";

/**
 * Leaves out "didn't read" as well as absent ratings, so the "all" count can be lower than the
 * number of entries that carry a rating.
 */
export const getRatedBooks = (bookshelf: Shelf): BookshelfReview[] =>
  bookshelf?.filter(({ rating }) => rating && rating !== "didn't read") ?? [];

export const countRatedBooks = (bookshelf: Shelf) => getRatedBooks(bookshelf).length;

/**
 * Compares strictly: an entry without a rating isn't found under "didn't read", although
 * textTransformRating gives both the same label.
 */
export const getRatedByBookRating = (bookshelf: Shelf, rating: BookRating): BookshelfReview[] =>
  bookshelf?.filter((entry) => entry.rating === rating) ?? [];

export const countRatedByBookRating = (bookshelf: Shelf, rating: BookRating) =>
  getRatedByBookRating(bookshelf, rating).length;

export const countRatedBooksByFilter = (bookshelf: Shelf, filter: RatedBooksFilter) =>
  filter === "all" ? countRatedBooks(bookshelf) : countRatedByBookRating(bookshelf, filter);
