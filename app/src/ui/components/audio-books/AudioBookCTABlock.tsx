/*
 * Draws the view that belongs to the audiobook's purchase status, with the gift renewal modal
 * beside it. The status comes from `usePurchaseStatus`; the views receive its setter, and each
 * change renders the block again with the next view and is reported to the caller by an effect.
 * Nothing is drawn where the "Audiobooks 3.0" feature is off, nor on a card of the month's
 * selections when the account's subtype is "CC Fail".
 */
import { type ReactNode, useEffect, useEffectEvent } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useAccount } from "@/providers/AccountProvider";
import { logEvent } from "@/services/analytics/analyticsService";
import { useAppFeatures } from "@/services/features/useAppFeatures";
import type { AudioPdpPurchaseStatus, Pdp } from "@/types";
import { ABLModalActionsBlock } from "./purchase/ABLModalActionsBlock";
import { ABLPurchaseCompletedBanner } from "./purchase/ABLPurchaseCompletedBanner";
import { AudioPdpModal } from "./purchase/AudioPdpModal";
import { AudioPdpPrePurchaseBlock3 } from "./purchase/AudioPdpPrePurchaseBlock3";
import { PurchaseConfirmModalExp } from "./purchase/PurchaseConfirmModal";
import { usePurchaseStatus } from "./purchase/usePurchaseStatus";

type AudioBookCTABlockProps = {
  pdp: Pdp;
  /** Called with the first status and after each change. */
  updateIsPurchased?: (status: AudioPdpPurchaseStatus) => void;
  /** On a card of the month's selections. */
  forDaRire?: boolean;
  /** Hides the messages, which the card around it shows. */
  isCardBlock?: boolean;
  /**
   * Reaches the first purchase block and the confirmation, but not the block shown after the gift
   * question.
   */
  hideMessageForFreeAudiobook?: boolean;
  /**
   * Used only by the banner of a completed purchase.
   */
  closeAction?: () => void;
  custom?: StyleProp<ViewStyle>;
};

/** The button that buys an audiobook or, once it is bought, leads to it. */
export const AudioBookCTABlock = ({
  pdp,
  updateIsPurchased,
  forDaRire = false,
  isCardBlock = false,
  hideMessageForFreeAudiobook = false,
  closeAction,
  custom,
}: AudioBookCTABlockProps) => {
  const { account } = useAccount();
  const { showFeatureForRegion } = useAppFeatures();
  const { status, setPurchaseStatus } = usePurchaseStatus(pdp);

  // The effect event calls the latest callback without being a dependency. A parent that passes a
  // new function on each render therefore doesn't cause a repeated report.
  const tell = useEffectEvent((next: AudioPdpPurchaseStatus) => updateIsPurchased?.(next));
  useEffect(() => tell(status), [status]);

  const isAudiobooks3FeatureActive = showFeatureForRegion("Audiobooks 3.0");
  // This return has to stay below the hooks, which React needs in the same order on each render.
  // The status is reported even when nothing is drawn.
  if (!isAudiobooks3FeatureActive || (forDaRire && account?.policy?.subType === "CC Fail")) return null;

  const shared = { pdp, setPurchaseStatus, forDaRire };
  // Closing the modal leads to a status of its own rather than back to `prePurchase`, so the block
  // knows that the question has been asked.
  const declineRenewal = () => setPurchaseStatus("prePurchaseSeenGiftFinalCredit");
  // The entries are functions so that only the current view's elements are created. The `Record`
  // type demands an entry for each status, so a new status can't be forgotten.
  const views: Record<AudioPdpPurchaseStatus, () => ReactNode> = {
    previouslyPurchased: () => <ListenNow pdp={pdp} forDaRire={forDaRire} />,
    prePurchase: () => (
      <AudioPdpPrePurchaseBlock3
        // Another key than below, so that each of the two blocks is mounted anew and logs its own screen view.
        key="prePurchase"
        {...shared}
        seenGiftFinalCredit={false}
        isCardBlock={isCardBlock}
        hideMessageForFreeAudiobook={hideMessageForFreeAudiobook}
      />
    ),
    // The modal below, visible in this status alone, takes the place of a view.
    giftRenewalRequest: () => null,
    prePurchaseSeenGiftFinalCredit: () => (
      <AudioPdpPrePurchaseBlock3 key="asked" {...shared} seenGiftFinalCredit isCardBlock={isCardBlock} />
    ),
    purchaseConfirm: () => (
      <PurchaseConfirmModalExp
        {...shared}
        isAudiobooks3FeatureActive
        isCardBlock={isCardBlock}
        hideMessageForFreeAudiobook={hideMessageForFreeAudiobook}
      />
    ),
    // The same component stands in the same place as for `purchaseConfirm`, without a key, so
    // React keeps it mounted and its state survives the change of status.
    purchaseCompleted: () => (
      <PurchaseConfirmModalExp {...shared} isAudiobooks3FeatureActive showFakeLoading />
    ),
    purchaseCompletedSeenFreeCreditModal: () => (
      <>
        <ABLPurchaseCompletedBanner closeAction={closeAction} noLink />
        <ListenNow pdp={pdp} />
      </>
    ),
  };
  return (
    <View style={[styles.block, custom]}>
      {views[status]()}
      <AudioPdpModal
        visible={status === "giftRenewalRequest"}
        closeAction={declineRenewal}
        pdp={pdp}
        setPurchaseStatus={setPurchaseStatus}
      />
    </View>
  );
};

const ListenNow = ({ pdp, forDaRire }: { pdp: Pdp; forDaRire?: boolean }) => {
  const { navigate } = useAppNavigation();
  const listen = () => {
    // The navigation doesn't wait for the event to be logged.
    navigate("MainTabNavigator", { screen: "listen" });
    void logEvent("take_to_library_from_audiopdp", { productTitle: pdp.title, productId: pdp.pdpId });
  };
  return <ABLModalActionsBlock ctaText="Listen now" ctaAction={listen} forDaRire={forDaRire} showAudioIcon />;
};

const styles = StyleSheet.create({ block: { width: "100%" } });
