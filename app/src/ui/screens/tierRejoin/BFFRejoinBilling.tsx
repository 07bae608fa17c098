/*
 * Takes the card and makes the purchase that brings a former member back. The order summary
 * chooses the plan, and `rejoin` then agrees the price, saves the card, buys, and opens the
 * welcome screen, in that order. A step that fails sets `error` and ends the run, so nothing is
 * bought without an agreed price and a saved card. `useBusy` wraps the whole run, while the
 * purchase hook tells of the payment itself.
 */
import { useState } from "react";
import { leaveHistory } from "@/navigation/leaveHistory";
import { navigateTo } from "@/navigation/navigateTo";
import { rootNavigation } from "@/navigation/navigationRef";
import { useLeaveUnlessNeeded } from "@/navigation/useLeaveUnlessNeeded";
import { useAccount } from "@/providers/AccountProvider";
import { isRunningMember } from "@/services/account/accountRules";
import { INVALID_CARD } from "@/services/account/savedCard";
import { countryFuturePlanPrice } from "@/services/catalogue/prices";
import { logger } from "@/services/logger";
import { messageOf } from "@/services/outcome";
import { useBusy } from "@/services/useBusy";
import { useAppSelector } from "@/store";
import { selectBox } from "@/store/slices/box";
import { selectSubscriptionQuote } from "@/store/slices/quote";
import { selectHasTiers } from "@/store/slices/ui";
import type { Plan } from "@/types";
import { AutoRenewFinePrintBlock } from "@/ui/components/billing/AutoRenewFinePrintBlock";
import { HeldStanding } from "@/ui/components/billing/HeldStanding";
import { useMembershipPurchase } from "@/ui/components/billing/useMembershipPurchase";
import { useNextPlan } from "@/ui/components/billing/useNextPlan";
import { type BillingProps, withBilling } from "@/ui/components/billing/withBilling";
import { JoinOrderSummaryWrapper } from "@/ui/components/join/JoinOrderSummary";
import { useIsPriced } from "@/ui/components/join/useIsPriced";
import { TermsAgreementBlock } from "@/ui/components/terms/TermsAgreementBlock";
import { Button } from "@/ui/elements/form/Button";
import { Error as FormError } from "@/ui/elements/form/Error";
import { PageSection } from "@/ui/elements/shared/PageSection";
import { BFFRejoinWrapper } from "./BFFRejoinWrapper";
import { NotNow } from "./NotNow";

/**
 * Fills the callback argument of `updatePaymentMethod`; `saveCard` deals with failures through the
 * result and the catch.
 */
const ignore = () => {};

/** The second step of rejoining: the card, and the purchase. */
const Billing = ({ account, BillingFieldset, updatePaymentMethod }: BillingProps) => {
  const isPriced = useIsPriced();
  // The card's fields appear only once the price is known.
  const hasFields = Boolean(useAppSelector(selectSubscriptionQuote)?.lines);
  const hasTiers = useAppSelector(selectHasTiers);
  // The book chosen for the box, if there is one. It decides both whether a box is shipped and
  // what the welcome screen is told.
  const selection = useAppSelector(selectBox)?.items?.find(({ isSelection }) => isSelection);
  // Filled by the order summary through `setPlan`. Until then the button is off and `rejoin`
  // returns at once.
  const [plan, setPlan] = useState<Plan>();
  const { isPaying, mayHavePaid, agree, buy, leaveScreens } = useMembershipPurchase(plan);
  const { isBusy, run } = useBusy();
  const getNextPlan = useNextPlan(plan);
  const [error, setError] = useState("");

  // The standard text serves calls without a message, such as the one after a purchase that did
  // not go through.
  const fail = (text = "Oops. Something went wrong.") => setError(text);

  // Gives undefined both for a card that was not accepted and for a thrown error, with the message
  // already set, so `rejoin` only has to test the result.
  const saveCard = async () => {
    try {
      const card = await updatePaymentMethod(undefined, ignore);
      if (!card) fail(INVALID_CARD);
      return card;
    } catch (failure) {
      logger.warn("BFFRejoinBilling error --> ", failure);
      fail(messageOf(failure));
      return undefined;
    }
  };

  const rejoin = async () => {
    if (!plan) return;
    // Clears the message of an earlier attempt, which would otherwise show again once this run
    // ends.
    setError("");
    // Comes before the card, so that a price not agreed leaves the card untouched. The same price
    // is then passed to `buy`.
    const price = await agree(fail);
    if (!price) return;
    const card = await saveCard();
    if (!card) return;
    const purchase = { price, plan, nonce: card.nonce, promoCode: "BFF", shipBox: Boolean(selection) };
    // The renewal plan is awaited before `buy` is called, so the purchase starts only when it is
    // known.
    if (!(await buy({ type: "rejoin", ...purchase, renewalPlan: await getNextPlan() }))) {
      fail();
      return;
    }
    const params = { hasSelection: Boolean(selection) };
    // `as const` keeps the screen names literal, which ties each one to the routes that
    // `navigateTo` accepts.
    const welcome = hasTiers
      ? ({ screen: "postTierRejoin", params } as const)
      : ({ screen: "postBFFRejoin", params } as const);
    // The welcome screen is opened first; only then are the screens of the purchase left and the
    // two rejoining steps taken out of the history.
    navigateTo(rootNavigation, "BFFRejoinStack", welcome);
    leaveScreens();
    leaveHistory("bffRejoinShipping", "bffRejoinBilling");
  };

  // Covers the whole run, also the stretches before and after the payment. It hides the old error,
  // shows the button as loading and turns "Not now" off.
  const isUnderWay = isBusy || isPaying;
  return (
    <BFFRejoinWrapper activeStep="Billing">
      <PageSection top={0} bottom={0}>
        {error && !isUnderWay ? <FormError top={0}>{error}</FormError> : null}
        <JoinOrderSummaryWrapper
          isBFFRejoin
          setPlan={setPlan}
          BillingFieldset={BillingFieldset}
          isPaying={isUnderWay || mayHavePaid}
        />
        <TermsAgreementBlock cta="Rejoin" mustShowTerms paddingHorizontal={0} />
        <AutoRenewFinePrintBlock
          customPlan={{ type: "Rejoin", plan }}
          planPrice={countryFuturePlanPrice(plan, account?.countryCode)}
          showCancelLink={false}
          bottom={20}
          paddingHorizontal={0}
        />
        <Button
          isFullWidth
          isDisabled={!plan || !isPriced || !hasFields}
          isLoading={isUnderWay}
          onPress={() => run(rejoin)}
        >
          Rejoin
        </Button>
      </PageSection>
      <NotNow isOff={isUnderWay} />
    </BFFRejoinWrapper>
  );
};

/**
 * Wrapped once, outside the component: a wrapper made during a render would be a new type each
 * time, and React would mount the card's fields anew and lose what was typed.
 */
const ConnectedBilling = withBilling(Billing);

export const BFFRejoinBilling = () => {
  const { account } = useAccount();
  // The second argument tells whether the step is still needed, which it is not for a running
  // member.
  useLeaveUnlessNeeded("bffRejoinBilling", !isRunningMember(account));
  return (
    <HeldStanding>
      <ConnectedBilling />
    </HeldStanding>
  );
};
