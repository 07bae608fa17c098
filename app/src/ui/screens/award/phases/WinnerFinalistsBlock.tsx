/*
 * Offers the finalists as a horizontal row of cards to members who qualify, and renders nothing
 * for others. The account and the app's features decide whether the offer shows; the order of the
 * cards comes from useYrvn. A tap on a card logs the click and then opens the book's page.
 */
import { ScrollView, StyleSheet, View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useAccount } from "@/providers/AccountProvider";
import { useYrvn } from "@/providers/YrvnProvider";
import { logEvent } from "@/services/analytics/analyticsService";
import { showAppFeature } from "@/services/features/showAppFeature";
import { useAppFeatures } from "@/services/features/useAppFeatures";
import { settings } from "@/settings";
import type { YrvnFinalist } from "@/types";
import { FinalistListItem } from "@/ui/components/loyalty/FinalistListItem";
import { SVGImage } from "@/ui/elements/shared/SVGImage";
import { H2, P1 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

/** A BFF who has yet to answer the month picks one finalist for free. */
export const WinnerFinalistsBlock = () => {
  const { account } = useAccount();
  const { winnerSortedFinalists: finalists } = useYrvn();
  const { featuresbyFeatureName } = useAppFeatures();
  const { navigate } = useAppNavigation();

  // All three conditions must hold. While the account is missing, the first comparison is
  // undefined === "BFF", so the block stays hidden until the account is there.
  const isOffered =
    account?.loyaltyStats?.loyaltyTier === "BFF" &&
    showAppFeature(featuresbyFeatureName["BFF Ship YRVN"], account.countryCode) &&
    !account.cycleActions?.hasCycleResponse;
  if (!isOffered || finalists.length === 0) return null;

  const showPdp = ({ pdp }: YrvnFinalist) => {
    void logEvent(`clicked_yrvn_winner_bff_section_${pdp?.id}`);
    if (pdp) navigate("pdp", { itemId: pdp.id, origin: "yrvnFinalists" });
  };
  // The outer cards get 20 at the row's ends and 10 on their inner sides. Neighbours thus stand 10
  // + 10 = 20 apart, the same as the edge.
  return (
    <View style={look.block}>
      <View style={look.band} />
      <SVGImage
        uri={`${settings.staticAssetHost}Relationship/BrandRefresh/logo_bff_small.svg`}
        width={152}
        height={96}
      />
      <H2 center headingLevel={2} left={20} right={20}>
        Choose a free finalist.
      </H2>
      <P1 center left={20} right={20}>
        Add one to your March box, on us. It’s our way of saying thank you, BFF.
      </P1>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} style={look.row}>
        {finalists.map((finalist, position) => (
          <FinalistListItem
            key={finalist.pdp?.id ?? position}
            item={finalist}
            left={position === 0 ? 20 : 10}
            right={position === finalists.length - 1 ? 20 : 10}
            showPdp={showPdp}
          />
        ))}
      </ScrollView>
    </View>
  );
};

/**
 * The band is absolute, so it takes no room in the column. It is rendered first and lies behind
 * the logo: white behind the upper 50 of its 96 points, offWhite1 behind the rest.
 */
const look = StyleSheet.create({
  block: { alignItems: "center", gap: 16, paddingBottom: 32, backgroundColor: ColorPalette.offWhite1 },
  band: { position: "absolute", top: 0, left: 0, right: 0, height: 50, backgroundColor: ColorPalette.white },
  row: { alignSelf: "stretch" },
});
