/*
 * Decides what a member sees before buying an audiobook, and what the button does. Account,
 * audiobook, picking period and experiments are reduced to one view state, which selects an entry
 * of `_MODAL_DATA` with the message, the link, the button text and the lock. The outer component
 * loads the experiments first and passes them in as numbers. A press on the button doesn't buy
 * anything here: it reports the start and hands the next step to the parent through
 * `setPurchaseStatus`.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useAccount } from "@/providers/AccountProvider";
import { Variants } from "@/providers/VariantLoader";
import { analyticsService, logEvent } from "@/services/analytics/analyticsService";
import { handleClickTrack } from "@/services/analytics/trackingData";
import { buyerOf } from "@/services/audio/purchase/buyer";
import { relayNeedsCredit, relayStartedPurchase } from "@/services/audio/purchase/marketingEvents";
import { getScreenViewState, type ScreenViewState } from "@/services/audio/purchase/screenViewState";
import { useFollow } from "@/services/useFollow";
import { useAppSelector } from "@/store";
import { selectIsPickingPeriodOpen } from "@/store/slices/store";
import type { AudioPdpPurchaseStatus, Pdp } from "@/types";
import { StatusMessage } from "@/ui/containers/banners/StatusMessage";
import { Button } from "@/ui/elements/form/Button";
import { Link } from "@/ui/elements/navigation/Link";
import { ActionWrapper } from "@/ui/elements/shared/ActionWrapper";
import { AudioPlayerPreviewAction } from "./AudioPlayerPreviewAction";
import { _MODAL_DATA } from "./modalData";
import { PreOrderNotice } from "./PreOrderNotice";
import { useFreeAudiobook } from "./useFreeAudiobook";

type AudioPdpPrePurchaseBlock3Props = {
  pdp: Pdp;
  setPurchaseStatus: (status: AudioPdpPurchaseStatus) => void;
  /** The member has been asked about spending the last credit. */
  seenGiftFinalCredit: boolean;
  /** On a card of the month's selections. */
  forDaRire?: boolean;
  isCardBlock?: boolean;
  hideMessageForFreeAudiobook?: boolean;
};

type Experiments = { exp139: number; exp158: number; exp159: number };

/** Finds the start of the month that a message names. */
const useMonthOf = () => {
  const thisMonth = useAppSelector(({ store }) => store?.currentCycle?.startDate);
  const nextMonth = useAppSelector(({ store }) => store?.nextCycle?.startDate);
  // While picking is closed, messages speak of next month. In the other states they use the
  // current one, and today's date stands in if the store has no cycle yet, except for the add-on
  // state, whose message then gets `undefined`.
  return (viewState: ScreenViewState) => {
    if (viewState === "locked_pp_closed") return nextMonth;
    return viewState === "open_pp_before_action_add_on" ? thisMonth : (thisMonth ?? new Date());
  };
};

