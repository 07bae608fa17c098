import {
  getJustCompletedBadgesPerTier,
  getLatestReadingChallengeYear,
} from "@/services/challenge/readingChallengeRules";
import type {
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
  rcRewards: RcRewards | undefined;
  isLoading: boolean;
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
  rcRewards: undefined,
  isLoading: false,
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

const withNewBadges = (before: ChallengeState, after: ChallengeState): ChallengeState => {
  // A list that still waits to be shown is not replaced.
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

export const changeState = (before: ChallengeState, patch: Partial<ChallengeState>): ChallengeState =>
  withBadgeCard(before, withNewBadges(before, { ...before, ...patch }));
