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

/** The data of a challenge page. The badges are those of the latest challenge, the counts those of `year`. */
export const useChallengeBadges = (year: number, lastBadge: string) => {
  const { readingChallenge } = useReadingChallenge2024();
  const latest = getLatestReadingChallengeYear(readingChallenge);
  const first = getTierBadgesByYear(readingChallenge, 1, latest);
  const last = getTierBadgesByYear(readingChallenge, 2, latest);
  return {
    status: getReadingChallengeStatus(readingChallenge, latest),
    /** A list of one badge, or an empty one, for a grid. */
    bookBoss: first.filter(isBookBoss).slice(0, 1),
    optional: first.filter((badge) => !isBookBoss(badge)),
    last: last.filter(isCalled(lastBadge)).slice(0, 1),
    earned: { first: first.filter(isFlagged), last: last.filter(isFlagged) },
    requiredDone: getRequiredBadgesPerTier(readingChallenge, year, 1).filter(isFlagged).length,
    optionalDone: getNonRequiredCompletedBadgesPerTier(readingChallenge, year, 1).length,
    /** The first tier's badges that have reached their goal, whether or not the club has set `completed`. */
    completed: getCompletedBadgesPerTier(readingChallenge, year, 1),
    missing: getIncompleteBadgesPerTier(readingChallenge, year, 1),
  };
};
