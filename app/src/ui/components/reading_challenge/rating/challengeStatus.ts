import type { BookshelfReview, ChallengeBadge, RateStep } from "@/types";

/** What a book means for the challenge. "special" is the badge that only a review earns. */
type ChallengeStatusType =
  "isAby" | "shipmentOutOfDate" | "doesNotQualify" | "special" | "qualifiesForRC" | "";

/** What differs between the years. */
export interface ChallengeYear {
  /** The badge that only a review earns. */
  reviewBadge: string;
  /** Books shipped later count. */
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

/** By what is saved for the book, not by what is being chosen. */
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
