import { useState } from "react";
import { planApi } from "@/api/planApi";
import { useAccount } from "@/providers/AccountProvider";
import { useRegion } from "@/providers/RegionProvider";
import { acceptTerms } from "@/services/account/legalDocs";
import { tryRead } from "@/services/outcome";
import { useAsyncEffect } from "@/services/useAsyncEffect";
import { useAppSelector } from "@/store";
import { selectSubscriptionQuote } from "@/store/slices/quote";
import type { PaymentMethodRecord, Plan } from "@/types";
import { renewalPlanOf } from "./renewalPlan";
import type { SavedStripeCard } from "./StripeCardForm";

/** Renews the membership of a member whose card had failed, with the card that has just been saved. */
export const useCardRenewal = () => {
  const { account, join } = useAccount();
  const { countryHeader } = useRegion();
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
  const renew = ({ nonce, paymentMethod, paymentIntent }: PaymentMethodRecord & SavedStripeCard) =>
    new Promise<boolean>((resolve) => {
      if (!plan) {
        resolve(false);
        return;
      }
      const succeed = () => {
        acceptTerms(countryHeader);
        resolve(true);
      };
      const stripeInfo = {
        paymentIntentId: paymentIntent?.id,
        paymentMethodId: paymentMethod?.id === undefined ? undefined : String(paymentMethod.id),
      };
      void join(
        "rejoin",
        account?.address,
        plan,
        nonce,
        promoCode,
        null,
        null,
        nextPlan,
        undefined,
        succeed,
        () => resolve(false),
        stripeInfo,
      );
    });

  return { plan, renew };
};
