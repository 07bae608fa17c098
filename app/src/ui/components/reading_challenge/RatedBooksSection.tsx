/*
 * Shows how many books the member has rated and leads on from there. The heading's link and the
 * rating grid both go through `showRatedBooks`, which opens the list with a matching filter, while
 * the button or link at the bottom starts the search for another book. The filter and the rating
 * step live in the challenge provider, so other screens that use it see what is set here.
 */
import { StyleSheet, View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useReadingChallenge2024 } from "@/providers/ReadingChallenge2024Provider";
import { logEvent } from "@/services/analytics/analyticsService";
import { countRatedBooksByFilter } from "@/services/challenge/ratedBooks";
import type { RatedBooksFilter } from "@/types";
import { RatingGrid } from "@/ui/components/rating/RatingGrid";
import { Button } from "@/ui/elements/form/Button";
import { MagnifyingGlass } from "@/ui/elements/icons/MagnifyingGlass";
import { IconLink } from "@/ui/elements/navigation/IconLink";
import { Link } from "@/ui/elements/navigation/Link";
import { PageSection } from "@/ui/elements/shared/PageSection";
import { H4 } from "@/ui/elements/text";

/**
 * Defined outside the section so that it stays the same component between renders. Created inside,
 * it would be a new type each time, and React would mount the icon anew.
 */
const SearchIcon = ({ size }: { size?: number }) => <MagnifyingGlass size={size} color="primary5" />;

/** The number of rated books, with links to them and to the search for another one to rate. */
export const RatedBooksSection = ({ canJoin }: { canJoin: boolean }) => {
  const { bookshelf, setFilter, setRateStep } = useReadingChallenge2024();
  const { navigate } = useAppNavigation();
  // Counts with "all" whatever filter is set, so the heading's number doesn't shrink after a visit
  // to a filtered list.
  const ratedBooksCount = countRatedBooksByFilter(bookshelf, "all");
  // The filter is set on each call, so one left over from an earlier visit can't narrow what "View
  // all" opens.
  const showRatedBooks = (filter: RatedBooksFilter) => {
    navigate("BookshelfStack", { screen: "ratedBooks" });
    setFilter(filter);
  };
  // Shared by the button and the icon link, so that the wording, the click event and the step they
  // open stay the same whether or not `canJoin` is set.
  const findBook = {
    action: () => setRateStep("rateBookSearch"),
    cta: "Find a book to rate",
    event: "clicks_find_a_book_to_rate",
  };
  return (
    <PageSection top={0}>
      <View style={styles.header}>
        <H4 headingLevel={2} custom={styles.title}>{`Your rated books (${ratedBooksCount})`}</H4>
        <Link
          mod="p1"
          onPress={() => {
            logEvent("Clicked_RC_RatedBooksSection_View_All", { ratedBooksCount });
            showRatedBooks("all");
          }}
        >
          View all
        </Link>
      </View>
      <RatingGrid
        isHighlighted
        copyType="count"
        action={(rating) => {
          // The grid can call back without a rating. Then there is nothing to filter by, so the
          // press is neither logged nor followed.
          if (!rating) return;
          logEvent(`Clicked_RC_RatedBooksSection_${rating}`);
          showRatedBooks(rating);
        }}
      />
      {canJoin ? (
        <Button isFullWidth top={20} onPress={findBook.action} logClickData={{ eventName: findBook.event }}>
          {findBook.cta}
        </Button>
      ) : (
        <IconLink
          cta={findBook.cta}
          LeftIcon={SearchIcon}
          arrowSize={0}
          top={20}
          logClickData={{ eventName: findBook.event }}
          action={() => {
            // This variant logs an event of its own besides the one in `logClickData`; the button
            // passes only the latter.
            logEvent("Clicked_RC_RatedBooksSection_Find_Book");
            findBook.action();
          }}
        />
      )}
    </PageSection>
  );
};

const styles = StyleSheet.create({
  header: {
    flexDirection: "row",
    alignItems: "baseline",
    justifyContent: "space-between",
    gap: 12,
    marginBottom: 20,
  },
  title: { flexShrink: 1 },
});
