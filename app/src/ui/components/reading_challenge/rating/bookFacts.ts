import type { BookshelfReview } from "@/types";

/** What events tell of a book. */
export const bookFacts = ({ pdpId, pdpTitle, bookType }: BookshelfReview) => ({ pdpId, pdpTitle, bookType });
