/*
 * Puts a heading over the carousel of additional books, which is given no props from here.
 */
import { AdditionalBooksCarousel } from "@/ui/components/best_new_books/AdditionalBooksCarousel";
import { BnbHeaderAndDek } from "@/ui/elements/text/Headers";

export const MemberFavesBlock = () => (
  <>
    <BnbHeaderAndDek hed="Member faves" dek="See what other readers recommend." />
    <AdditionalBooksCarousel />
  </>
);
