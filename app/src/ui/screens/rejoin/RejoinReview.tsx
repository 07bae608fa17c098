/*
 * Shows a lapsed member the price of resuming, takes a card where one is needed, and buys the
 * membership. A press first has the price agreed, then obtains a card, then pays through
 * `useRejoinPurchase`. The card comes from the account, from the fieldset of `withBilling`, or
 * from `StripeCardForm`, which answers through callbacks instead of a return value. The busy state
 * spans the whole press, so each way out has to end it. The wrappers at the end supply the
 * account, the billing functions and the experiment's variant.
 */
import { useIsFocused } from "@react-navigation/native";
import { useEffect, useRef, useState } from "react";
import { type ScrollView, StyleSheet, View } from "react-native";
import { useStore } from "react-redux";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useLeaveUnlessNeeded } from "@/navigation/useLeaveUnlessNeeded";
import { useRouteParams } from "@/navigation/useRouteParams";
import { Variant, VariantLoader } from "@/providers/VariantLoader";
import { isRunningMember } from "@/services/account/accountRules";
import { savedCard } from "@/services/account/savedCard";
import type { AgreedPrice } from "@/services/agreedPrice";
import { countryFuturePlanPrice } from "@/services/catalogue/prices";
import { logger } from "@/services/logger";
import { messageOf } from "@/services/outcome";
import { useBusy } from "@/services/useBusy";
import { type RootState, useAppSelector } from "@/store";
import { selectBox } from "@/store/slices/box";
import { selectSubscriptionQuote } from "@/store/slices/quote";
import type { Account, Plan } from "@/types";
import { AutoRenewFinePrintBlock } from "@/ui/components/billing/AutoRenewFinePrintBlock";
import { HeldStanding } from "@/ui/components/billing/HeldStanding";
import { PurchaseConsentBlock } from "@/ui/components/billing/PurchaseConsentBlock";
import type { JustSavedCard } from "@/ui/components/billing/payingBy";
import { StripeCardForm } from "@/ui/components/billing/StripeCardForm";
import { useHasStripeCard } from "@/ui/components/billing/useHasStripeCard";
import { type BillingProps, withBilling } from "@/ui/components/billing/withBilling";
import { forMember } from "@/ui/components/entry/forMember";
import { JoinOrderSummaryWrapper } from "@/ui/components/join/JoinOrderSummary";
import { useIsPriced } from "@/ui/components/join/useIsPriced";
import { TermsAgreementBlock } from "@/ui/components/terms/TermsAgreementBlock";
import { ScrollViewWithAnimatedPosition } from "@/ui/containers/frames/ScrollViewWithAnimatedPosition";
import { withoutHeader } from "@/ui/containers/frames/withoutHeader";
import { Button } from "@/ui/elements/form/Button";
import { Error as FormError } from "@/ui/elements/form/Error";
import { Link } from "@/ui/elements/navigation/Link";
import { PageSection } from "@/ui/elements/shared/PageSection";
import { HeaderAndSubheader } from "@/ui/elements/text/Headers";
import { WelcomeIntro } from "@/ui/screens/home/WelcomeIntro";
import { getCopy, needsBillingForm } from "./rejoinRules";
import { useRejoinPurchase } from "./useRejoinPurchase";

/**
 * Serves as the first state, as what `press` restores, and as what is shown when the errors belong
 * to an older box.
 */
const noErrors = { general: "", billing: "", box: "" };

