/*
 * Lets a gift member choose between a renewal plan and going on with the purchase. Both answers
 * first log an event with the same title and id. Renewing leaves for a screen of the account stack
 * and doesn't touch the purchase status, while declining stays in place and hands the parent a new
 * status.
 */
import { StyleSheet, View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { logEvent } from "@/services/analytics/analyticsService";
import type { Account, AudioPdpPurchaseStatus, Pdp } from "@/types";
import { Button } from "@/ui/elements/form/Button";
import { Link } from "@/ui/elements/navigation/Link";
import { H4, P1 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

type GiftRenewalModalProps = {
  account?: Account;
  pdp: Pdp;
  setPurchaseStatus: (status: AudioPdpPurchaseStatus) => void;
};

/** Asked of a gift member who is about to spend the last credit. */
export const GiftRenewalModal = ({ account, pdp, setPurchaseStatus }: GiftRenewalModalProps) => {
  const { navigate } = useAppNavigation();
  const about = { pdpTitle: pdp.title, pdpId: pdp.pdpId };

  const renew = () => {
    void logEvent("confirm_audiobook_purchase", about);
    const plan = account?.renewalPlan;
    // Without an account or a plan, or with `mustRenew` set, the member goes to the gift
    // conversion. The membership details are for a plan that lacks that flag.
    if (!plan || plan.mustRenew) {
      navigate("AccountStack", { screen: "giftConvert" });
      return;
    }
    const params = { previousRouteState: "accountDetails" };
    navigate("AccountStack", { screen: "audiobooksMembershipDetails", params });
  };
  const decline = () => {
    void logEvent("audiobook_gift_renewal_cancel", about);
    // The status records that the question has been asked. The sheet then shows `PrePurchaseModal`
    // with `seenGiftFinalCredit`, so the next press on its button goes on to `purchaseConfirm` and
    // not back here.
    setPurchaseStatus("prePurchaseSeenGiftFinalCredit");
  };
  return (
    <View style={styles.content}>
      <H4 center headingLevel={2} custom={{ color: ColorPalette.gray5 }}>
        Hold up!
      </H4>
      <P1 center>
        {
          "You're about to use up your last credit on this audiobook. Pick a renewal plan now to keep the party going next month!"
        }
      </P1>
      <Button isFullWidth accessibilityLabel="Renew Now" onPress={renew}>
        Renew now
      </Button>
      <Link size={16} onPress={decline}>
        No thanks
      </Link>
    </View>
  );
};

const styles = StyleSheet.create({
  // The sheet has no padding at its sides.
  content: { width: "100%", alignItems: "center", gap: 16, paddingHorizontal: 20 },
});
