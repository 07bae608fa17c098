import type { BookRating, CoverImage } from "./catalogue";

/** A book of the member: shipped in a box, or added by rating it. */
export interface BookshelfReview {
  pdpId: number;
  pdpTitle?: string;
  pdpAuthors?: string;
  bookType?: "book" | "audiobook";
  images?: CoverImage[];
  /** Absent until the member has rated the book. */
  rating?: BookRating;
  review?: string | null;
  /** Absent for books that the member has added. */
  shipDate?: string | null;
  rcEligible?: unknown[];
}

/** One badge of one year. */
export interface ReadingChallengeStats {
  current?: number;
  goal?: number;
  completed?: boolean;
  /** An optional badge. */
  isSubsidiary?: boolean;
  bookType?: "book" | "audiobook" | "both";
  pdpList?: { pdpId: number | string; title?: string; bookType?: string; images?: CoverImage[] }[];
  rcEligibleList?: { pdpId: number | string; countedTowardProgress?: boolean }[] | null;
  designMetaData?: {
    challengeYear?: number;
    challengeName?: string;
    challengeTier?: number;
    displayOrder?: number;
    colorBg?: string;
    type?: string;
    progressText?: { empty?: string; inProgress?: string; completed?: string };
  };
}

export interface ChallengeBadge {
  readingChallengeStats: ReadingChallengeStats;
}

export interface ChallengeTier {
  /** How many optional badges, besides every required one, complete the tier. */
  subsidiaryCountToQualify?: number;
  badges?: Record<string, ChallengeBadge>;
}

/** By year, then by tier. */
export type ReadingChallenge = Record<string, Record<string, ChallengeTier | undefined> | undefined>;

/** By year, then by tier; the first prize is the one offered. */
export type RcRewards = Record<string, Record<string, { pdpId: number }[] | undefined> | undefined>;

export interface ReviewStats {
  loveCount: number;
  likeCount: number;
  dislikeCount: number;
}

/** The open step of the rate-and-review flow. */
export type RateStep = "rate" | "myRating" | "pdpRecommend" | "rateBookSearch";

export type RatedBooksFilter = "all" | BookRating;
