import { useReadingChallenge2024 } from "@/providers/ReadingChallenge2024Provider";
import {
  getReadingChallengeStatus,
  getTierBadgesByYear,
  status,
} from "@/services/challenge/readingChallengeRules";

/** The badges of a past year; those of the second tier only where the first was done. */
export const usePastYear = (year: number) => {
  const { readingChallenge } = useReadingChallenge2024();
  const standing = getReadingChallengeStatus(readingChallenge, year);
  const hasSecondTier = standing !== undefined && standing !== status.LEVEL_ONE_IN_PROGRESS;
  return {
    first: getTierBadgesByYear(readingChallenge, 1, year),
    second: hasSecondTier ? getTierBadgesByYear(readingChallenge, 2, year) : [],
    hasSecondTier,
  };
};
