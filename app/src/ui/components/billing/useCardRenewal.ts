import { useAccount } from "@/providers/AccountProvider";
import type { AgreedPrice } from "@/services/agreedPrice";
import { countryPlanPrice } from "@/services/catalogue/prices";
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
  const { plan, price: planPrice, pricesOf, readPlan } = useLatestPlan(renewalPlanOf(account));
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

  /** If the price has changed, the message names the new one, since the page may show none. */
  const agreeToPlan = (onFailure: (message?: string) => void) => {
    const latest = { plan };
    const read = async () => {
      latest.plan = await readPlan();
      return pricesOf(latest.plan);
    };
    const tell = (message?: string) => {
      const price = countryPlanPrice(latest.plan, account?.countryCode);
      onFailure(message && `Your renewal now costs $${price} plus tax. Please confirm it.`);
    };
    return agree(tell, { ...planPrice, read });
  };
  return { plan, agree: agreeToPlan, renew };
};
