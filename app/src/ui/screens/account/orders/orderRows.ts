/*
 * Flattens one cycle's entry into the rows of its card. Both helpers return an empty list for a
 * missing part, so `orderRows` can join them all without checks.
 */
import type { OrderHistoryEntry, OrderTransaction, OrderTransactionType } from "@/types";

export interface OrderRow {
  type?: OrderTransactionType;
  transaction: OrderTransaction;
}

/** Only the purchases of subscriptions carry a `type` of their own. */
const ownKinds = (purchases?: Record<string, OrderTransaction>): OrderRow[] =>
  Object.values(purchases ?? {}).map((transaction) => ({
    type: transaction.type as OrderTransactionType,
    transaction,
  }));

/**
 * The transaction does not name its kind here, so the caller gives it. An entry with only a
 * renewal and a box yields two rows, the box first, whatever the order of its fields.
 */
const single = (type: OrderTransactionType, transaction?: OrderTransaction | null): OrderRow[] =>
  transaction ? [{ type, transaction }] : [];

/** The rows of one cycle's card, in their order. */
export const orderRows = (entry: OrderHistoryEntry): OrderRow[] => [
  ...ownKinds(entry.subscriptionPurchases),
  ...ownKinds(entry.litMagSubscriptionPurchases),
  ...single("box", entry.box),
  ...(entry.audioBookPurchases ?? []).flatMap((purchase) =>
    single(purchase.audiobook?.isFreeAudiobook ? "freeAudiobook" : "audiobookPurchase", purchase),
  ),
  ...single("litMagShipment", entry.litMagShipment),
  ...single("upgrade", entry.upgrade),
  ...single("renewal", entry.renewal),
  ...single("rejoin", entry.rejoin),
];
