/*
 * Wraps the general membership purchase for the rejoin page: it adds the promo code, the next plan
 * and the book in the box, and moves to the survey once the purchase is done. A failed purchase
 * leaves navigation untouched, so the page can offer another try.
 */
import { useState } from "react";
import { leaveHistory } from "@/navigation/leaveHistory";
import { navigateTo } from "@/navigation/navigateTo";
import { rootNavigation } from "@/navigation/navigationRef";
import { useAccount } from "@/providers/AccountProvider";
import type { AgreedPrice } from "@/services/agreedPrice";
import { useAppSelector } from "@/store";
import { selectBox } from "@/store/slices/box";
import { selectSubscriptionQuote } from "@/store/slices/quote";
import type { Plan } from "@/types";
import { type JustSavedCard, payingBy } from "@/ui/components/billing/payingBy";
import { useMembershipPurchase } from "@/ui/components/billing/useMembershipPurchase";
import { useNextPlan } from "@/ui/components/billing/useNextPlan";

/** Resumes the membership with the plan, ships the book that is in the box, and leads on to the welcome. */
export const useRejoinPurchase = (plan: Plan | undefined) => {
  const { account } = useAccount();
  const { isPaying, mayHavePaid, agree, buy, leaveScreens } = useMembershipPurchase(plan);
  // Undefined when no item of the box is the selection, and then `shipBox` is false.
  const shippedBook = useAppSelector(selectBox)?.items?.find(({ isSelection }) => isSelection);
  const promoCode = useAppSelector(selectSubscriptionQuote)?.lines?.promo?.code;
  const getNextPlan = useNextPlan(plan);
  // State keeps the value of the first render, so the survey receives the policy under which the
  // member came, even if the account changes through the purchase.
  const [policyAtEntry] = useState(account?.policy);

  /** Resolves to whether the purchase is done. */
  const rejoin = async (price: AgreedPrice, card: JustSavedCard) => {
    // Without a plan nothing is charged, and the caller gets the same false as for a failed
    // purchase.
    if (!plan) return false;
    const isDone = await buy({
      price,
      type: "rejoin",
      plan,
      promoCode,
      renewalPlan: await getNextPlan(),
      shipBox: Boolean(shippedBook),
      ...payingBy(card),
    });
    if (!isDone) return false;
    const params = { policy: policyAtEntry, shippedBook };
    // The survey is opened before the old screens are left, and the book is passed along as a
    // parameter instead of being read from the box again later.
    navigateTo(rootNavigation, "RejoinStack", { screen: "postRejoinSurvey", params });
    leaveScreens();
    leaveHistory("rejoin", "JoinStack");
    return true;
  };

  return { isPaying, mayHavePaid, shippedBook, agree, rejoin };
};
