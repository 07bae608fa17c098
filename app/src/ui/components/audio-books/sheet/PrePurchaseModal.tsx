/*
 * Offers the audiobook and decides whether the member can buy it now. The account is used in two
 * ways: `getSheetViewState` turns it into a state, which picks the message and link from
 * `_MODAL_DATA`, while the button's lock is worked out here. Pressing the button places no order;
 * it moves the status on to the next step. Of the two experiments, `exp159` affects the view
 * state, and `exp139` goes only into the event about missing credits.
 */
import { StyleSheet, View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { Variants } from "@/providers/VariantLoader";
import { analyticsService, logEvent } from "@/services/analytics/analyticsService";
import { buyerOf } from "@/services/audio/purchase/buyer";
import { relayNeedsCredit, relayStartedPurchase } from "@/services/audio/purchase/marketingEvents";
import { getSheetViewState } from "@/services/audio/purchase/screenViewState";
import { useFollow } from "@/services/useFollow";
import { useAppSelector } from "@/store";
import { selectIsPickingPeriodOpen } from "@/store/slices/store";
import type { Account, AudioPdpPurchaseStatus, BoxRecord, Pdp } from "@/types";
import { StatusMessage } from "@/ui/containers/banners/StatusMessage";
import { Button } from "@/ui/elements/form/Button";
import { Link } from "@/ui/elements/navigation/Link";
import { AudioPlayerPreviewAction } from "../purchase/AudioPlayerPreviewAction";
import { _MODAL_DATA } from "../purchase/modalData";

type PrePurchaseModalProps = {
  pdp: Pdp;
  account?: Account;
  box?: BoxRecord | null;
  closeAction?: () => void;
  setPurchaseStatus: (status: AudioPdpPurchaseStatus) => void;
  /** The member has been asked about spending the last credit. */
  seenGiftFinalCredit: boolean;
};

const Content = ({
  pdp,
  account,
  box,
  closeAction,
  setPurchaseStatus,
  seenGiftFinalCredit,
  exp139,
  exp159,
}: PrePurchaseModalProps & { exp139: number; exp159: number }) => {
  const { navigate } = useAppNavigation();
  const canPick = Boolean(useAppSelector(selectIsPickingPeriodOpen));
  const { audiobook } = pdp;
  const buyer = buyerOf(account);
  const viewState = getSheetViewState({ account, audiobook, canPick, exp159 });
  const { message, cta, navigateTo } = _MODAL_DATA[viewState];
  // The account still has its last credit after the question, so the parent's flag is what keeps
  // the question from coming up again.
  const isGiftFinalCredit = buyer.isGiftFinalCredit && !seenGiftFinalCredit;
  // One of these is enough to lock the button. A member with credits who hasn't responded yet has
  // `hasCredits` true and `hasResponse` false, and is locked by the third line. A selection that
  // is already in the box locks it too. Without a box or an audiobook the first two lines are
  // false.
  const isLocked =
    Boolean(box?.books?.some(({ isSelection }) => isSelection)) ||
    Boolean(audiobook?.hasFuturePubDate) ||
    (!buyer.hasResponse && buyer.hasCredits) ||
    buyer.needsCredits ||
    buyer.hasBoughtMost ||
    buyer.isLapsed ||
    buyer.isCCFail ||
    buyer.isPaused ||
    buyer.isPreEnroll;
  // The price is named only when the button can be pressed.
  const label = isLocked ? "Buy audiobook" : "Buy audiobook for 1 Credit";
  const about = { pdpTitle: pdp.title, pdpId: pdp.pdpId };

  // Logs once for each product.
  useFollow([pdp], () => {
    // The product is the only dependency, so the state logged is the one at its first appearance.
    if (viewState === "locked_need_credits") relayNeedsCredit(account, pdp, exp139);
    void analyticsService.trackScreenView(`pdp_audio_${viewState}`, pdp.title, pdp.pdpId);
  });

  const buy = () => {
    relayStartedPurchase(account, pdp);
    void logEvent("purchase_audiobook", { ...about, isGiftFinalCredit });
    // The last gift credit takes a detour through the renewal question. Any other purchase goes
    // straight to the confirmation.
    setPurchaseStatus(isGiftFinalCredit ? "giftRenewalRequest" : "purchaseConfirm");
  };
  const follow = () => {
    // Closes the sheet first, as it would otherwise lie over the screen that the link opens.
    closeAction?.();
    // Joins the words of the link for the log: "Rejoin now." becomes "Rejoin_now.".
    const words = cta?.replace(/\s+/g, "_");
    void logEvent("go_to_plan", { ...about, screenViewState: viewState, cta: words });
    if (navigateTo) navigate(navigateTo.stack, navigateTo.to);
  };
  return (
    <View style={styles.content}>
      {message && (
        <StatusMessage>
          {message}
          {cta && (
            <Link size={14} onPress={follow}>
              {cta}
            </Link>
          )}
        </StatusMessage>
      )}
      <Button isFullWidth isDisabled={isLocked} accessibilityLabel={label} onPress={buy} top={10} bottom={8}>
        {label}
      </Button>
      {!audiobook?.hasFuturePubDate && <AudioPlayerPreviewAction pdp={pdp} />}
    </View>
  );
};

/** The first step in the sheet: the button that starts the purchase, with the reason if it is disabled. */
export const PrePurchaseModal = (props: PrePurchaseModalProps) => (
  <Variants of={{ exp139: 139, exp159: 159 }}>{(variants) => <Content {...props} {...variants} />}</Variants>
);

const styles = StyleSheet.create({ content: { alignSelf: "stretch" } });
