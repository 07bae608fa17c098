import type { ComponentProps } from "react";
import { View } from "react-native";
import { isBookBoss } from "@/services/challenge/namedBadges";
import { BadgeGrid } from "@/ui/components/reading_challenge/rc2024/BadgeGrid";
import { BadgeGrid2025 } from "@/ui/components/reading_challenge/rc2025/BadgeGrid2025";
import { useClaimPrize } from "@/ui/components/reading_challenge/useClaimPrize";
import { NonDismissableBanner } from "@/ui/containers/banners/NonDismissableBanner";
import { useClaimableTiers } from "./useClaimableTiers";
import { usePastYear } from "./usePastYear";

/** The badges of a year from 2024 on, and the prizes that still wait in it. */
export const BadgesBlockForPastChallenge2025 = ({ year }: { year: number }) => {
  const { first, second, hasSecondTier } = usePastYear(year);
  const Grid = year >= 2025 ? BadgeGrid2025 : Badges2024;
  return (
    <>
      {hasSecondTier && <ClaimBanner year={year} tier={2} />}
      {second.map((badge, place) => (
        <Grid key={place} badges={[badge]} />
      ))}
      <ClaimBanner year={year} tier={1} />
      <Grid badges={first.filter(isBookBoss).slice(0, 1)} paddingTop={12} />
      <Grid badges={first.filter((badge) => !isBookBoss(badge))} paddingTop={12} />
    </>
  );
};

const Badges2024 = (props: ComponentProps<typeof BadgeGrid>) => (
  <BadgeGrid {...props} isNameSingleLine showAchievementCopy />
);

const ClaimBanner = ({ year, tier }: { year: number; tier: 1 | 2 }) => {
  const claimPrize = useClaimPrize(year);
  if (!useClaimableTiers(year).includes(tier)) return null;
  const lastBadge = year >= 2025 ? "Page Pulverizer" : "Challenge Crusher";
  return (
    <View style={{ marginTop: 12 }}>
      <NonDismissableBanner
        copy={tier === 1 ? "You beat the reading challenge." : `You’re a ${lastBadge}.`}
        ctaText="Claim prize"
        logClickData={`Clicked_RC_PastVictories_Claim_Prize_tier_${tier}`}
        action={() => claimPrize(tier)}
      />
    </View>
  );
};
