import { isExp159On } from "@/services/features/exp159";
import type { Account, PdpAudiobook } from "@/types";
import { buyerOf } from "./buyer";

/** Why a member can or can't have an audiobook. Events carry these names. */
export type ScreenViewState =
  | "is_pre_enroll"
  | "is_rejoin"
  | "is_ccfail"
  | "is_pause"
  | "locked_gift_need_credits"
  | "locked_no_cycle_response"
  | "locked_hit_purchase_max"
  | "pre_pub_date"
  | "pre_pub_date_is_selection"
  | "locked_need_credits"
  | "active"
  | "locked_pp_closed"
  | "is_rejoin_is_selection"
  | "is_ccfail_is_selection"
  | "is_ccfail_is_selection_exp159"
  | "is_pause_is_selection"
  | "is_rejoin_add_on"
  | "is_ccfail_add_on"
  | "is_ccfail_add_on_exp159"
  | "is_pause_add_on"
  | "open_pp_before_action_is_selection"
  | "open_pp_before_action_add_on"
  | "open_pp_post_action"
  | "open_pp_locked_need_credits"
  | "open_pp_skipped_is_selection"
  | "open_pp_skipped_add_on"
  | "open_pp_locked_hit_purchase_max"
  | "free_audiobook_message"
  | "fullscreen_free_audiobook_message";

/** The state of the first rule that applies. */
const firstOf = (rules: [boolean, ScreenViewState][], otherwise: ScreenViewState) =>
  rules.find(([holds]) => holds)?.[1] ?? otherwise;

export interface Offer {
  account?: Partial<Account>;
  audiobook?: PdpAudiobook | null;
  /** Whether this member gets the audiobook for free. */
  isFree: boolean;
  /** Whether the state is for a card of the month's selections. */
  forDaRire: boolean;
  isPickingPeriodOpen: boolean;
  exp158: number;
  exp159: number;
}

/** The state for the audiobook's page and for the cards of the month's selections. */
export const getScreenViewState = (offer: Offer): ScreenViewState => {
  const { audiobook, isFree, isPickingPeriodOpen, exp158, exp159 } = offer;
  const buyer = buyerOf(offer.account);
  const isSelection = Boolean(audiobook?.isAudioBookSelection) || offer.forDaRire;
  const isAnnounced = Boolean(audiobook?.hasFuturePubDate);
  const isExperiment = isExp159On(exp159);
  return firstOf(
    [
      [isFree && exp158 === 1, "fullscreen_free_audiobook_message"],
      [isFree, "free_audiobook_message"],
      [buyer.isPreEnroll, "is_pre_enroll"],
      [buyer.isLapsed, isSelection ? "is_rejoin_is_selection" : "is_rejoin_add_on"],
      [
        buyer.isCCFail && isExperiment,
        isSelection ? "is_ccfail_is_selection_exp159" : "is_ccfail_add_on_exp159",
      ],
      [buyer.isCCFail, isSelection ? "is_ccfail_is_selection" : "is_ccfail_add_on"],
      [buyer.isPaused, isSelection ? "is_pause_is_selection" : "is_pause_add_on"],
      [buyer.isGiftWithoutCredits, "locked_gift_need_credits"],
      [!isPickingPeriodOpen, "locked_pp_closed"],
      [buyer.hasBoughtMost, "open_pp_locked_hit_purchase_max"],
      [buyer.needsCredits, "open_pp_locked_need_credits"],
      [!buyer.hasResponse && !isSelection, "open_pp_before_action_add_on"],
      [buyer.hasSkipped, isSelection ? "open_pp_skipped_is_selection" : "open_pp_skipped_add_on"],
      [!buyer.hasResponse && isAnnounced, "pre_pub_date_is_selection"],
      [!buyer.hasResponse, "open_pp_before_action_is_selection"],
      [isAnnounced, "pre_pub_date"],
    ],
    "open_pp_post_action",
  );
};

interface SheetOffer {
  account?: Partial<Account>;
  audiobook?: PdpAudiobook | null;
  /** Whether the member can pick one of the month's selections now. */
  canPick: boolean;
  exp159: number;
}

/** The state for the audiobook's sheet on a hardcover's page, which tells fewer cases apart. */
export const getSheetViewState = ({ account, audiobook, canPick, exp159 }: SheetOffer): ScreenViewState => {
  const buyer = buyerOf(account);
  return firstOf(
    [
      [Boolean(audiobook?.hasFuturePubDate), "pre_pub_date"],
      [buyer.isPreEnroll, "is_pre_enroll"],
      [buyer.isLapsed, "is_rejoin"],
      [buyer.isCCFail, isExp159On(exp159) ? "is_ccfail_add_on_exp159" : "is_ccfail"],
      [buyer.isPaused, "is_pause"],
      [buyer.isGiftWithoutCredits, "locked_gift_need_credits"],
      [buyer.hasBoughtMost, "locked_hit_purchase_max"],
      [buyer.needsCredits, "locked_need_credits"],
      [!buyer.hasResponse && buyer.hasCredits, "locked_no_cycle_response"],
      [canPick || buyer.hasResponse, "active"],
    ],
    "locked_pp_closed",
  );
};
