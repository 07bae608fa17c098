import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useReadingChallenge2024 } from "@/providers/ReadingChallenge2024Provider";
import { prizeCode } from "@/services/challenge/prizeCode";
import { getFirstRewardInArray } from "@/services/challenge/readingChallengeRules";

/** Opens the page of a tier's prize, where the member adds it to the box. Without a prize nothing happens. */
export const useClaimPrize = (year: number | string) => {
  const { rcRewards } = useReadingChallenge2024();
  const { navigate } = useAppNavigation();
  return (tier: 1 | 2) => {
    const prize = getFirstRewardInArray(rcRewards, year, tier);
    if (prize) navigate("swagRewardPdp", { itemId: prize.pdpId, promoCode: prizeCode(year, tier) });
  };
};