/** The page on which a lapsed member resumes their membership. */
const Review = ({
  account,
  BillingFieldset,
  updatePaymentMethod,
  exp168,
}: BillingProps & { exp168: number }) => {
  const { previousRouteState } = useRouteParams("rejoin");
  const { goHome } = useAppNavigation();
  const isFocused = useIsFocused();
  const page = useRef<ScrollView>(null);
  // Compared as JSON with the box that an error was reported for, so a change of content counts
  // and a new object with the same content in the same order doesn't.
  const box = useAppSelector(selectBox);
  const lines = useAppSelector(selectSubscriptionQuote)?.lines;
  const isPriced = useIsPriced();
  const { isBusy, begin, end } = useBusy();
  // Filled by the order summary through `setPlan`. Until then the button is disabled and `rejoin`
  // would resolve to false.
  const [plan, setPlan] = useState<Plan>();
  const { isPaying, mayHavePaid, shippedBook, agree, rejoin } = useRejoinPurchase(plan);
  // The price of the press in progress. Being defined is also the signal that makes the Stripe
  // form submit, so it has to be cleared before another attempt can raise that signal again.
  const [agreed, setAgreed] = useState<AgreedPrice>();
  // Starts as true so that the button isn't held back before `PurchaseConsentBlock` has reported
  // anything through `purchaseConsentCB`.
  const [hasConsent, setHasConsent] = useState(true);
  const [isCardComplete, setIsCardComplete] = useState(false);
  const { getState } = useStore<RootState>();
  const [errors, setErrors] = useState(noErrors);

  const policy = account?.policy;
  // Without a quote the total is undefined, which doesn't count as free. A "Rejoin A" member with
  // a saved card therefore sees no form at first, and gets one if the quote then says "$0.00".
  const showBilingForm = needsBillingForm({
    policy,
    hasCard: Boolean(savedCard(account?.paymentMethod)),
    total: lines?.total?.price,
  });
  const showStripe = useHasStripeCard(account, isBusy) && exp168 === 1;

  // An error disappears once the box changes, since it was about the old one.
  const { general, billing } = errors.box === JSON.stringify(box) ? errors : noErrors;
  // Reads the box from the store at the moment of the error, since the `box` of this render may be
  // outdated after the waits in `press`. Merging keeps a billing message when a general one
  // follows it, and the page then hides the general one.
  const report = (error: { general?: string; billing?: string }) =>
    setErrors((now) => ({ ...now, ...error, box: JSON.stringify(getState().box) }));

  // Scrolls on losing focus, not on gaining it, so a member who returns finds the page at its top
  // without seeing it jump.
  useEffect(() => {
    if (!isFocused) page.current?.scrollTo({ y: 0, animated: false });
  }, [isFocused]);

  // Ends an attempt that got as far as an agreed price. Clearing the price lowers `submitting`,
  // and `end` frees the button.
  const stop = () => {
    setAgreed(undefined);
    end();
  };
  const fail = (message = "Oops. Something went wrong.") => report({ general: message });

  // Both card paths meet here. `stop` runs whether the purchase was done or not, so a declined
  // member can press again.
  const payWith = async (price: AgreedPrice, card: JustSavedCard) => {
    if (!(await rejoin(price, card))) fail();
    stop();
  };

  // Resolves to the saved card, or to undefined once the failure has been reported. The caller
  // only has to stop then, not to report again.
  const saveCard = async () => {
    try {
      const card = await updatePaymentMethod(undefined, (message) => report({ billing: message }));
      if (!card) fail("Oops! Something  went wrong. Please try again.");
      return card;
    } catch (failure) {
      logger.warn("RejoinReview error --> ", failure);
      fail(messageOf(failure));
    }
  };

  // Without a form the account's own payment method is used and nothing is saved. The fallback
  // object is truthy, so it still goes on to `payWith`; only a failed `saveCard` leads to `stop`.
  const submitFunction = async (price: AgreedPrice) => {
    const card = showBilingForm ? await saveCard() : (account?.paymentMethod ?? {});
    if (card) await payWith(price, card);
    else stop();
  };

  // Goes no further unless `begin` allows it, so a second tap can't start a second purchase. Old
  // errors are cleared only after that check, and `agree` reports its own failure through `fail`.
  const press = async () => {
    if (!begin()) return;
    setErrors(noErrors);
    const price = await agree(fail);
    // Set before the two paths part, because `cbFunction` later takes the price from this state.
    // Without a price nothing was submitted, so ending the busy state is enough.
    setAgreed(price);
    if (!price) end();
    // `agreed` makes `StripeCardForm` save its card, which then calls `cbFunction`.
    else if (!(showStripe && showBilingForm)) await submitFunction(price);
  };

  // With Stripe, `press` returns while the page is still busy. The form then either hands its card
  // to `payWith` or calls `stop`, and both end the busy state. The other fieldset is saved by
  // `saveCard` during the press itself.
  const getBillingForm = () =>
    showStripe ? (
      <StripeCardForm
        price={plan?.price}
        noButton
        submitting={agreed !== undefined}
        cbFunction={async (card) => agreed && payWith(agreed, card)}
        cbErrorFunction={stop}
        formIsValidCB={setIsCardComplete}
      />
    ) : (
      BillingFieldset
    );

  // The card's fields are part of the order summary, which appears once the price is known.
  const lacksCard = showBilingForm && (!lines || (showStripe && !isCardComplete));
  // One element handed over twice, as `primaryCTA` and as a child of the consent block. For a
  // failed card with a known quote, the fieldset of `withBilling` leaves it enabled and a bad
  // number is answered by an error after the press, while Stripe keeps it disabled until its form
  // reports a complete card.
  const rejoinButton = (
    <Button
      isFullWidth
      accessibilityLabel="RejoinButton"
      isDisabled={!hasConsent || !plan || !isPriced || lacksCard}
      isLoading={isBusy || isPaying}
      onPress={press}
    >
      Rejoin
    </Button>
  );
  // Ignored while busy, so the member can't walk away by this link in the middle of a payment.
  const notNow = (
    <Link type="center" size={16} top={20} accessibilityLabel="Not now" onPress={() => !isBusy && goHome()}>
      Not now
    </Link>
  );

  return (
    <View style={look.page}>
      <ScrollViewWithAnimatedPosition customRef={page}>
        <PageSection top={32}>
          <HeaderAndSubheader
            size="h2"
            headingLevel={1}
            bottom={24}
            {...getCopy({
              policy,
              hasSelection: Boolean(shippedBook),
              isFromBoxPreview: previousRouteState === "boxPreviewAction",
            })}
          />
          {general && !billing ? <FormError top={0}>{general}</FormError> : null}
          <JoinOrderSummaryWrapper
            setPlan={setPlan}
            BillingFieldset={getBillingForm()}
            showBilingForm={showBilingForm}
            billingError={billing}
            isPaying={isBusy || isPaying || mayHavePaid}
          />
          <PurchaseConsentBlock
            top={20}
            customPlan={plan}
            primaryCTA={rejoinButton}
            secondaryCTA={notNow}
            purchaseConsentCB={setHasConsent}
          >
            <TermsAgreementBlock cta="Rejoin" mustShowTerms paddingHorizontal={0} />
            <AutoRenewFinePrintBlock
              planPrice={countryFuturePlanPrice(plan, account?.countryCode)}
              showCancelLink={false}
              customPlan={{ type: "Rejoin", plan }}
              bottom={20}
              paddingHorizontal={0}
            />
            {rejoinButton}
            {notNow}
          </PurchaseConsentBlock>
        </PageSection>
      </ScrollViewWithAnimatedPosition>
      <WelcomeIntro />
    </View>
  );
};

/**
 * Created once, outside any render. Wrapping inside `ReviewPage` would make a new component type
 * each time, and React would then remount the page and lose its state.
 */
const ConnectedReview = withBilling(Review);

const ReviewPage = ({ account }: { account: Account }) => {
  // The condition is that the membership isn't running. It is passed on each render, so it follows
  // the account when a purchase changes it.
  useLeaveUnlessNeeded("rejoin", !isRunningMember(account));
  return (
    <HeldStanding>
      <VariantLoader experimentId={168}>
        <Variant>{({ variant }) => <ConnectedReview exp168={variant} />}</Variant>
      </VariantLoader>
    </HeldStanding>
  );
};

/**
 * The exported page takes no props of its own: `forMember` provides the `account` that
 * `ReviewPage` asks for.
 */
export const RejoinReview = forMember(ReviewPage);

/** For a stack that draws no header. */
export const BareRejoinReview = forMember(withoutHeader(ReviewPage));

const look = StyleSheet.create({ page: { flex: 1 } });
