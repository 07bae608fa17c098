/*
 * Asks for a last confirmation and places the order. `useOrder` holds the loading flag and the
 * refusal text, and offers two actions, of which the view gives one to the button: `redeem` for a
 * book the member can have free, `purchase` otherwise. Both dispatch `orderAudiobook` and take a
 * truthy result as success, which moves the caller's status to `purchaseCompleted`. After a falsy
 * result the status stays, and the text that `setRefusal` received appears under the button.
 */
import { useEffect, useRef, useState } from "react";
import { View } from "react-native";
import { useStore } from "react-redux";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { focus } from "@/platform/focus";
import { useAudiobooks } from "@/providers/AudiobooksProvider";
import { Variant, VariantLoader } from "@/providers/VariantLoader";
import { logEvent } from "@/services/analytics/analyticsService";
import { handleClickTrack } from "@/services/analytics/trackingData";
import type { AppStore } from "@/store";
import { orderAudiobook } from "@/store/operations/audiobookOrder";
import { selectTempData } from "@/store/slices/tempData";
import type { AudioPdpPurchaseStatus, Pdp } from "@/types";
import { StatusMessage } from "@/ui/containers/banners/StatusMessage";
import { Error as FormError } from "@/ui/elements/form/Error";
import { Link } from "@/ui/elements/navigation/Link";
import { DoubleTapShield } from "@/ui/elements/shared/DoubleTapShield";
import { ABLModalActionsBlock } from "./ABLModalActionsBlock";
import { AudioPlayerPreviewAction } from "./AudioPlayerPreviewAction";
import { _MODAL_DATA } from "./modalData";
import { PreOrderNotice } from "./PreOrderNotice";
import { useFreeAudiobook } from "./useFreeAudiobook";

/** Milliseconds from an order to the home screen, which opens unseen: by then the celebration covers the page. */
const HOME_DELAY_MS = 2000;

type PurchaseConfirmModalProps = {
  pdp: Pdp;
  setPurchaseStatus: (status: AudioPdpPurchaseStatus) => void;
  /** On a card of the month's selections. */
  forDaRire?: boolean;
  isCardBlock?: boolean;
  hideMessageForFreeAudiobook?: boolean;
  isAudiobooks3FeatureActive?: boolean;
  /** The order has succeeded, but its celebration hasn't been closed yet. */
  showFakeLoading?: boolean;
};

/** Orders the audiobook, or redeems it. */
const useOrder = ({ pdp, setPurchaseStatus }: PurchaseConfirmModalProps) => {
  const { navigate } = useAppNavigation();
  const { purchaseAudiobook, redeemFreeAudiobook } = useAudiobooks();
  // The timer in `purchase` needs the state at the moment it fires, so it asks the store itself. A
  // value from a selector would be the one of the render in which the button was pressed.
  const store = useStore() as AppStore;
  const [isOrdering, setIsOrdering] = useState(false);
  const [refusal, setRefusal] = useState("");
  const { audiobook } = pdp;

  const purchase = async () => {
    // A press does nothing without an audiobook or while an order is under way.
    if (!audiobook || isOrdering) return;
    setIsOrdering(true);
    setRefusal("");
    const { id, isAudioBookSelection } = audiobook;
    // The arguments are the request to send, a builder that turns its earnings into the data for
    // the celebration, and the receiver of a refusal. The sheet later finds `pdp` and `earnings`
    // in the temp data and decides by them whether to close.
    const word = await store.dispatch(
      orderAudiobook(
        () => purchaseAudiobook(id, true, Boolean(isAudioBookSelection)),
        ({ earnings, totalEarnings }) => ({ pdp, setPurchaseStatus, earnings, totalEarnings }),
        setRefusal,
      ),
    );
    if (word) {
      setPurchaseStatus("purchaseCompleted");
      // The check in the timer compares by identity. If the temp data has been cleared, or
      // replaced by that of another order within the two seconds, the member stays on the current
      // screen.
      setTimeout(() => {
        // A member who has closed the celebration may be on another screen already.
        if (selectTempData(store.getState()) === word) {
          navigate("MainTabNavigator", { screen: "DaRireStack" });
        }
      }, HOME_DELAY_MS);
      void logEvent("confirm_audiobook_purchase", { pdpTitle: pdp.title, pdpId: pdp.pdpId });
    }
    // Also reached after a refusal, so that the button can be pressed again.
    setIsOrdering(false);
  };

  // Works like `purchase` with other data: the product goes under `freeAudiobook` and there are no
  // earnings. On success it neither opens the home screen nor logs the purchase event.
  const redeem = async () => {
    if (!audiobook || isOrdering) return;
    setIsOrdering(true);
    setRefusal("");
    const word = await store.dispatch(
      orderAudiobook(
        () => redeemFreeAudiobook(audiobook.id),
        () => ({ freeAudiobook: pdp, setPurchaseStatus }),
        setRefusal,
      ),
    );
    if (word) setPurchaseStatus("purchaseCompleted");
    setIsOrdering(false);
  };
  return { isOrdering, refusal, purchase, redeem };
};

