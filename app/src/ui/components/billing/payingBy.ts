import type { PaymentMethodRecord } from "@/types";
import type { SavedStripeCard } from "./StripeCardForm";

/** The saved card's own record, or what `StripeCardForm` yields once it has saved a card. */
export type JustSavedCard = PaymentMethodRecord & SavedStripeCard;

/** The properties by which a purchase request names its card. */
export const payingBy = ({ nonce, paymentMethod, paymentIntent }: JustSavedCard = {}) => ({
  nonce,
  stripeInfo: {
    paymentIntentId: paymentIntent?.id,
    paymentMethodId: paymentMethod?.id === undefined ? undefined : String(paymentMethod.id),
  },
});
