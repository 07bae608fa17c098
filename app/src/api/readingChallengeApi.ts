import { accountApi } from "@/api/accountApi";
import { apiClient } from "@/api/apiClient";
import { pathSegment } from "@/api/encode";
import { logEvent } from "@/services/analytics/analyticsService";
import { logger } from "@/services/logger";
import type { Account, BookRating, BookshelfReview, RcRewards, ReadingChallenge, ReviewStats } from "@/types";

export interface BookshelfAndChallenge {
  readingChallenge: ReadingChallenge;
  bookshelf: BookshelfReview[];
  reviewStats: ReviewStats;
}

type OnSuccess = () => void;
type OnFailure = (message: string) => void;

/** Reports through the callbacks and to the caller as well. */
const read = async <T>(path: string, onSuccess?: OnSuccess, onFailure?: OnFailure) => {
  let answer: T;
  try {
    answer = await apiClient.get<T>(path);
  } catch (error) {
    const { message } = error as Error;
    onFailure?.(message);
    throw new Error(message, { cause: error });
  }
  onSuccess?.();
  return answer;
};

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
    read<Partial<BookshelfAndChallenge> | null>("reading_challenge/bookshelf_rc", onSuccess, onFailure),

  getRCRewards: (onSuccess?: OnSuccess, onFailure?: OnFailure) =>
    read<RcRewards>("reading_challenge/rc_rewards", onSuccess, onFailure),

  /** Also brings the account's messages up to date, as a rating can raise one. Without a rating nothing is sent. */
  saveBookshelfRating: async (
    bookshelf: BookshelfReview[],
    account: Account,
    setAccount: (account: Account) => void,
    pdpId: number,
    rating: BookRating | null | undefined,
    review: string | null | undefined,
    isNewRating: boolean,
  ): Promise<BookshelfAndChallenge | undefined> => {
    if (!rating) return undefined;
    try {
      const answer = await apiClient.put<BookshelfAndChallenge>(
        `reading_challenge/${pathSegment(pdpId)}/rating`,
        { accountId: account.id, pdpId, rating, review, isNewRating },
      );
      setAccount({ ...account, messages: await accountApi.getMessagesByMember() });
      const isThisBook = (entry: BookshelfReview) => entry.pdpId === pdpId;
      const saved = answer.bookshelf.find(isThisBook);
      if (!saved) throw new Error("The answer lacks the saved rating");
      trackSaveBookshelfRating(saved, bookshelf.find(isThisBook));
      return answer;
    } catch (error) {
      logger.error("Error saving Bookshelf Rating: ", error);
      throw new Error((error as Error).message, { cause: error });
    }
  },

  /** The lowest version of the app that may show the challenge of 2025. */
  getAppVersionForRC2025UpdateAppScreen: () =>
    read<string | number>("reading_challenge/app_version_for_rc2025"),
};
