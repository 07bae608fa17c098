/*
 * Lets the member find a book by search or from suggested ones. The search form and both
 * suggestion lists hand their choice to rateIt, which makes the book active and moves the sheet to
 * the next step. The suggestions give way to search results, and the link at the bottom leaves the
 * sheet for the full catalogue.
 */
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useReadingChallenge2024 } from "@/providers/ReadingChallenge2024Provider";
import { ScrollPositionProvider } from "@/providers/ScrollPositionProvider";
import { analyticsService, logEvent } from "@/services/analytics/analyticsService";
import { findShelfEntry } from "@/services/challenge/bookshelfReviews";
import type { Pdp } from "@/types";
import { SearchForm } from "@/ui/components/browse/SearchForm";
import { Link } from "@/ui/elements/navigation/Link";
import { P2Alt } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { useFootEdge } from "@/ui/useFootEdge";
import { SearchCategoryHighlight } from "./SearchCategoryHighlight";
import { SearchFromTBR } from "./SearchFromTBR";

/** Finds a book to rate. */
export const RateBookSearch = () => {
  const { bookshelf, setActiveBook, setRateStep } = useReadingChallenge2024();
  const { navigate } = useAppNavigation();
  // Starts true so that suggestions show before any search. Afterwards they are hidden only when
  // the form reports a state other than "inFocus" together with at least one result.
  const [showsHighlights, setShowsHighlights] = useState(true);
  const edge = useFootEdge(20);
  useEffect(() => {
    void analyticsService.trackScreenView("bookrate");
  }, []);

  const rateIt = (book: Pdp) => {
    // Being on the shelf is not enough, because an entry may have no rating yet. An entry marked
    // "didn't read" does count as rated.
    const isRated = Boolean(findShelfEntry(bookshelf, book.pdpId)?.rating);
    if (!isRated) logEvent("rates_book_from_search", { pdpId: book.pdpId, pdpTitle: book.title });
    // The step and the book belong together: RateSteps picks the screen by the step, and that
    // screen reads the active book. A rated book goes to its saved rating instead of an empty
    // form.
    setRateStep(isRated ? "myRating" : "rate");
    setActiveBook(book);
  };
  const browse = () => {
    logEvent("clicked_browse_all_books");
    // Clearing the step closes the sheet before the catalogue opens.
    setRateStep(undefined);
    navigate("AddonsStack", { screen: "addons" });
  };
  return (
    <View>
      <View style={styles.search}>
        {/* Without it, scrolling the results would fade the header of the page behind the sheet. */}
        <ScrollPositionProvider>
          <SearchForm
            searchType="forRate"
            top={4}
            searchResultAction={rateIt}
            onFocusAction={(state, pdpIds) => setShowsHighlights(state === "inFocus" || pdpIds.length === 0)}
          />
        </ScrollPositionProvider>
      </View>
      {showsHighlights && (
        <View>
          <SearchCategoryHighlight rateIt={rateIt} />
          <SearchFromTBR rateIt={rateIt} />
          <View style={[styles.more, { paddingBottom: edge }]}>
            <P2Alt>{"Still looking for a book? "}</P2Alt>
            <Link size={14} onPress={browse}>
              Browse all books
            </Link>
          </View>
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  search: { borderBottomWidth: 1, borderBottomColor: ColorPalette.gray2 },
  more: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center", padding: 20 },
});
