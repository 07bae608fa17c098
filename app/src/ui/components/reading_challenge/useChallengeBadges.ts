import { useReadingChallenge2024 } from "@/providers/ReadingChallenge2024Provider";
import { isBookBoss, isCalled } from "@/services/challenge/namedBadges";
import {
  getCompletedBadgesPerTier,
  getIncompleteBadgesPerTier,
  getLatestReadingChallengeYear,
  getNonRequiredCompletedBadgesPerTier,
  getReadingChallengeStatus,
  getRequiredBadgesPerTier,
  getTierBadgesByYear,
} from "@/services/challenge/readingChallengeRules";
import type { ChallengeBadge } from "@/types";

const isFlagged = ({ readingChallengeStats }: ChallengeBadge) => Boolean(readingChallengeStats.completed);

/** What the challenge page of a year shows. Its badges are the latest ones, its counts those of the year. */
export const useChallengeBadges = (year: number, lastBadge: string) => {
  const { readingChallenge } = useReadingChallenge2024();
  const latest = getLatestReadingChallengeYear(readingChallenge);
  const first = getTierBadgesByYear(readingChallenge, 1, latest);
  const last = getTierBadgesByYear(readingChallenge, 2, latest);
  return {
    status: getReadingChallengeStatus(readingChallenge, latest),
    /** The badge alone, or nothing, for a grid. */
    bookBoss: first.filter(isBookBoss).slice(0, 1),
    optional: first.filter((badge) => !isBookBoss(badge)),
    last: last.filter(isCalled(lastBadge)).slice(0, 1),
    earned: { first: first.filter(isFlagged), last: last.filter(isFlagged) },
    requiredDone: getRequiredBadgesPerTier(readingChallenge, year, 1).filter(isFlagged).length,
    optionalDone: getNonRequiredCompletedBadgesPerTier(readingChallenge, year, 1).length,
    /** Of the first tier, by their counts. */
    completed: getCompletedBadgesPerTier(readingChallenge, year, 1),
    missing: getIncompleteBadgesPerTier(readingChallenge, year, 1),
  };
};
