/*
 * Turns the ids on the wishlist into a row of jackets, looking up the product of each. A press is
 * logged and then handed to the caller.
 */
import { useProductDetailLoader } from "@/providers/catalogueLoaders";
import { logEvent } from "@/services/analytics/analyticsService";
import { useAppSelector } from "@/store";
import { selectWishlistItems } from "@/store/slices/wishlist";
import type { Pdp } from "@/types";
import { JacketRow } from "./JacketRow";

/** The books of the member's to-be-read list, which they may have read by now. */
export const SearchFromTBR = ({ rateIt }: { rateIt: (book: Pdp) => void }) => {
  const wishlistItems = useAppSelector(selectWishlistItems);
  // The hook gives a function that can be called once per id, as a hook itself can't run in a loop
  // of changing length.
  const getProductDetail = useProductDetailLoader();
  // Stands below the hooks, which have to run on every render.
  if (wishlistItems.length === 0) return null;
  const choose = (book: Pdp) => {
    logEvent("clicked_search_from_tbr", { pdpId: book.pdpId, pdpTitle: book.title });
    rateIt(book);
  };
  return (
    <JacketRow
      hasRule
      title="From your TBR"
      books={wishlistItems.map((id) => ({ id, book: getProductDetail(id).data }))}
      action={choose}
    />
  );
};