export const PurchaseConfirmModal = (props: PurchaseConfirmModalProps & { exp158: number }) => {
  const { pdp, forDaRire = false, isCardBlock = false, showFakeLoading = false, exp158 } = props;
  // One flag decides the notice, the label and the action, so that a button labelled "Confirm
  // redemption" can't place a paid order.
  const isFree = useFreeAudiobook(pdp);
  const { isOrdering, refusal, purchase, redeem } = useOrder(props);
  // Refers to the wrapper around the button. `collapsable={false}` on it keeps Android from
  // dropping a view that only groups others, which would leave the ref without a native view to
  // focus.
  const action = useRef<View>(null);
  // This button replaces the one that was pressed, and takes over its focus.
  useEffect(() => {
    // Runs on mount and whenever the flag changes, so the focus moves once the fake loading is
    // over.
    if (!showFakeLoading) focus.into(action);
  }, [showFakeLoading]);
  // With the feature on, the label reads "Confirm purchase for 1 credit". The hardcover's sheet
  // doesn't pass the flag and shows plain "Confirm purchase".
  const price = props.isAudiobooks3FeatureActive ? " for 1 credit" : "";
  return (
    <>
      {!isCardBlock && !isFree && <PreOrderNotice pdp={pdp} />}
      {isFree && !props.hideMessageForFreeAudiobook && (
        <FreeAudiobookNotice {...{ pdp, forDaRire, exp158 }} />
      )}
      <View ref={action} collapsable={false}>
        <ABLModalActionsBlock
          ctaText={isFree ? "Confirm redemption" : `Confirm purchase${price}`}
          ctaAction={isFree ? redeem : purchase}
          isLoading={isOrdering || showFakeLoading}
          forDaRire={forDaRire}
        />
        <DoubleTapShield />
      </View>
      {refusal ? <FormError bottom={0}>{refusal}</FormError> : null}
      {!pdp.audiobook?.hasFuturePubDate && !forDaRire && <AudioPlayerPreviewAction pdp={pdp} />}
    </>
  );
};

type NoticeProps = { pdp: Pdp; forDaRire: boolean; exp158: number };

const FreeAudiobookNotice = ({ pdp, forDaRire, exp158 }: NoticeProps) => {
  const { navigate } = useAppNavigation();
  // `cta` is optional in the table's type, but is needed as a string for both the tracking and the
  // link, hence the default.
  const { message, cta = "", navigateTo } = _MODAL_DATA.free_audiobook_message;
  const showAll = () => {
    // The variant of the experiment goes along with the click, and has no other use in this
    // notice.
    void handleClickTrack(pdp, cta, "pdp", exp158);
    if (navigateTo) navigate(navigateTo.stack, navigateTo.to);
  };
  return (
    // On a card the button has no margin above it.
    <StatusMessage custom={forDaRire && { marginBottom: 16 }}>
      {message}
      <Link size={14} onPress={showAll}>
        {cta}
      </Link>
    </StatusMessage>
  );
};

/** The last step before an order. */
export const PurchaseConfirmModalExp = (props: PurchaseConfirmModalProps) => (
  <VariantLoader experimentId={158}>
    <Variant>{({ variant }) => <PurchaseConfirmModal {...props} exp158={variant} />}</Variant>
  </VariantLoader>
);
