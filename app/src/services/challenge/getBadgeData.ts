import { getTierBadgesByYear } from "@/services/challenge/readingChallengeRules";
import type { ChallengeBadge, ReadingChallenge } from "@/types";

/** The badge of this name, the first tier before the second. */
export const getBadgeData = (
  challenge: ReadingChallenge | null | undefined,
  badgeName: string | undefined,
  year: number | string,
): ChallengeBadge | undefined =>
  [1, 2]
    .flatMap((tier) => getTierBadgesByYear(challenge, tier, year))
    .find(({ readingChallengeStats }) => readingChallengeStats.designMetaData?.challengeName === badgeName);
