import type { PaymentMethodRecord } from "@/types";

/** The message for a card that could not be saved. */
export const INVALID_CARD = "Oops! Please enter valid credit card information and try again.";

/** The two card processors name a card's parts differently, and answer an empty record for no card. */
export const savedCard = (method: PaymentMethodRecord | string | null | undefined) => {
  if (!method || typeof method === "string" || Object.keys(method).length === 0) return undefined;
  return { cardType: method.card?.brand ?? method.cardType, last4: method.card?.last4 ?? method.last4 };
};
