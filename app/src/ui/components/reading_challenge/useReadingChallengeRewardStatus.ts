import { useAccount } from "@/providers/AccountProvider";
import { useReadingChallenge2024 } from "@/providers/ReadingChallenge2024Provider";
import {
  getFirstRewardInArray,
  getLatestReadingChallengeYear,
  getReadingChallengeStatus,
  hasActiveAccountMessage,
} from "@/services/challenge/readingChallengeRules";

/** How far the member is in a year's challenge, and which of its prizes wait; the latest year when none is given. */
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
