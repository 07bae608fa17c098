/*
 * Loads the thumbnails of one fixed category and offers them as a row of jackets. A press is
 * logged first and then handed to the caller.
 */
import { useCategoryThumbnails } from "@/providers/catalogueLoaders";
import { logEvent } from "@/services/analytics/analyticsService";
import type { Pdp } from "@/types";
import { Spinner } from "@/ui/elements/shared/Spinner";
import { JacketRow } from "./JacketRow";

/** The club's popular hardcovers, from which a member can choose one to rate. */
export const SearchCategoryHighlight = ({ rateIt }: { rateIt: (book: Pdp) => void }) => {
  const { pending, data } = useCategoryThumbnails("popular-right-now", null, true);
  if (pending) return <Spinner top={40} bottom={40} />;
  // Entries without book data are dropped, so three thumbnails of which one is empty give two
  // jackets. A missing result gives an empty row.
  const books = (data ?? []).flatMap(({ data: book }) => (book ? [{ id: book.pdpId, book }] : []));
  const choose = (book: Pdp) => {
    logEvent("clicked_search_highlighted_cat", { pdpId: book.pdpId, pdpTitle: book.title });
    rateIt(book);
  };
  return <JacketRow title="Popular hardcovers" books={books} action={choose} />;
};
