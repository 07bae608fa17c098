import type { BookshelfReview } from "@/types";

/** A book's properties in analytics events. */
export const bookFacts = ({ pdpId, pdpTitle, bookType }: BookshelfReview) => ({ pdpId, pdpTitle, bookType });
