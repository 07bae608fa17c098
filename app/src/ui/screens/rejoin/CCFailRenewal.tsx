/*
 * Renews a membership through the shared renewal page and then decides where the member goes next.
 * The wrapper provides the credit commit data that the inner component reads to choose the plan.
 * The purchase only sets `isRenewed`; an effect does the navigation afterwards, with the updated
 * account. If the magazine's renewal has failed as well, the member continues to that page instead
 * of going home.
 */
import { useEffect, useEffectEvent, useState } from "react";
import { leaveHistory } from "@/navigation/leaveHistory";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useLeaveUnlessNeeded } from "@/navigation/useLeaveUnlessNeeded";
import { useRouteParams } from "@/navigation/useRouteParams";
import { useAccount } from "@/providers/AccountProvider";
import {
  CreditCommitProvider,
  useCreditCommit,
  useIsCreditCommitRead,
} from "@/providers/CreditCommitProvider";
import { isRunningMember } from "@/services/account/accountRules";
import type { AgreedPrice } from "@/services/agreedPrice";
import { countryFuturePlanPrice } from "@/services/catalogue/prices";
import { useAppDispatch, useAppSelector } from "@/store";
import { setTempData } from "@/store/actions";
import { selectSubscriptionQuote } from "@/store/slices/quote";
import type { Account } from "@/types";
import { HeldStanding } from "@/ui/components/billing/HeldStanding";
import { type JustSavedCard, payingBy } from "@/ui/components/billing/payingBy";
import { renewalPlanOf } from "@/ui/components/billing/renewalPlan";
import { useLatestPlan } from "@/ui/components/billing/useLatestPlan";
import { useMembershipPurchase } from "@/ui/components/billing/useMembershipPurchase";
import { useNextPlan } from "@/ui/components/billing/useNextPlan";
import { forMember } from "@/ui/components/entry/forMember";
import { LogoStamp } from "@/ui/elements/icons/LogoStamp";
import { CCFailRenewalComponent } from "./CCFailRenewalComponent";

/** Renews a membership that has ended with a declined card. */
const Renewal = () => {
  const { account } = useAccount();
  const { navigate, goHome } = useAppNavigation();
  const { showHeader } = useRouteParams("ccFailRejoin");
  const dispatch = useAppDispatch();
  const promoCode = useAppSelector(selectSubscriptionQuote)?.lines?.promo?.code;
  const { ccFailCreditCommitPlan } = useCreditCommit();
  // Until this is true, the commit plan could still replace the one derived from the account. The
  // page therefore gets no plan and no future price, which keeps its button disabled.
  const isPlanKnown = useIsCreditCommitRead();
  const { agree, buy, leaveScreens } = useMembershipPurchase();
  const [isRenewed, setIsRenewed] = useState(false);
  const { plan, price: planPrice } = useLatestPlan(ccFailCreditCommitPlan ?? renewalPlanOf(account));
  const getNextPlan = useNextPlan(plan);

  const rejoin = async (price: AgreedPrice, card?: JustSavedCard) => {
    const renewalPlan = await getNextPlan();
    // A plan without an id can't be bought as it stands. If `plan` has none, the next plan takes
    // its place and is then passed both as `plan` and as `renewalPlan`.
    const bought = plan?.id ? plan : renewalPlan;
    const isDone =
      bought &&
      (await buy({
        price,
        type: "rejoin",
        plan: bought,
        promoCode,
        renewalPlan,
        acceptsTerms: false,
        ...payingBy(card),
      }));
    // The shared page recognises a failure only by a rejection, so a missing plan or an
    // unsuccessful `buy` has to throw.
    if (!isDone) throw new Error("Oops. Something went wrong.");
    // No navigation here: this closure still holds the `account` of the render in which the button
    // was pressed.
    setIsRenewed(true);
  };

  // Runs after the render that follows the renewal: only then does `account` tell whether the magazine is renewed too.
  const goOn = useEffectEvent(() => {
    // The magazine page accepts only a real `true` for `useDefaultPayment`, and then uses the
    // saved card without showing a form. The mark "completed" is left to that page, since one
    // renewal is still open.
    if (account?.litMagPolicy?.type === "CC Fail") {
      navigate("RejoinStack", { screen: "ccFailLitMagRejoin", params: { useDefaultPayment: true } });
    } else {
      dispatch(setTempData({ ccFailRenewal: "completed" }));
      goHome();
    }
    // Both ways end here, after the navigation has been requested.
    leaveScreens();
    leaveHistory("ccFailRejoin");
  });
  // Nothing sets `isRenewed` back to false, so this goes on once per mounted page.
  useEffect(() => {
    if (isRenewed) goOn();
  }, [isRenewed]);

  return (
    <CCFailRenewalComponent
      title="Renew your membership"
      icon={<LogoStamp />}
      dek="Your membership failed to renew. Update your default payment method for more great reads."
      plan={isPlanKnown ? plan : undefined}
      futurePlanPrice={isPlanKnown ? countryFuturePlanPrice(plan, account?.countryCode) : undefined}
      showSecondaryLink={showHeader === true}
      agree={(onFailure) => agree(onFailure, planPrice)}
      rejoinFN={rejoin}
    />
  );
};

const RenewalPage = ({ account }: { account: Account }) => {
  // Sits outside the provider, so the page's need is judged before any plan is read. A member
  // whose membership is running has nothing to renew here.
  useLeaveUnlessNeeded("ccFailRejoin", !isRunningMember(account));
  return (
    <HeldStanding>
      <CreditCommitProvider>
        <Renewal />
      </CreditCommitProvider>
    </HeldStanding>
  );
};

export const CCFailRenewal = forMember(RenewalPage);
