import { useAccount } from "@/providers/AccountProvider";
import { useReadingChallenge2024 } from "@/providers/ReadingChallenge2024Provider";
import {
  getFirstRewardInArray,
  getLatestReadingChallengeYear,
  getReadingChallengeStatus,
  hasActiveAccountMessage,
} from "@/services/challenge/readingChallengeRules";

/** The member's progress in a year's challenge, by default the latest, and which tiers have a prize to claim. */
export const useReadingChallengeRewardStatus = (givenYear?: number | string) => {
  const { account } = useAccount();
  const { readingChallenge, rcRewards } = useReadingChallenge2024();
  const year = givenYear ?? getLatestReadingChallengeYear(readingChallenge);
  const hasReward = (tier: 1 | 2) =>
    Boolean(
      hasActiveAccountMessage(account, `Reading Challenge ${year} Tier ${tier}`) &&
        getFirstRewardInArray(rcRewards, year, tier),
    );
  return {
    hasTier1Reward: hasReward(1),
    hasTier2Reward: hasReward(2),
    currentStatus: getReadingChallengeStatus(readingChallenge, year),
  };
};
