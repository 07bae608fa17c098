import { useState } from "react";
import type { Account } from "@/types";

/**
 * Whether the member's card was saved with `StripeCardForm`, which then takes the next one too. Doesn't change while a
 * card is being saved, since that would unmount the form that saves it.
 */
export const useHasStripeCard = (account: Account | undefined, isSaving: boolean) => {
  const hasStripeCard = Boolean(account?.paymentMethod?.card?.brand);
  const [shown, setShown] = useState(hasStripeCard);
  if (shown !== hasStripeCard && !isSaving) setShown(hasStripeCard);
  return shown;
};
