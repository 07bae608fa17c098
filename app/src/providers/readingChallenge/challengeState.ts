import { findShelfEntry, getUpdatedBookshelfReview } from "@/services/challenge/bookshelfReviews";
import {
  getJustCompletedBadgesPerTier,
  getLatestReadingChallengeYear,
} from "@/services/challenge/readingChallengeRules";
import type {
  Account,
  BookRating,
  BookshelfReview,
  RatedBooksFilter,
  RateStep,
  RcRewards,
  ReadingChallenge,
  ReadingChallengeStats,
  ReviewStats,
} from "@/types";

export interface ChallengeState {
  readingChallenge: ReadingChallenge;
  /** What `occasionOf` said when the record was read. */
  occasion: string | undefined;
  rcRewards: RcRewards | undefined;
  isLoading: boolean;
  /** Until the shelf is here nobody can tell what the member has rated or earned. */
  shelfStatus: "awaited" | "failed" | "here";
  isReadingRewards: boolean;
  bookshelf: BookshelfReview[];
  reviewStats: ReviewStats;
  justAchievedBadges: ReadingChallengeStats[];
  /** Badges were completed and the member has not been told. */
  hasBadgesToShow: boolean;
  isBadgeCompletedModalVisible: boolean;
  showCongratsModalTier: number;
  rateStep: RateStep | null | undefined;
  activeBook: BookshelfReview | undefined;
  rateLocation: string | null | undefined;
  filter: RatedBooksFilter;
  params: { rating?: BookRating | null };
}

export const noReviews: ReviewStats = { loveCount: 0, likeCount: 0, dislikeCount: 0 };

export const firstState: ChallengeState = {
  readingChallenge: {},
  occasion: undefined,
  rcRewards: undefined,
  isLoading: false,
  shelfStatus: "awaited",
  isReadingRewards: false,
  bookshelf: [],
  reviewStats: noReviews,
  justAchievedBadges: [],
  hasBadgesToShow: false,
  isBadgeCompletedModalVisible: false,
  showCongratsModalTier: 0,
  rateStep: undefined,
  activeBook: undefined,
  rateLocation: undefined,
  filter: "all",
  params: {},
};

/** Changes each day and with each shipped box: there may be more books to rate, and the shelf is read again. */
export const occasionOf = (account: Account | undefined, today: string) =>
  `${today} ${account?.cycleActions?.shipmentTransactionDetails?.id}`;

const withNewBadges = (before: ChallengeState, after: ChallengeState): ChallengeState => {
  // Badges that the member hasn't seen yet aren't replaced.
  if (after.readingChallenge === before.readingChallenge || after.justAchievedBadges.length) return after;
  const year = getLatestReadingChallengeYear(after.readingChallenge);
  const justAchievedBadges = [1, 2].flatMap((tier) =>
    getJustCompletedBadgesPerTier(before.readingChallenge, after.readingChallenge, tier, year),
  );
  return { ...after, justAchievedBadges, hasBadgesToShow: justAchievedBadges.length > 0 };
};

/** The badges are shown once the member has left the rating flow. */
const withBadgeCard = (before: ChallengeState, after: ChallengeState): ChallengeState => {
  const hasMoved = after.rateStep !== before.rateStep || after.activeBook !== before.activeBook;
  const hasLeft = hasMoved && !after.rateStep && !after.activeBook;
  return hasLeft && after.hasBadgesToShow ? { ...after, isBadgeCompletedModalVisible: true } : after;
};

/** A book that was opened before the shelf was here gets its rating and review from it. */
const withShelfEntry = (before: ChallengeState, after: ChallengeState): ChallengeState => {
  const { activeBook, bookshelf } = after;
  if (!activeBook || bookshelf === before.bookshelf) return after;
  const isNewThere =
    findShelfEntry(bookshelf, activeBook.pdpId) && !findShelfEntry(before.bookshelf, activeBook.pdpId);
  return isNewThere ? { ...after, activeBook: getUpdatedBookshelfReview(bookshelf, activeBook) } : after;
};

/**
 * Clears the preselected rating and the location that were set when the rating was opened. They must not apply to the
 * next one.
 */
const withoutHandOver = (before: ChallengeState, after: ChallengeState): ChallengeState => ({
  ...after,
  ...(before.rateStep === "rate" &&
    after.rateStep !== "rate" && { params: { ...after.params, rating: null } }),
  ...(before.rateStep && !after.rateStep && { rateLocation: undefined }),
});

export const changeState = (before: ChallengeState, patch: Partial<ChallengeState>): ChallengeState =>
  [withNewBadges, withShelfEntry, withoutHandOver, withBadgeCard].reduce(
    (after, rule) => rule(before, after),
    {
      ...before,
      ...patch,
    },
  );
