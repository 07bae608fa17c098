/*
 * Runs the whole purchase in a sheet, from the buy button to the link into the library.
 * `AudioBookModal` loads the product and holds the status, and `Content` picks the view for that
 * status. Each view moves the purchase on by calling `setPurchaseStatus`, so the steps don't know
 * each other. The library has its own say: a book that is in it shows as previously purchased
 * unless the status says it was just ordered. The sheet also closes by itself when a celebration
 * opens or the screen loses focus.
 */
import { useIsFocused } from "@react-navigation/native";
import { useEffect, useEffectEvent, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useAudiobooks } from "@/providers/AudiobooksProvider";
import { useProductDetail } from "@/providers/catalogueLoaders";
import { logEvent } from "@/services/analytics/analyticsService";
import { isPreviouslyPurchased } from "@/services/audio/audiobookLists";
import { HEARBITS_GOAL } from "@/services/audio/hearbits";
import { settings } from "@/settings";
import { useAppSelector } from "@/store";
import { selectTempData } from "@/store/slices/tempData";
import type { Account, AudioPdpPurchaseStatus, BoxRecord, Pdp } from "@/types";
import { CachedImage } from "@/ui/elements/shared/CachedImage";
import { ComponentErrorBlock } from "@/ui/elements/shared/ComponentErrorBlock";
import { SlideModal } from "@/ui/elements/shared/modals/SlideModal";
import { Spinner } from "@/ui/elements/shared/Spinner";
import { AudiobookEarningsBlock } from "../AudiobookEarningsBlock";
import { ABLModalActionsBlock } from "../purchase/ABLModalActionsBlock";
import { ABLPurchaseCompletedBanner } from "../purchase/ABLPurchaseCompletedBanner";
import { GiftPicture } from "../purchase/GiftPicture";
import { GiftRenewalModal } from "../purchase/GiftRenewalModal";
import { PurchaseConfirmModalExp } from "../purchase/PurchaseConfirmModal";
import { PurchaseRenewalNotice } from "../purchase/PurchaseRenewalNotice";
import { PrePurchaseModal } from "./PrePurchaseModal";
import { PurchaseCompletedFreeCreditModal } from "./PurchaseCompletedFreeCreditModal";

type AudioBookModalProps = {
  visible: boolean;
  closeAction: () => void;
  /** The product id of the audiobook. */
  pdpId: number;
  account?: Account;
  box?: BoxRecord | null;
};

/**
 * Both statuses mean a finished order, and they keep an owned book from being shown as previously
 * purchased.
 */
const isOrdered = (status: AudioPdpPurchaseStatus) =>
  status === "purchaseCompleted" || status === "purchaseCompletedSeenFreeCreditModal";

/** Whether the celebration of this audiobook's purchase is about to open. */
const useIsCelebrated = (pdp: Pdp | null) => {
  const word = useAppSelector(selectTempData);
  if (!word || !pdp) return false;
  // A redemption counts by itself, a purchase only with earnings. With earnings of 0 the sheet
  // stays open and shows the completed step. Products are compared by identity, so the order must
  // carry the very object that was loaded here.
  return word.freeAudiobook === pdp || (word.pdp === pdp && Boolean(word.earnings));
};

/** Buys a hardcover's audiobook without leaving the hardcover. */
export const AudioBookModal = ({ visible, closeAction, pdpId, account, box }: AudioBookModalProps) => {
  // A product with an audiobook shows the content. An error, or a product without an audiobook,
  // shows the error block, and the spinner stands for neither having arrived yet.
  const { data: pdp, error } = useProductDetail(pdpId);
  const { library } = useAudiobooks();
  const isFocused = useIsFocused();
  const isCelebrated = useIsCelebrated(pdp);
  // Holds the step as the views set it. What `Content` receives can differ, since ownership
  // overrides any step before a finished order.
  const [status, setStatus] = useState<AudioPdpPurchaseStatus>("prePurchase");
  const isOwned = Boolean(pdp?.audiobook && isPreviouslyPurchased(library, pdp.audiobook.id));

  const close = () => {
    // Prepares the next opening: an owned book starts at the completed step, any other at the buy
    // button, without the memory of a declined renewal.
    setStatus(isOwned ? "purchaseCompleted" : "prePurchase");
    closeAction();
  };
  // Closes the sheet, which would otherwise cover the celebration or the next screen.
  const giveWay = useEffectEvent(() => {
    if (!visible) return;
    // The order sets the status itself, so here just the sheet is closed. `close` would reset the
    // status as well.
    if (isCelebrated) closeAction();
    else close();
  });
  // Depends on the celebration and the focus alone. `giveWay` reads the current `visible` without
  // making it a dependency; otherwise opening the sheet while the celebration's data is still in
  // the store would close it at once.
  useEffect(() => {
    if (isCelebrated || !isFocused) giveWay();
  }, [isCelebrated, isFocused]);

  return (
    <SlideModal
      visible={visible}
      closeAction={close}
      title="Audiobook"
      noHeader
      closeByTouchOutside
      left={0}
      right={0}
      top={11}
      bottom={20}
    >
      <View style={styles.content}>
        {pdp?.audiobook ? (
          <Content
            pdp={pdp}
            account={account}
            box={box}
            status={isOwned && !isOrdered(status) ? "previouslyPurchased" : status}
            setStatus={setStatus}
            close={close}
          />
        ) : error || pdp ? (
          <ComponentErrorBlock />
        ) : (
          <Spinner size="large" top={120} />
        )}
      </View>
    </SlideModal>
  );
};

