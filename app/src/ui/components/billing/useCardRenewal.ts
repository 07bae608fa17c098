import { useState } from "react";
import { planApi } from "@/api/planApi";
import { useAccount } from "@/providers/AccountProvider";
import { tryRead } from "@/services/outcome";
import { useAsyncEffect } from "@/services/useAsyncEffect";
import { useAppSelector } from "@/store";
import { selectSubscriptionQuote } from "@/store/slices/quote";
import type { PaymentMethodRecord, Plan } from "@/types";
import { renewalPlanOf } from "./renewalPlan";
import type { SavedStripeCard } from "./StripeCardForm";
import { useMembershipPurchase } from "./useMembershipPurchase";

/** Renews the membership of a member whose card had failed, with the card that has just been saved. */
export const useCardRenewal = () => {
  const { account } = useAccount();
  const { buy } = useMembershipPurchase();
  const promoCode = useAppSelector(selectSubscriptionQuote)?.lines?.promo?.code ?? null;
  const [nextPlan, setNextPlan] = useState<Plan | null>(null);
  const plan = renewalPlanOf(account);
  const nextPlanId = plan?.renewalPlanId;

  useAsyncEffect(async () => {
    if (!nextPlanId) return () => setNextPlan(null);
    const read = await tryRead("TCL: EditBilling -> renewal plan -> e", () => planApi.get(nextPlanId));
    return () => setNextPlan(read ?? null);
  }, [nextPlanId]);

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
