import { useRoute } from "@react-navigation/native";
import { View } from "react-native";
import { NonDismissableBanner } from "@/ui/containers/banners/NonDismissableBanner";
import { useClaimPrize } from "../useClaimPrize";

interface Props {
  tier: 1 | 2;
  /** The challenge in which the prize was won. */
  year?: number;
  bottom?: number;
  isVisible: boolean;
}

/** The banner that leads to an unclaimed prize. Only the challenge page shows it. */
export const ClaimRCPrizeBanner2024 = ({ tier, year = 2024, bottom = 0, isVisible }: Props) => {
  const { name } = useRoute();
  const claimPrize = useClaimPrize(year);
  if (name !== "challenge" || !isVisible) return null;
  return (
    <View style={{ marginBottom: bottom }}>
      <NonDismissableBanner
        copy={tier === 1 ? "Ye hath overcome this first trial." : "Victory is thine!"}
        ctaText="Claim prize"
        logClickData={`Clicked_RC_ClaimRCPrizeBanner2024_tier_${tier}`}
        action={() => claimPrize(tier)}
      />
    </View>
  );
};
