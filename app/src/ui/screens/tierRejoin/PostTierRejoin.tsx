/*
 * Shows a returned member their tier's badge, heading and status card, on a background taken from
 * their account. Everything about the tier comes from `loyaltyStats`, and the page still draws
 * when those are missing. A modal lies over the page when the member's box count is exactly the
 * one in `boxesTo.BFF`. Whether it has been closed is known only to this component's state, so a
 * new mount shows it again.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useAccount } from "@/providers/AccountProvider";
import { boxesTo } from "@/services/account/tiers";
import { logEvent } from "@/services/analytics/analyticsService";
import { settings } from "@/settings";
import { getLoyaltyColors } from "@/ui/components/loyalty/getLoyaltyColors";
import { StatusCard } from "@/ui/components/loyalty/StatusCard";
import { LoyaltyTierConfModal } from "@/ui/components/loyalty/tierRewards/LoyaltyTierConfModal";
import { DynamicHeaderScrollView } from "@/ui/containers/frames/DynamicHeaderScrollView";
import { Link } from "@/ui/elements/navigation/Link";
import { SVGImage } from "@/ui/elements/shared/SVGImage";
import { H2 } from "@/ui/elements/text";
import { HiddenTitle } from "@/ui/elements/text/HiddenTitle";
import { _TIER_REJOIN_CONF_DATA } from "./rejoinCopy";
import { WelcomeBackButton } from "./WelcomeBackButton";

/** Greets a member who has come back to their tier. */
export const PostTierRejoin = () => {
  const { account } = useAccount();
  const { navigate } = useAppNavigation();
  // Without an account or stats, `tier` is "" and `boxes` undefined. The heading then falls back
  // to the hidden title, and the badge is the BFF one, as for every tier but "Friend".
  const { loyaltyTier: tier = "", boxes } = account?.loyaltyStats ?? {};
  // Holds the box count at which the modal was closed, not a plain yes or no. Closing it stores
  // the current `boxes`, which makes `closedAt !== boxes` false and hides it; asking to show it
  // again resets this to undefined.
  const [closedAt, setClosedAt] = useState<number>();

  const seeStatus = () => {
    logEvent("Clicked-see-relationship-satus");
    navigate("AccountStack", { screen: "relationshipStatus" });
  };
  const hed = _TIER_REJOIN_CONF_DATA(account?.firstName)[tier];
  return (
    <View style={[look.page, { backgroundColor: getLoyaltyColors(account).background }]}>
      <DynamicHeaderScrollView pageTitle="Welcome back">
        <View style={look.content}>
          <SVGImage
            uri={`${settings.staticAssetHost}Relationship/Icons/Badge/${tier === "Friend" ? "Friend" : "BFF"}_Icon.svg`}
            width={100}
            height={100}
          />
          {hed ? (
            <H2 center headingLevel={1}>
              {hed}
            </H2>
          ) : (
            <HiddenTitle>Welcome back</HiddenTitle>
          )}
          <StatusCard />
          <WelcomeBackButton />
          <Link type="center" size={16} onPress={seeStatus}>
            See your Relationship Status
          </Link>
        </View>
      </DynamicHeaderScrollView>
      <LoyaltyTierConfModal
        showLTConf={boxes === boxesTo.BFF && closedAt !== boxes}
        setShowLTConf={(isShown) => setClosedAt(isShown ? undefined : (boxes ?? 0))}
      />
    </View>
  );
};

const look = StyleSheet.create({
  page: { flex: 1 },
  content: { alignItems: "center", gap: 24, padding: 20 },
});
