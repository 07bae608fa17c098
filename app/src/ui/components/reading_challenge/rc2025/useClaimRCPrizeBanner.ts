/*
 * Decides whether to offer last year's winners a way to their prize, and describes the banner as
 * data for the caller to draw. It needs the challenge route, the 2025 challenge and at least one
 * 2024 redemption enabled for the region, and a 2024 reward.
 */
import { useRoute } from "@react-navigation/native";
import { useEffect } from "react";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { logEvent } from "@/services/analytics/analyticsService";
import { useAppFeatures } from "@/services/features/useAppFeatures";
import { useReadingChallengeRewardStatus } from "../useReadingChallengeRewardStatus";

/** The challenge page's banner for an unclaimed prize of 2024, or `undefined` if there is none. */
export const useClaimRCPrizeBanner = () => {
  const { name } = useRoute();
  const { navigate } = useAppNavigation();
  const { showFeatureForRegion } = useAppFeatures();
  const { hasTier1Reward, hasTier2Reward } = useReadingChallengeRewardStatus(2024);
  const isDue =
    name === "challenge" &&
    showFeatureForRegion("Reading Challenge 2025") &&
    [1, 2].some((tier) => showFeatureForRegion(`Tier ${tier} RC Redemption 2024`)) &&
    (hasTier1Reward || hasTier2Reward);
  // Logged on every render.
  useEffect(() => {
    // The check sits inside the effect because a hook can't be called conditionally. For the same
    // reason the early return comes after it.
    if (isDue) logEvent("Viewed_RC_ClaimRCPrizeBanner");
  });
  if (!isDue) return undefined;
  return {
    message: "You won last year. ",
    cta: "Claim your prize",
    bannerStyle: "default",
    promoContent: undefined,
    // Opens the past victories screen of the bookshelf stack, then logs the click.
    action: () => {
      navigate("BookshelfStack", { screen: "pastVictories" });
      logEvent("Clicked_RC_ClaimRCPrizeBanner");
    },
  } as const;
};
