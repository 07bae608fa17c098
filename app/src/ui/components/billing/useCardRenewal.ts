import { useAccount } from "@/providers/AccountProvider";
import { useAppSelector } from "@/store";
import { selectSubscriptionQuote } from "@/store/slices/quote";
import type { PaymentMethodRecord } from "@/types";
import { renewalPlanOf } from "./renewalPlan";
import type { SavedStripeCard } from "./StripeCardForm";
import { useMembershipPurchase } from "./useMembershipPurchase";
import { useNextPlan } from "./useNextPlan";

/** Renews the membership of a member whose card had failed, with the card that has just been saved. */
export const useCardRenewal = () => {
  const { account } = useAccount();
  const { buy } = useMembershipPurchase();
  const promoCode = useAppSelector(selectSubscriptionQuote)?.lines?.promo?.code ?? null;
  const plan = renewalPlanOf(account);
  const nextPlan = useNextPlan(plan);

  /** Yields whether the membership is renewed. */
  const renew = async ({ nonce, paymentMethod, paymentIntent }: PaymentMethodRecord & SavedStripeCard) => {
    if (!plan) return false;
    const cardId = paymentMethod?.id;
    const stripeInfo = {
      paymentIntentId: paymentIntent?.id,
      paymentMethodId: cardId === undefined ? undefined : String(cardId),
    };
    return buy({ type: "rejoin", plan, nonce, promoCode, renewalPlan: nextPlan, stripeInfo });
  };

  return { plan, renew };
};
