/*
 * Stacks the status card, the benefits of the tier, the number of shipped boxes and the comparison
 * of tiers. The account flows down from the page to the blocks, and the entry point reaches only
 * the benefits, where it can override the tier. Content comes from the tier data, with image paths
 * completed by the host in the settings.
 */
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { useRegion } from "@/providers/RegionProvider";
import { settings } from "@/settings";
import type { Account } from "@/types";
import { ImageTextCardCarousel } from "@/ui/components/carousels/ImageTextCardCarousel";
import { StatusCard } from "@/ui/components/loyalty/StatusCard";
import { CachedImage } from "@/ui/elements/shared/CachedImage";
import { SVGImage } from "@/ui/elements/shared/SVGImage";
import { HeaderAndSubheader } from "@/ui/elements/text/Headers";
import { TierComparisonBlock } from "./TierComparisonBlock";
import { _BFF_BENEFITS_DATA, _FRIEND_BENEFITS_DATA, _MEMEBER_FOOTER_BLOCK } from "./tierContent";

type MemberBlockProps = { account: Account; entryPoint: string | null };

/** What a Friend or a BFF has reached. */
export const MemberBlock = ({ account, entryPoint }: MemberBlockProps) => (
  <View style={look.body}>
    <View style={look.padded}>
      <StatusCard />
    </View>
    <TierBenefitsBlock account={account} entryPoint={entryPoint} />
    <BoxesShippedBlock account={account} />
    <TierComparisonBlock account={account} />
  </View>
);

const TierBenefitsBlock = ({ account, entryPoint }: MemberBlockProps) => {
  const { canadaMode } = useRegion();
  // The entry point wins over the tier: a BFF who arrives by "friend" sees the Friend benefits.
  // Any other tier, even a missing one, gets those of a BFF unless the entry point says otherwise.
  const isFriend = account.loyaltyStats?.loyaltyTier === "Friend" || entryPoint === "friend";
  // The Canadian cards replace `blocks` for Friends only; the badge and the heading stay the same
  // in both countries.
  const { badge, hed, blocks } = isFriend ? _FRIEND_BENEFITS_DATA : _BFF_BENEFITS_DATA;
  return (
    <View style={look.benefits}>
      <View style={look.badge}>
        <SVGImage uri={settings.staticAssetHost + badge} width={170} height={100} />
      </View>
      <HeaderAndSubheader size="h2" hed={hed} custom={look.padded} />
      <ImageTextCardCarousel cards={isFriend && canadaMode ? _FRIEND_BENEFITS_DATA.blocksCA : blocks} />
    </View>
  );
};

const BoxesShippedBlock = ({ account }: { account: Account }) => {
  // Leaves 20 on each side, matching `padded`. A window of 390 gives a picture 350 wide and 175
  // high, and it follows when the window is resized.
  const width = useWindowDimensions().width - 40;
  // Missing statistics read as 0 boxes and get the BFF text, since only the tier "Friend" selects
  // the other one. The entry point plays no part here.
  const { boxes, loyaltyTier } = account.loyaltyStats ?? {};
  const { friendCopy, bffCopy } = _MEMEBER_FOOTER_BLOCK;
  return (
    <View style={look.benefits}>
      <HeaderAndSubheader
        size="h2"
        hed={`You’ve shipped ${boxes ?? 0} boxes.`}
        dek={(loyaltyTier === "Friend" ? friendCopy : bffCopy).dek}
        custom={look.padded}
      />
      <CachedImage
        source={{ uri: settings.staticAssetHost + _FRIEND_BENEFITS_DATA.footerURI }}
        contentFit="contain"
        style={[look.picture, { width, height: width / 2 }]}
      />
    </View>
  );
};

const look = StyleSheet.create({
  body: { gap: 48 },
  padded: { paddingHorizontal: 20 },
  benefits: { gap: 24 },
  badge: { alignItems: "center" },
  picture: { alignSelf: "center" },
});
