import { getTierBadgesByYear } from "@/services/challenge/readingChallengeRules";
import type { ChallengeBadge, ReadingChallenge } from "@/types";

/** Badges are told apart by the names that members see. */
export const isCalled =
  (name: string | undefined) =>
  ({ readingChallengeStats }: ChallengeBadge) =>
    readingChallengeStats.designMetaData?.challengeName === name;

/** The badge without which the first tier is never complete. */
export const isBookBoss = isCalled("Book Boss");

/** The badge of this name, the first tier before the second. */
export const getBadgeData = (
  challenge: ReadingChallenge | null | undefined,
  badgeName: string | undefined,
  year: number | string,
): ChallengeBadge | undefined =>
  [1, 2].flatMap((tier) => getTierBadgesByYear(challenge, tier, year)).find(isCalled(badgeName));
