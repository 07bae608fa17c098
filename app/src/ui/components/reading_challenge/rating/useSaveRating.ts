/*
 * Gives a form the function that sends a rating. That function waits for the save alone and then
 * answers, while the refresh of the challenge and the changes to the store run on behind it.
 */
import { useAccount } from "@/providers/AccountProvider";
import { useReadingChallenge2024 } from "@/providers/ReadingChallenge2024Provider";
import { signedInMember } from "@/services/account/signedInMember";
import { useAppDispatch, useAppSelector } from "@/store";
import { setTempData } from "@/store/actions";
import { removeFromWishlist } from "@/store/operations/wishlist";
import { selectWishlistItems } from "@/store/slices/wishlist";
import type { BookRating, BookshelfReview } from "@/types";

/** Saves a book's rating, then updates the challenge and the to-be-read list. Resolves to whether it was saved. */
export const useSaveRating = (book: BookshelfReview) => {
  const { account, setAccount, canJoin } = useAccount();
  const challenge = useReadingChallenge2024();
  const wishlistItems = useAppSelector(selectWishlistItems);
  const dispatch = useAppDispatch();
  const { pdpId } = book;

  return async (rating: BookRating, review: string | null | undefined) => {
    if (!account) return false;
    // Read before saving, which adds the book to the shelf.
    const isFirstBook = canJoin && challenge.bookshelf.length === 0;
    // Taken before the first request, so that the follow-up can tell after its waits whether the
    // member is still the same, and otherwise leave the store alone.
    const isSameMember = signedInMember.mark();
    const followUp = async () => {
      await challenge.getReadingChallenge();
      await challenge.getRCRewards();
      if (!isSameMember()) return;
      if (isFirstBook) dispatch(setTempData({ justRatedFistBook: true }));
      if (wishlistItems.includes(pdpId)) {
        await dispatch(removeFromWishlist(pdpId, challenge.rateLocation ?? undefined));
      }
    };

    // Goes by the rating that the book had before this one, so changing a rating is not new.
    const isNew = !book.rating;
    const answer = await challenge.saveBookshelfRating(account, setAccount, pdpId, rating, review, isNew);
    // Only an exact false counts as a failure; another answer leads to the follow-up and true.
    if (answer === false) return false;
    void followUp();
    return true;
  };
};
