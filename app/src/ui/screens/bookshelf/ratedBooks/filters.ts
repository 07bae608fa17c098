import type { RatedBooksFilter } from "@/types";

/** What the shelf can be narrowed to, in the order of the sheet. */
export const filters: RatedBooksFilter[] = ["all", "loved", "liked", "disliked"];

export const filterLabel = (filter: RatedBooksFilter) => filter.charAt(0).toUpperCase() + filter.slice(1);
