/*
 * Reads the reading challenge with the member's bookshelf, and saves ratings. A save runs in a
 * fixed order: the rating is sent, the account's messages are read again, and then the event is
 * logged and the book's entry returned. The two reads report through callbacks, whereas a failed
 * save throws.
 */
import { accountApi } from "@/api/accountApi";
import { apiClient } from "@/api/apiClient";
import { pathSegment } from "@/api/encode";
import { logEvent } from "@/services/analytics/analyticsService";
import { logger } from "@/services/logger";
import { reported } from "@/services/outcome";
import type { Account, BookRating, BookshelfReview, RcRewards, ReadingChallenge, ReviewStats } from "@/types";

export interface BookshelfAndChallenge {
  readingChallenge: ReadingChallenge;
  bookshelf: BookshelfReview[];
  reviewStats: ReviewStats;
}

/** The challenge as the rating has left it, and the book's new entry. */
type SavedRating = Pick<Partial<BookshelfAndChallenge>, "readingChallenge" | "reviewStats"> & {
  saved: BookshelfReview;
};

type OnSuccess = () => void;
type OnFailure = (message: string) => void;

/**
 * The old entry decides the event's name, not the caller's `isNewRating`. A book on the shelf
 * without a rating still counts as "Create".
 */
const trackSaveBookshelfRating = (saved: BookshelfReview, previous: BookshelfReview | undefined) => {
  const kind = previous?.rating ? "Update" : "Create";
  void logEvent(`Track_${kind}_RC_Review`, {
    pdpId: saved.pdpId,
    pdpTitle: saved.pdpTitle,
    bookType: saved.bookType,
    rating: saved.rating,
    prevRating: previous?.rating ?? null,
  });
};

export const readingChallengeApi = {
  getBookshelfAndRC: (onSuccess?: OnSuccess, onFailure?: OnFailure) =>
    reported(
      () => apiClient.get<Partial<BookshelfAndChallenge> | null>("reading_challenge/bookshelf_rc"),
      onSuccess,
      onFailure,
    ),

  getRCRewards: (onSuccess?: OnSuccess, onFailure?: OnFailure) =>
    reported(() => apiClient.get<RcRewards>("reading_challenge/rc_rewards"), onSuccess, onFailure),

  /**
   * Also reads the account's messages, since a rating can add one. If only that read fails, the rating still counts
   * as saved. Without a rating nothing is sent.
   */
  saveBookshelfRating: async (
    bookshelf: BookshelfReview[],
    account: Account,
    setAccount: (account: Account) => void,
    pdpId: number,
    rating: BookRating | null | undefined,
    review: string | null | undefined,
    isNewRating: boolean,
  ): Promise<SavedRating | undefined> => {
    if (!rating) return undefined;
    let answer: Partial<BookshelfAndChallenge> | null;
    try {
      answer = await apiClient.put(`reading_challenge/${pathSegment(pdpId)}/rating`, {
        accountId: account.id,
        pdpId,
        rating,
        review,
        isNewRating,
      });
    } catch (error) {
      logger.error("Error saving Bookshelf Rating: ", error);
      // Callers get a plain `Error` with the same message. Its type and other fields are only on
      // `cause`.
      throw new Error((error as Error).message, { cause: error });
    }
    try {
      setAccount({ ...account, messages: await accountApi.getMessagesByMember() });
    } catch (error) {
      logger.warn("The messages after a rating were not read", error);
    }
    const isThisBook = (entry: BookshelfReview) => entry.pdpId === pdpId;
    const previous = bookshelf.find(isThisBook);
    // The server's entry comes first. Without one, the new values are laid over the old entry. For
    // a book in neither list, `saved` has just `pdpId`, `rating` and `review`, so the event has no
    // title or type.
    const saved = answer?.bookshelf?.find(isThisBook) ?? { ...previous, pdpId, rating, review };
    trackSaveBookshelfRating(saved, previous);
    // Spreading a null answer adds nothing, which leaves `{ saved }` alone.
    return { ...answer, saved };
  },

  /** The lowest version of the app that may show the challenge of 2025. */
  getAppVersionForRC2025UpdateAppScreen: () =>
    apiClient.get<string | number>("reading_challenge/app_version_for_rc2025"),
};
