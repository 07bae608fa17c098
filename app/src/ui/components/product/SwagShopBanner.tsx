/*
 * Shows a banner for the merchandise shop to accounts that may use it, and draws nothing for
 * others. Two separate conditions have to hold: the "Swag shop" feature is on for the account, and
 * `mayShop` accepts it. A press on the link logs the click and opens the shop's own stack.
 */
import { StyleSheet, View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useAccount } from "@/providers/AccountProvider";
import { hasCanceled, readsFromGift } from "@/services/account/accountRules";
import { hasReached } from "@/services/account/tiers";
import { logEvent } from "@/services/analytics/analyticsService";
import { isFeatureOnForAccount } from "@/services/features/showAppFeature";
import { useAppFeatures } from "@/services/features/useAppFeatures";
import { settings } from "@/settings";
import type { Account } from "@/types";
import { Link } from "@/ui/elements/navigation/Link";
import { CachedImage } from "@/ui/elements/shared/CachedImage";
import { H5, P2 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

/**
 * The shop is for those who pay for themselves and have had at least three boxes. An account without a number of boxes
 * may shop too.
 */
const mayShop = (account: Account | null | undefined) => {
  // Only a missing number is replaced, because `??` lets 0 through. An account with 0 boxes is
  // thus measured as 0, while one without a number passes the test of the tier.
  const boxes = account?.loyaltyStats?.boxes ?? Number.POSITIVE_INFINITY;
  // All three tests must pass: enough boxes for the tier, no reading from a gift and no cancelled
  // policy.
  return hasReached("Friend", boxes) && !readsFromGift(account) && !hasCanceled(account?.policy);
};

export const SwagShopBanner = () => {
  const account = useAccount()?.account;
  const { navigate } = useAppNavigation();
  // The feature is looked up by its exact name, so the key has to match the name under which it is
  // stored.
  const feature = useAppFeatures().featuresbyFeatureName["Swag shop"];
  // All hooks are called above this line, which keeps their order the same when the account or the
  // feature arrives later.
  if (!isFeatureOnForAccount(feature, account) || !mayShop(account)) return null;

  // The event isn't awaited, so the shop opens without waiting for the log.
  const openShop = () => {
    logEvent("click_swag_allbooksbanner_app", { accountId: account?.id });
    navigate("SwagShopStack", { screen: "swagShop" });
  };
  return (
    <View style={styles.band}>
      <View style={styles.texts}>
        <H5 headingLevel={2}>We’ve got the goods.</H5>
        <P2>Shop Merchery now!</P2>
        <Link size={16} top={8} onPress={openShop}>
          Browse shop
        </Link>
      </View>
      <CachedImage
        source={{ uri: `${settings.staticAssetHost}heroes/swag_allbooks_banner.png` }}
        contentFit="contain"
        style={styles.picture}
      />
    </View>
  );
};

/**
 * The picture has a fixed size and the texts may shrink, so on a narrow screen it is the words
 * that wrap.
 */
const styles = StyleSheet.create({
  band: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 16,
    marginTop: 32,
    paddingVertical: 16,
    paddingHorizontal: 20,
    backgroundColor: ColorPalette.skyBlue,
  },
  texts: { flexShrink: 1, gap: 4 },
  picture: { width: 103, height: 120 },
});
