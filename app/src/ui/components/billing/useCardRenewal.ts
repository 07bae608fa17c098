import { useAccount } from "@/providers/AccountProvider";
import type { AgreedPrice } from "@/services/agreedPrice";
import { useAppSelector } from "@/store";
import { selectSubscriptionQuote } from "@/store/slices/quote";
import { type JustSavedCard, payingBy } from "./payingBy";
import { renewalPlanOf } from "./renewalPlan";
import { useLatestPlan } from "./useLatestPlan";
import { useMembershipPurchase } from "./useMembershipPurchase";
import { useNextPlan } from "./useNextPlan";

/** Renews the membership of a member whose card had failed, with the card that has just been saved. */
export const useCardRenewal = () => {
  const { account } = useAccount();
  const { agree, buy } = useMembershipPurchase();
  const promoCode = useAppSelector(selectSubscriptionQuote)?.lines?.promo?.code ?? null;
  const { plan, price: planPrice } = useLatestPlan(renewalPlanOf(account));
  const getNextPlan = useNextPlan(plan);

  /** Yields whether the membership is renewed. */
  const renew = async (price: AgreedPrice, card: JustSavedCard) => {
    if (!plan) return false;
    return buy({
      price,
      type: "rejoin",
      plan,
      promoCode,
      renewalPlan: await getNextPlan(),
      ...payingBy(card),
    });
  };

  const agreeToPlan = (onFailure: (message?: string) => void) => agree(onFailure, planPrice);
  return { plan, agree: agreeToPlan, renew };
};
