/** The bookshelf's pages, one file of their own in the browser. Nothing else of this folder is imported from outside. */
export { BadgeDetails } from "./BadgeDetails";
export { BadgeDetails2025 } from "./BadgeDetails2025";
export { BooksNotRead, BooksNotRead2025 } from "./BooksNotRead";
export { PastVictories } from "./PastVictories";
export { ReadingChallenge } from "./ReadingChallenge";