type ContentProps = Pick<AudioBookModalProps, "account" | "box"> & {
  pdp: Pdp;
  status: AudioPdpPurchaseStatus;
  setStatus: (status: AudioPdpPurchaseStatus) => void;
  close: () => void;
};

const Content = ({ pdp, account, box, status, setStatus, close }: ContentProps) => {
  // The total comes from the account and counts as 0 until there are loyalty stats.
  const hearbits = account?.loyaltyStats?.earnings ?? 0;
  // A finished order that brings the total to a multiple of the goal shows the free credit in
  // place of the whole content. If the goal were 5, a total of 10 would do and 11 wouldn't. Zero
  // is a multiple of any goal, hence the check for more than 0.
  if (isOrdered(status) && hearbits > 0 && hearbits % HEARBITS_GOAL === 0) {
    return <PurchaseCompletedFreeCreditModal closeAction={close} />;
  }
  const purchase = { pdp, account, setPurchaseStatus: setStatus };
  // Called as a function and not rendered as a component. A component defined in here would be a
  // new type at each render, and the views below it would lose their state, such as the loading
  // flag of an order.
  const step = () => {
    switch (status) {
      case "previouslyPurchased":
        return <ViewInLibrary pdp={pdp} />;
      case "giftRenewalRequest":
        return <GiftRenewalModal {...purchase} />;
      case "purchaseConfirm":
        return <PurchaseConfirmModalExp {...purchase} />;
      case "purchaseCompleted":
      case "purchaseCompletedSeenFreeCreditModal":
        return (
          <>
            <ABLPurchaseCompletedBanner noLink />
            <ViewInLibrary pdp={pdp} />
          </>
        );
      // Serves both statuses before a purchase. They differ only in whether the question about the
      // last credit has been answered.
      default:
        return (
          <PrePurchaseModal
            {...purchase}
            box={box}
            closeAction={close}
            seenGiftFinalCredit={status === "prePurchaseSeenGiftFinalCredit"}
          />
        );
    }
  };
  return (
    <>
      {status === "giftRenewalRequest" ? (
        <GiftPicture />
      ) : (
        <CachedImage
          source={{ uri: `${settings.fileHost}audiobook_covers/${pdp.audiobook?.coverImage}` }}
          style={styles.cover}
        />
      )}
      <View style={styles.step}>
        {status === "purchaseConfirm" && <PurchaseRenewalNotice account={account} />}
        {step()}
      </View>
      <View style={styles.hearbits}>
        <AudiobookEarningsBlock totalEarningsCount={hearbits} />
      </View>
    </>
  );
};

const ViewInLibrary = ({ pdp }: { pdp: Pdp }) => {
  const { navigate } = useAppNavigation();
  const showLibrary = () => {
    // Needs no call to close the sheet: once the screen loses focus, the effect in
    // `AudioBookModal` does it.
    navigate("MainTabNavigator", { screen: "listen" });
    void logEvent("take_to_library", { pdpTitle: pdp.title, pdpId: pdp.pdpId });
  };
  return <ABLModalActionsBlock ctaText="View in library" ctaAction={showLibrary} />;
};

const styles = StyleSheet.create({
  content: { width: "100%", minHeight: 380, alignItems: "center" },
  cover: { width: 150, height: 150, borderRadius: 4 },
  step: { alignSelf: "stretch", marginTop: 12, paddingHorizontal: 20 },
  hearbits: { alignSelf: "stretch" },
});
