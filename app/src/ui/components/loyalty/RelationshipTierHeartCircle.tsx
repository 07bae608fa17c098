/*
 * Picks a tier's badge image and draws it as a square SVG, or draws nothing if the tier has no
 * badge here.
 */
import type { StyleProp, ViewStyle } from "react-native";
import { settings } from "@/settings";
import type { Account, LoyaltyTier } from "@/types";
import { SVGImage } from "@/ui/elements/shared/SVGImage";

type RelationshipTierHeartCircleProps = {
  size?: number;
  top?: number;
  bottom?: number;
  left?: number;
  right?: number;
  account?: Account;
  loyaltyTier?: LoyaltyTier;
  /**
   * Applied after the margins, so it can override them.
   */
  custom?: StyleProp<ViewStyle>;
};

/** A tier's badge. The Friend badge shows only for a tier that is given, not for an account's own. */
export const RelationshipTierHeartCircle = ({
  size = 36,
  top = 0,
  bottom = 0,
  left = 0,
  right = 0,
  account,
  loyaltyTier,
  custom,
}: RelationshipTierHeartCircleProps) => {
  // A given tier takes precedence over the account's: "Friend" passed along with a BFF account
  // yields the Friend badge.
  const badge =
    (loyaltyTier || account?.loyaltyStats?.loyaltyTier) === "BFF"
      ? "badge_bff"
      : loyaltyTier === "Friend" && "badge_friend";
  if (!badge) return null;
  return (
    <SVGImage
      uri={`${settings.staticAssetHost}Relationship/BrandRefresh/${badge}.svg`}
      width={size}
      height={size}
      style={[{ marginTop: top, marginBottom: bottom, marginLeft: left, marginRight: right }, custom]}
    />
  );
};