const PrePurchaseBlock = ({
  pdp,
  setPurchaseStatus,
  seenGiftFinalCredit,
  forDaRire = false,
  isCardBlock = false,
  hideMessageForFreeAudiobook = false,
  exp139,
  exp158,
  exp159,
}: AudioPdpPrePurchaseBlock3Props & Experiments) => {
  const { account } = useAccount();
  const { navigate } = useAppNavigation();
  const isPickingPeriodOpen = useAppSelector(selectIsPickingPeriodOpen);
  const monthOf = useMonthOf();
  const isFree = useFreeAudiobook(pdp);
  const buyer = buyerOf(account);
  const { audiobook } = pdp;

  const offer = { account, audiobook, isFree, forDaRire, exp158, exp159 };
  // The selector's result may be unset, which counts as closed.
  const viewState = getScreenViewState({ ...offer, isPickingPeriodOpen: Boolean(isPickingPeriodOpen) });
  const entry = _MODAL_DATA[viewState];
  // A fixed `message` wins: `messageFunc` runs only if the entry has none.
  const { message = entry.messageFunc?.(monthOf(viewState)), cta, buttonCTA = "Buy audiobook" } = entry;

  // Logs once for each product, even if the account or the month changes meanwhile.
  useFollow([pdp], () => {
    // Members without a renewal plan are left out of this event, but the screen view below is
    // tracked in every state.
    if (viewState === "open_pp_locked_need_credits" && account?.renewalPlan) {
      relayNeedsCredit(account, pdp, exp139, { withMonthlyPrice: true });
    }
    void analyticsService.trackScreenView(`pdp_audio_${viewState}`, pdp.title, pdp.pdpId);
  });

  const handleOrder = () => {
    // Leaves before the purchase events, since a member with a failed card has to rejoin first.
    // The purchase status stays untouched.
    if (viewState === "is_ccfail_is_selection") {
      navigate("RejoinStack", { screen: "ccFailRejoin", params: { showHeader: true } });
      return;
    }
    // A free one costs no credit.
    const isGiftFinalCredit = buyer.isGiftFinalCredit && !seenGiftFinalCredit && !isFree;
    relayStartedPurchase(account, pdp);
    const facts = { screenViewState: viewState, isGiftFinalCredit };
    void handleClickTrack(pdp, buttonCTA, "pdp", exp158, facts);
    // A gift member on the last credit passes here twice: the first press asks for
    // "giftRenewalRequest", and once `seenGiftFinalCredit` is true the next gives
    // "purchaseConfirm".
    setPurchaseStatus(isGiftFinalCredit ? "giftRenewalRequest" : "purchaseConfirm");
  };

  const handleOnPress = () => {
    // Each run of white space becomes one underscore, so "Go to plan" is logged as "Go_to_plan".
    const words = cta?.replace(/\s+/g, "_");
    const about = { pdpTitle: pdp.title, pdpId: pdp.pdpId };
    void logEvent("go_to_plan", { ...about, screenViewState: viewState, cta: words });
    // Entries without a target only log the press.
    if (entry.navigateTo) navigate(entry.navigateTo.stack, entry.navigateTo.to);
  };

  // This also governs the pre-order notice, because `Messages` contains it. Being free isn't
  // enough to hide them: the caller has to ask for it as well.
  const hasMessages = !isCardBlock && !(isFree && hideMessageForFreeAudiobook);
  // `BookDetails` above says the same.
  const isToldAbove = viewState === "open_pp_skipped_is_selection";
  return (
    <>
      {hasMessages && !isToldAbove && (
        <Messages pdp={pdp} cta={cta} onPress={handleOnPress}>
          {message}
        </Messages>
      )}
      <ActionWrapper top={forDaRire ? 0 : 16}>
        <Button isFullWidth isDisabled={entry.isLocked} accessibilityLabel={buttonCTA} onPress={handleOrder}>
          {buttonCTA}
        </Button>
      </ActionWrapper>
      {!audiobook?.hasFuturePubDate && !forDaRire && <AudioPlayerPreviewAction pdp={pdp} />}
    </>
  );
};

type MessagesProps = { pdp: Pdp; cta?: string; onPress: () => void; children?: ReactNode };

/**
 * The notice stands outside the condition, so it is rendered even if the state has no message. The
 * link, however, needs a message to stand in.
 */
const Messages = ({ pdp, cta, onPress, children }: MessagesProps) => (
  <View style={{ gap: 12 }}>
    <PreOrderNotice pdp={pdp} />
    {children ? (
      <StatusMessage>
        {children}
        {cta && (
          <Link size={14} onPress={onPress}>
            {cta}
          </Link>
        )}
      </StatusMessage>
    ) : null}
  </View>
);

/** The button that starts the purchase of an audiobook, with the reason if it is disabled. */
export const AudioPdpPrePurchaseBlock3 = (props: AudioPdpPrePurchaseBlock3Props) => (
  <Variants of={{ exp139: 139, exp158: 158, exp159: 159 }}>
    {(variants) => <PrePurchaseBlock {...props} {...variants} />}
  </Variants>
);
