import { useState } from "react";
import type { Account } from "@/types";

/**
 * Whether the member's card came by the card-payment processor's form, which then takes the next one too. The card that
 * is being saved must not exchange the form under it.
 */
export const useHasStripeCard = (account: Account | undefined, isSaving: boolean) => {
  const hasStripeCard = Boolean(account?.paymentMethod?.card?.brand);
  const [shown, setShown] = useState(hasStripeCard);
  if (shown !== hasStripeCard && !isSaving) setShown(hasStripeCard);
  return shown;
};
