/** The bookshelf's pages, one file of their own in the browser. Nothing else of this folder is imported from outside. */

// The bundler moves modules that two areas share into a common file, which everybody loads. The steps of the rating
// sheet share many with these pages, so they are exported here.
export { RateSteps2024 } from "@/ui/components/reading_challenge/rc2024/RateSteps2024";
export { RateSteps2025 } from "@/ui/components/reading_challenge/rc2025/RateSteps2025";
export { BadgeDetails } from "./BadgeDetails";
export { BadgeDetails2025 } from "./BadgeDetails2025";
export { BadgeLineItem } from "./BadgeLineItem";
export { BooksNotRead, BooksNotRead2025 } from "./BooksNotRead";
export { PastVictories } from "./PastVictories";
export { ReadingChallenge } from "./ReadingChallenge";
export { RatedBooks } from "./ratedBooks/RatedBooks";
