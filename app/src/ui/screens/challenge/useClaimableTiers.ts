import { useAppFeatures } from "@/services/features/useAppFeatures";
import { useReadingChallengeRewardStatus } from "@/ui/components/reading_challenge/useReadingChallengeRewardStatus";

/** The tiers of a past year whose prize the member has earned and can claim now. */
export const useClaimableTiers = (year: number): (1 | 2)[] => {
  const { hasTier1Reward, hasTier2Reward } = useReadingChallengeRewardStatus(year);
  const { showFeatureForRegion } = useAppFeatures();
  const waits = { 1: hasTier1Reward, 2: hasTier2Reward };
  return ([1, 2] as const).filter(
    (tier) => waits[tier] && showFeatureForRegion(`Tier ${tier} RC Redemption ${year}`),
  );
};
