/*
 * Shows the members' ratings of a book with a filter and a list of reviews that can grow.
 * `useReviews` holds the selection and the loaded list; `ratingCounts` turns the counts that came
 * with it into a total and percentages. A press on a rating or on the button changes the
 * selection, and the old list stays until the new one arrives.
 */
import { StyleSheet, View } from "react-native";
import type { BookRating, Pdp, RatingsDistribution } from "@/types";
import { RatingGrid } from "@/ui/components/rating/RatingGrid";
import { Button } from "@/ui/elements/form/Button";
import { ActionWrapper } from "@/ui/elements/shared/ActionWrapper";
import { PageSection } from "@/ui/elements/shared/PageSection";
import { H4 } from "@/ui/elements/text";
import { MemberReviewItem } from "./MemberReviewItem";
import { useReviews } from "./useReviews";

/**
 * A rating missing from the counts adds 0 instead of turning the sum into `NaN`.
 */
const sum = (counts: (number | undefined)[]) =>
  counts.reduce<number>((total, count) => total + (count ?? 0), 0);

/** "Didn't read" counts in the total, but not in the percentages. */
const ratingCounts = (counts: RatingsDistribution) => {
  const rated = sum([counts.loved, counts.liked, counts.disliked]);
  return {
    total: sum(Object.values(counts)),
    rated,
    // With 394 of 897 rated books, "liked" has 44%. The check on `rated` avoids a division by zero
    // when nobody has rated the book.
    share: (rating: BookRating) => (rated ? `${Math.round(((counts[rating] ?? 0) / rated) * 100)}%` : "0%"),
  };
};

/** What members say about the book. */
export const Reviews = ({ pdp }: { pdp: Pdp }) => {
  const { shown, filter, isLoadingMore, loadMore, choose } = useReviews(pdp.pdpId);
  // Covers both the time before the first answer and a filter without reviews.
  if (!shown?.reviews.length) return null;

  const { total, rated, share } = ratingCounts(shown.counts);
  // Compared with the limit to decide whether there is more to load. It follows `shown.filter` and
  // not `filter`, which may already name a list that is still loading. For "all" the unread books
  // are left out.
  const count = shown.filter === "all" ? rated : (shown.counts[shown.filter] ?? 0);
  return (
    <PageSection border="top" top={32}>
      <H4 headingLevel={2} bottom={16}>{`Member ratings (${total})`}</H4>
      <RatingGrid
        activeButton={filter}
        overrideButtonCopy={share}
        action={(rating) => choose(rating as typeof filter | null)}
      />
      <View style={styles.list}>
        {shown.reviews.map((memberReview, position) => (
          <MemberReviewItem
            // Reviews have no ids. The index is stable, since the list is always read from its start.
            key={position}
            memberReview={memberReview}
            hasRule={position + 1 < shown.limit}
          />
        ))}
      </View>
      {count > shown.limit && (
        <ActionWrapper top={16}>
          <Button style="secondary" isFullWidth isLoading={isLoadingMore} onPress={loadMore}>
            Load more
          </Button>
        </ActionWrapper>
      )}
    </PageSection>
  );
};

const styles = StyleSheet.create({ list: { marginTop: 16 } });
