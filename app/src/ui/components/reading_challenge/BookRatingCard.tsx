/*
 * Shows a book's jacket above three rating icons, and starts the rating flow from either. Each
 * press goes through `rate`, which logs it and then writes the rating, the step and the book to
 * the challenge context. The card keeps no state: what happens next depends on those who read that
 * context.
 */
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { useReadingChallenge2024 } from "@/providers/ReadingChallenge2024Provider";
import { logEvent } from "@/services/analytics/analyticsService";
import { textTransformRating } from "@/services/challenge/ratedBooks";
import type { BookRating, BookshelfReview } from "@/types";
import { RatingIcon } from "@/ui/components/rating/RatingIcon";
import { JacketSizes } from "@/ui/elements/product/jacketSizes";
import { Background } from "@/ui/elements/shared/Background";
import { Shadow } from "@/ui/elements/shared/Shadow";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { ShelfJacket } from "./ShelfJacket";

interface Props {
  /**
   * Handed to `setActiveBook` whole, as the book that the flow is about.
   */
  item: BookshelfReview;
  /**
   * Position in the list; it only decides whether the card gets the left margin of the first one.
   */
  index: number;
  top?: number;
  right?: number;
  /** The badge on whose page the card stands. */
  containerBadgeName?: string;
}

/**
 * "didn't read" is a `BookRating` too, but the card offers no icon for it.
 */
const ratings: BookRating[] = ["loved", "liked", "disliked"];

/** A book to rate: a press opens the rating flow, with the pressed rating chosen. */
export const BookRatingCard = ({ item, index, top = 0, right = 0, containerBadgeName }: Props) => {
  const { setParams, setRateStep, setActiveBook } = useReadingChallenge2024();
  const { pdpId, pdpTitle, bookType } = item;

  // Without a rating the press came from the jacket. Handlers must wrap this in an arrow function,
  // since `onPress` would otherwise pass its event as the rating.
  const rate = (rating?: BookRating) => {
    const place = containerBadgeName ? "_InBadge" : "";
    // A press on the liked icon logs "Clicked_RC_BookRating_liked"; one on the jacket, on a
    // badge's page, logs "Clicked_RC_BookRating_Jacket_InBadge". The call is not awaited, so the
    // flow doesn't wait for the log.
    void logEvent(`Clicked_RC_BookRating_${rating ?? "Jacket"}${place}`, {
      pdpId,
      pdpTitle,
      bookType,
      badge: containerBadgeName,
    });
    // The key is passed even when `rating` is undefined, so a press on the jacket states that
    // nothing is chosen yet.
    setParams({ rating });
    setRateStep("rate");
    setActiveBook(item);
  };

  return (
    <View style={[styles.card, { marginTop: top, marginRight: right }, index === 0 && styles.first]}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={`Rate ${pdpTitle}`}
        onPress={() => rate()}
      >
        <View accessibilityLabel="bookToRate" style={styles.jacket}>
          <Background fromColor={ColorPalette.offWhite2} toColor={ColorPalette.offWhite2} borderRadius={8} />
          <ShelfJacket book={item} size={JacketSizes.Mini} hasShadow={false} />
        </View>
      </TouchableOpacity>
      <View style={styles.ratings}>
        {ratings.map((rating) => (
          <TouchableOpacity
            key={rating}
            accessibilityRole="button"
            accessibilityLabel={textTransformRating("ratingButton", rating)}
            onPress={() => rate(rating)}
            style={styles.rating}
          >
            <RatingIcon rating={rating} size={24} isActive={false} />
          </TouchableOpacity>
        ))}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  card: {
    ...Shadow.clickableItemShadow,
    width: 152,
    height: 156,
    marginBottom: 20,
    borderWidth: 1,
    borderColor: ColorPalette.gray2,
    borderRadius: 8,
    backgroundColor: ColorPalette.white,
  },
  first: { marginLeft: 20 },
  jacket: { height: 100, alignItems: "center", justifyContent: "center" },
  ratings: { flex: 1, flexDirection: "row" },
  rating: { flex: 1, alignItems: "center", justifyContent: "center" },
});
