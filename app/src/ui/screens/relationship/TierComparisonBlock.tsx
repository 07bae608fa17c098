import { StyleSheet, View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useRegion } from "@/providers/RegionProvider";
import { settings } from "@/settings";
import type { Account } from "@/types";
import { TierComparisonCard } from "@/ui/components/loyalty/TierComparisonCard";
import { SVGImage } from "@/ui/elements/shared/SVGImage";
import { HeaderAndSubheader } from "@/ui/elements/text/Headers";
import {
  _NON_MEMBER_PAGE_DATA,
  getTierComparisonCardCTA,
  TIER_COMPARISON_DATA,
  TIER_COMPARISON_DATA_CA,
} from "./tierContent";

type TierComparisonBlockProps = {
  /** Without an account the button is the one for prospects. */
  account?: Account;
  hasHeading?: boolean;
};

/** The benefits of both tiers, in the region's form. */
export const TierComparisonBlock = ({ account, hasHeading = false }: TierComparisonBlockProps) => {
  const { navigate } = useAppNavigation();
  const { canadaMode } = useRegion();
  const { badge, hed, cta } = _NON_MEMBER_PAGE_DATA(navigate);
  return (
    <View style={look.column}>
      {hasHeading && (
        <>
          <SVGImage uri={settings.staticAssetHost + badge} width={170} height={100} />
          <HeaderAndSubheader size="h2" hed={hed} custom={look.heading} />
        </>
      )}
      <TierComparisonCard
        tierComparisonDetailData={canadaMode ? TIER_COMPARISON_DATA_CA : TIER_COMPARISON_DATA}
        cta={account ? getTierComparisonCardCTA(account, navigate) : cta}
      />
    </View>
  );
};

/** For visitors of the page who have no loyalty tier with a block of its own. */
export const NonMemberBlock = () => <TierComparisonBlock hasHeading />;

const look = StyleSheet.create({
  column: { alignItems: "center", gap: 24, paddingHorizontal: 20 },
  heading: { flexGrow: 0, alignSelf: "stretch" },
});
