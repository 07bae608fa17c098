/*
 * Shows a small round of rating state for one book: it looks the book up on the challenge shelf,
 * picks icon and label from the rating found, and leaves the press to its parent.
 */
import { useReadingChallenge2024 } from "@/providers/ReadingChallenge2024Provider";
import { findShelfEntry } from "@/services/challenge/bookshelfReviews";
import { textTransformRating } from "@/services/challenge/ratedBooks";
import type { Pdp } from "@/types";
import { RatingIcon } from "@/ui/components/rating/RatingIcon";
import { NavigationalButton } from "@/ui/elements/navigation/NavigationalButton";

type RatingFABProps = { thumbnail?: Pdp | null; openRateModal: () => void };

/** The member's rating of a book, and the way to give or change one. */
export const RatingFAB = ({ thumbnail, openRateModal }: RatingFABProps) => {
  const { bookshelf } = useReadingChallenge2024();
  // Placed below the hook, so the hook also runs when there is no book.
  if (!thumbnail) return null;
  const rating = findShelfEntry(bookshelf, thumbnail.pdpId)?.rating;
  // The press handler is wrapped so that no argument reaches openRateModal. The parent's function
  // takes an optional step there, and a press event would replace its default.
  return (
    <NavigationalButton
      size="small"
      action={() => openRateModal()}
      accessibilityLabel={rating ? `Your rating: ${textTransformRating("review", rating)}` : "Rate this book"}
    >
      <RatingIcon rating={rating || "not selected"} size={24} />
    </NavigationalButton>
  );
};
