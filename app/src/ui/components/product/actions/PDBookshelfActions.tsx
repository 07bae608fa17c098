/*
 * Draws a column of two buttons for one book and starts the rating flow from either the rating or
 * the share button. The challenge shelf decides whether the book counts as rated, and the wishlist
 * in the store decides how the to-be-read button looks. Opening a step writes the active book and
 * the step into the shared challenge context, inside the callback given to the surrounding modal.
 */
import { StyleSheet, View } from "react-native";
import { useAccount } from "@/providers/AccountProvider";
import { useReadingChallenge2024 } from "@/providers/ReadingChallenge2024Provider";
import { logEvent } from "@/services/analytics/analyticsService";
import { findShelfEntry } from "@/services/challenge/bookshelfReviews";
import { useAppSelector } from "@/store";
import { selectWishlistItems } from "@/store/slices/wishlist";
import type { Pdp, RateStep } from "@/types";
import { ShareIcon } from "@/ui/elements/icons/ShareIcon";
import { NavigationalButton } from "@/ui/elements/navigation/NavigationalButton";
import { useLeaveModal } from "./LeaveModalContext";
import { RatingFAB } from "./RatingFAB";
import { TBRButton } from "./TBRButton";

/** The member's rating, and beside it the to-be-read list or, for a book that is rated, sharing. */
export const PDBookshelfActions = ({ pdp }: { pdp?: Pdp | null }) => {
  const policyType = useAccount()?.account?.policy?.type;
  const { bookshelf, setActiveBook, setRateStep } = useReadingChallenge2024();
  const wishlistItems = useAppSelector(selectWishlistItems);
  const leaveModal = useLeaveModal();
  // Comes after the hooks, because React needs them to run in the same order on every render, with
  // or without a book.
  if (!pdp) return null;

  // A rating of "didn't read" counts as rated too.
  const isRated = Boolean(findShelfEntry(bookshelf, pdp.pdpId)?.rating);
  const canShare = isRated && (policyType === "Member" || policyType === "Courtesy");

  // The rating button passes no step, so a rated book opens at "myRating" and an unrated one at
  // "rate".
  const openRatingFlow = (step: RateStep = isRated ? "myRating" : "rate") => {
    if (step === "pdpRecommend") {
      void logEvent("clicks_share_book_from_pdp", { pdpId: pdp.pdpId, pdpTitle: pdp.title });
    }
    leaveModal(() => {
      setActiveBook(pdp);
      setRateStep(step);
    });
  };

  return (
    <View style={styles.column}>
      <RatingFAB thumbnail={pdp} openRateModal={openRatingFlow} />
      {canShare ? (
        <NavigationalButton
          size="small"
          accessibilityLabel="Share this book"
          action={() => openRatingFlow("pdpRecommend")}
        >
          <ShareIcon size={24} />
        </NavigationalButton>
      ) : (
        <TBRButton pdpId={pdp.pdpId} isOnList={wishlistItems.includes(pdp.pdpId)} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({ column: { alignItems: "center", gap: 12, paddingBottom: 30 } });
