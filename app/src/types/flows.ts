import type { Policy } from "./account";
import type { Promo } from "./box";
import type { Pdp } from "./catalogue";
import type { Plan } from "./club";

/** How far a member has got in buying or redeeming an audiobook. */
export type AudioPdpPurchaseStatus =
  | "prePurchase"
  | "previouslyPurchased"
  | "giftRenewalRequest"
  | "prePurchaseSeenGiftFinalCredit"
  | "purchaseConfirm"
  | "purchaseCompleted"
  | "purchaseCompletedSeenFreeCreditModal";

/** One-shot flags between a flow and the screen that shows its outcome. Every write replaces the record. */
export interface TempData {
  email?: string;
  tokenEmailAddress?: string;
  userCreate?: "completed";
  postEnroll?: "completed" | "completedWithBox";
  postEnrollSurveyActive?: boolean;
  ccFailRenewal?: "completed";
  giftConvert?: "started" | "completed";
  showG2MOffer?: boolean;
  giftRejoin?: "completed";
  /** The credits of the redeemed gift's plan. */
  giftRedeemed?: number;
  postRejoin?: "completed";
  policy?: Policy;
  shippedBook?: unknown;
  postCycleSurvey?: boolean;
  skipSurvey?: boolean;
  postSkipSurvey?: "completed";
  selectedAudiobookQ?: boolean;
  justTookCycleAction?: boolean;
  justRatedFistBook?: boolean;
  unskipSuccess?: boolean;
  /** The audiobook that was just redeemed (`freeAudiobook`) or bought (`pdp`). */
  freeAudiobook?: Pdp;
  pdp?: Pdp;
  setPurchaseStatus?: (status: AudioPdpPurchaseStatus) => void;
  earnings?: number;
  totalEarnings?: number;
}

export interface GiftShippingAddress {
  firstName?: string;
  lastName?: string;
  street1?: string;
  street2?: string;
  city?: string;
  state?: string;
  zip?: string;
  countryCode?: string;
}

export interface GiftSender {
  name?: string | null;
  email?: string | null;
  accountId?: number | null;
}

export interface GiftRecipient {
  shippingAddress: GiftShippingAddress;
  name?: string | null;
  email?: string | null;
  message?: string | null;
  deliveryDate?: string | Date | null;
}

export interface GiftDetails {
  sender: GiftSender;
  recipientName?: string | null;
  recipientEmail?: string | null;
  message?: string | null;
  deliveryDate?: string | Date | null;
  shippingAddress: GiftShippingAddress;
}

/** What has become of the order for the gift. */
export interface GiftOrderState {
  /** "unanswered": the response got lost, and the club may have taken the order all the same. */
  stage: "underWay" | "unanswered" | "done";
  /** How many gift coupons the buyer had before the order. A further one shows that the club has taken it. */
  coupons: number;
}

export interface GiftPurchase {
  sender: GiftSender;
  recipient: GiftRecipient;
  /** "email", "voucher" for the print-at-home card, "card" for the mailed one. */
  method: string | null;
  plan: Plan | null;
  /** The typed code with its error, or the whole promotion once it is applied. */
  promo: Promo;
  error: string | null;
  currencyCode: string | null;
  order: GiftOrderState | null;
}

/** The order for a gift, as it is sent to the club. */
export interface GiftOrder {
  giverName?: string | null;
  giverEmail?: string;
  recipientName?: string | null;
  recipientEmail?: string | null;
  plan: Plan | null;
  message?: string | null;
  deliveryMethod: string | null;
  deliveryDate?: string | Date | null;
  deliveryAddress: (GiftShippingAddress & { name?: string | null }) | null;
  giftStyle: "holiday" | "generic";
  promo?: string;
}

export interface GiftPurchaseRequest {
  gift: GiftOrder;
  payment: { nonce: null; token: string | null };
  zipcode: string | null;
  trackId: number;
  currencyCode: string | null;
}

export interface AudioPlayerState {
  data: { tracks?: unknown; [field: string]: unknown };
  audioBook: Record<string, unknown>;
  isExpanded: boolean;
}
