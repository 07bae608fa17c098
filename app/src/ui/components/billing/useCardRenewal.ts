import { useAccount } from "@/providers/AccountProvider";
import { useAppSelector } from "@/store";
import { selectSubscriptionQuote } from "@/store/slices/quote";
import { type JustSavedCard, payingBy } from "./payingBy";
import { renewalPlanOf } from "./renewalPlan";
import { useMembershipPurchase } from "./useMembershipPurchase";
import { useNextPlan } from "./useNextPlan";

/** Renews the membership of a member whose card had failed, with the card that has just been saved. */
export const useCardRenewal = () => {
  const { account } = useAccount();
  const { buy } = useMembershipPurchase();
  const promoCode = useAppSelector(selectSubscriptionQuote)?.lines?.promo?.code ?? null;
  const plan = renewalPlanOf(account);
  const getNextPlan = useNextPlan(plan);

  /** Yields whether the membership is renewed. */
  const renew = async (card: JustSavedCard) => {
    if (!plan) return false;
    return buy({ type: "rejoin", plan, promoCode, renewalPlan: await getNextPlan(), ...payingBy(card) });
  };

  return { plan, renew };
};
