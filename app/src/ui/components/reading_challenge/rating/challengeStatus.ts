import type { BookshelfReview, ChallengeBadge, RateStep } from "@/types";

/** Whether a book counts for the challenge, or why not. "special": a review would still earn its badge. */
type ChallengeStatusType =
  "isAby" | "shipmentOutOfDate" | "doesNotQualify" | "special" | "qualifiesForRC" | "";

/** What differs between the years. */
export interface ChallengeYear {
  /** The badge that only a review earns. */
  reviewBadge: string;
  /** Only books shipped after this date count. */
  after: string;
  doesNotQualify: string;
}

export interface RatedSituation {
  activeBook: BookshelfReview | undefined;
  bookChallengeStats: ChallengeBadge[];
  rateStep: RateStep | null | undefined;
}

const isReviewBadge =
  ({ reviewBadge }: ChallengeYear) =>
  ({ readingChallengeStats }: ChallengeBadge) =>
    readingChallengeStats?.designMetaData?.challengeName === reviewBadge;

/** Looks at the saved rating, not at the one that is being chosen in the form. */
export const isRated = (book: BookshelfReview | undefined) =>
  Boolean(book?.rating) && book?.rating !== "didn't read";

export const getChallengeStatusType = (
  year: ChallengeYear,
  { activeBook, bookChallengeStats, rateStep }: RatedSituation,
): ChallengeStatusType => {
  if (!activeBook?.shipDate) return "isAby";
  if (activeBook.shipDate <= year.after) return "shipmentOutOfDate";
  if (!activeBook.rcEligible?.length) return "doesNotQualify";
  const canEarnByReview =
    rateStep === "rate" &&
    isRated(activeBook) &&
    !activeBook.review &&
    bookChallengeStats.some(isReviewBadge(year));
  if (canEarnByReview) return "special";
  return bookChallengeStats.length > 0 ? "qualifiesForRC" : "";
};

export const getReviewStatusType = (rateStep: RatedSituation["rateStep"]) => {
  if (rateStep === "rate") return "reviewing";
  return rateStep === "myRating" ? "submitted" : "";
};

const mostBadges = 5;

/** The badges to show with the status. */
export const badgesOfStatus = (year: ChallengeYear, situation: RatedSituation): ChallengeBadge[] => {
  const { activeBook, bookChallengeStats, rateStep } = situation;
  const type = getChallengeStatusType(year, situation);
  if (type === "special") return bookChallengeStats.filter(isReviewBadge(year));
  if (type !== "qualifiesForRC") return [];
  const showsAll = rateStep === "rate" || (rateStep === "myRating" && Boolean(activeBook?.review));
  const badges = showsAll
    ? bookChallengeStats
    : bookChallengeStats.filter((badge) => !isReviewBadge(year)(badge));
  return badges.slice(0, mostBadges);
};
