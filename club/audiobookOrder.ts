import type { OrderTransaction } from "@/types";
import type { Member, Product } from "./state";

/** An audiobook's line in the order history; a credit or a coupon has paid for it. */
export const audiobookOrder = (
  { account }: Member,
  { pdpId, title, authors = [], audiobook }: Product,
  day: Date,
  isFreeAudiobook: boolean,
): OrderTransaction => ({
  type: "Purchase",
  // Unique, since no member buys the same recording twice.
  orderId: account.id * 10_000 + (audiobook?.id ?? 0),
  transactionDate: day.toISOString(),
  summary: { subtotal: 0, tax: 0, total: 0 },
  payment: null,
  additionalFees: [],
  audiobook: {
    ...{ id: pdpId, title, author: authors.join(", "), authors, img: audiobook?.coverImage },
    ...{ productType: "audiobook", creditApplied: !isFreeAudiobook, isFreeAudiobook },
  },
});
