/*
 * Turns the type of an order into two texts: a label for its row and a title for its page. Both
 * functions first answer the kinds whose text depends on more than the type, then fall back on one
 * shared table. A type that isn't in the table gives an empty string.
 */
import type { OrderTransaction, OrderTransactionType } from "@/types";

interface OrderKind {
  row: string;
  title: string;
}

/**
 * The two empty titles are never shown, because `orderTitle` builds those itself before it looks
 * here.
 */
const kinds: Record<OrderTransactionType, OrderKind> = {
  box: { row: "Box", title: "" },
  audiobookPurchase: { row: "Audiobook", title: "Audiobook" },
  freeAudiobook: { row: "Free audiobook", title: "Free audiobook" },
  enrollment: { row: "Membership enrollment", title: "Membership enrollment" },
  upgrade: { row: "Membership change", title: "Membership change" },
  renewal: { row: "Renewal", title: "Renewal" },
  rejoin: { row: "Membership rejoin", title: "Membership enrollment" },
  "Quillet Enrollment": { row: "Quillet enrollment", title: "QUILLET subscription enrollment" },
  "Quillet Renewal": { row: "Quillet renewal", title: "QUILLET Renewal" },
  litMagShipment: { row: "Quillet", title: "" },
};

/**
 * The own-key check keeps inherited names out: "toString" gives undefined instead of a function.
 */
const kindOf = (type?: string): OrderKind | undefined =>
  type && Object.hasOwn(kinds, type) ? kinds[type as OrderTransactionType] : undefined;

/** A skipped order has no charge and no page with details. */
export const isSkippedOrder = ({ type }: OrderTransaction) => type === "Skip" || type === "No Renewal";

/**
 * Only a "Skip" changes the label of a box. A box with "No Renewal" is still "Box", while a
 * renewal reads "No renewal" for both types.
 */
export const orderRowLabel = (kind: string | undefined, transaction: OrderTransaction) => {
  if (kind === "renewal" && isSkippedOrder(transaction)) return "No renewal";
  if (kind === "box" && transaction.type === "Skip") return "Skipped box";
  return kindOf(kind)?.row ?? "";
};

type TitledOrder = { type?: string; label?: string };

/** A shipment of the magazine is titled with the current month, whenever it was sent. */
export const orderTitle = ({ type, label }: TitledOrder, currentMonth = "") => {
  // Trimming leaves "box" alone when there is no label.
  if (type === "box") return `${label ?? ""} box`.trim();
  if (type === "litMagShipment") return `${currentMonth} QUILLET`.trim();
  return kindOf(type)?.title ?? "";
};
