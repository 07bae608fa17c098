import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useReadingChallenge2024 } from "@/providers/ReadingChallenge2024Provider";
import { prizeCode } from "@/services/challenge/prizeCode";
import { getFirstRewardInArray } from "@/services/challenge/readingChallengeRules";

/** Leads to the page of a tier's prize, from where it goes into the box. Without a prize it leads nowhere. */
export const useClaimPrize = (year: number | string) => {
  const { rcRewards } = useReadingChallenge2024();
  const { navigate } = useAppNavigation();
  return (tier: 1 | 2) => {
    const prize = getFirstRewardInArray(rcRewards, year, tier);
    if (prize) navigate("swagRewardPdp", { itemId: prize.pdpId, promoCode: prizeCode(year, tier) });
  };
};
