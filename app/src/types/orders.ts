/*
 * Shapes of a member's order history, with no code that runs. An `OrderHistory` leads from a cycle
 * id to that cycle's entry, the entry sorts its transactions by kind, and a transaction lists its
 * products. `OrderHistoryDetail` is a single transaction taken out of that nesting, so it carries
 * the label and cycle id along.
 */
import type { AdditionalFee } from "./box";
import type { HtmlNode } from "./richText";

export type OrderTransactionType =
  | "box"
  | "audiobookPurchase"
  | "freeAudiobook"
  | "enrollment"
  | "upgrade"
  | "renewal"
  | "rejoin"
  | "Quillet Enrollment"
  | "Quillet Renewal"
  | "litMagShipment";

export interface OrderProduct {
  id: number;
  title?: string;
  author?: string;
  authors?: string[];
  img?: string;
  /** Amounts as text with the dollar sign. */
  price?: string;
  promoPrice?: string;
  /**
   * A number, whereas `price` and `promoPrice` are text such as "$5.00", so they can't be compared
   * or subtracted without a conversion.
   */
  originalPrice?: number;
  creditApplied?: boolean;
  boxType?: string;
  productType?: string;
  isFreeAudiobook?: boolean;
  postOrderDelayedDeliveryMessage?: HtmlNode[] | null;
}

export interface OrderTransaction {
  /** Such as "Shipment", "Skip", "No Renewal" or, for a subscription, "Quillet Enrollment". */
  type?: string;
  /**
   * May be either type, so 12 and "12" need a common form before a strict comparison.
   */
  orderId?: number | string;
  transactionDate?: string;
  summary?: { subtotal?: number; tax?: number; total?: number };
  price?: string;
  promoPrice?: string;
  planType?: string;
  creditFloor?: number;
  creditDelta?: number;
  payment?: { type?: string; method?: { cardType?: string; last4?: string } } | null;
  additionalFees?: AdditionalFee[] | null;
  products?: OrderProduct[] | null;
  status?: { trackingNumber?: string; trackingLink?: string } | null;
  audiobook?: OrderProduct;
}

/** The transactions of one cycle. */
export interface OrderHistoryEntry {
  label?: string;
  subscriptionPurchases?: Record<string, OrderTransaction>;
  litMagSubscriptionPurchases?: Record<string, OrderTransaction>;
  box?: OrderTransaction;
  audioBookPurchases?: OrderTransaction[];
  litMagShipment?: OrderTransaction;
  upgrade?: OrderTransaction;
  renewal?: OrderTransaction;
  rejoin?: OrderTransaction;
  enrollment?: OrderTransaction;
}

/** Keyed by cycle id. */
export type OrderHistory = Record<string, OrderHistoryEntry>;

export interface OrderHistoryDetail {
  transaction: OrderTransaction;
  label?: string;
  type?: OrderTransactionType;
  cycleId?: string;
}
