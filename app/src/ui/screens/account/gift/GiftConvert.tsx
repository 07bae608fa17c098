/*
 * Runs the checkout in which a gift member takes a paid plan. A press on the join button claims
 * the busy flag, agrees on the price and keeps that agreement in `agreed`. Two paths then lead to
 * `convert`: without the Stripe form `join` calls it directly and it saves the card first, while
 * the Stripe form saves its own card and calls it back. Success runs `finish`. The failure
 * callbacks lead to `release`, which clears the agreement and the busy flag so that the member can
 * press again.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { holdScreens } from "@/navigation/heldScreens";
import { leaveHistory } from "@/navigation/leaveHistory";
import { navigateTo } from "@/navigation/navigateTo";
import { rootNavigation } from "@/navigation/navigationRef";
import { useLeaveUnlessNeeded } from "@/navigation/useLeaveUnlessNeeded";
import { useRegion } from "@/providers/RegionProvider";
import { acceptTerms } from "@/services/account/legalDocs";
import { INVALID_CARD } from "@/services/account/savedCard";
import { type AgreedPrice, agreeOnPrice } from "@/services/agreedPrice";
import { logEvent } from "@/services/analytics/analyticsService";
import { countryFuturePlanPrice, countryPlanPrice } from "@/services/catalogue/prices";
import { logger } from "@/services/logger";
import { useBusy } from "@/services/useBusy";
import { useAppDispatch, useAppSelector } from "@/store";
import { setTempData } from "@/store/actions";
import { selectAppFeatures } from "@/store/slices/ui";
import { AutoRenewFinePrintBlock } from "@/ui/components/billing/AutoRenewFinePrintBlock";
import { mustConsent, PurchaseConsentBlock } from "@/ui/components/billing/PurchaseConsentBlock";
import { StripeCardForm } from "@/ui/components/billing/StripeCardForm";
import { useHasStripeCard } from "@/ui/components/billing/useHasStripeCard";
import { useLatestPlan } from "@/ui/components/billing/useLatestPlan";
import { type BillingProps, withBilling } from "@/ui/components/billing/withBilling";
import { forMember } from "@/ui/components/entry/forMember";
import { ScrollViewWithAnimatedPosition } from "@/ui/containers/frames/ScrollViewWithAnimatedPosition";
import { withoutHeader } from "@/ui/containers/frames/withoutHeader";
import { Button } from "@/ui/elements/form/Button";
import { Error as FormError } from "@/ui/elements/form/Error";
import { Link } from "@/ui/elements/navigation/Link";
import { H4 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { ConversionPitch } from "./ConversionPitch";
import { conversionPlans, hasFirstMonthOffer } from "./conversionPlans";
import { PlanChoice } from "./PlanChoice";

const goHome = () => navigateTo(rootNavigation, "MainTabNavigator", { screen: "DaRireStack" });

/** Lets a gift member choose the plan that follows the gift, and pay for it. */
const Conversion = ({
  account,
  changeRenewalPlan,
  BillingFieldset,
  updatePaymentMethod,
  formIsValid,
}: BillingProps) => {
  // This condition turns false as soon as the account is no longer a gift one, which can happen
  // while `convert` is still waiting.
  useLeaveUnlessNeeded("giftConvert", account?.policy?.subType === "Gift");
  const { countryHeader } = useRegion();
  const dispatch = useAppDispatch();
  const hasOffer = hasFirstMonthOffer(account, useAppSelector(selectAppFeatures));
  // Fixed at the first render, so the prices on the page keep to one country. The account's own
  // country goes before the one from the region.
  const [country] = useState(account?.countryCode || countryHeader);
  // Worked out once, so a later change of the account does not swap the plans under the member.
  // Either plan can be undefined if the account has none that fits.
  const [{ monthly, yearly }] = useState(() => conversionPlans(account));
  const [selected, setSelected] = useState(monthly);
  // With the offer only the monthly plan is for sale, so `selected` is ignored.
  const { plan, price } = useLatestPlan(hasOffer ? monthly : selected);
  // The chosen plan is replaced by its latest form, so its button shows the same data that the
  // payment uses. If plan 2 is chosen, only the entry with id 2 is swapped and the other stays as
  // it was.
  const plans = (hasOffer ? [monthly] : [monthly, yearly]).map((one) => (one?.id === plan?.id ? plan : one));
  const [hasConsent, setHasConsent] = useState(false);
  const [isStripeCardComplete, setIsStripeCardComplete] = useState(false);
  const { isBusy, begin, end } = useBusy();
  // Also the signal that makes the Stripe form submit: `submitting` is true while this is set.
  const [agreed, setAgreed] = useState<AgreedPrice>();
  const usesStripe = useHasStripeCard(account, isBusy);
  const [error, setError] = useState("");

  // Clearing `agreed` takes `submitting` back to false, so the next press can raise it again.
  // Without a message the error line disappears.
  const release = (message = "") => {
    setAgreed(undefined);
    end();
    setError(message);
  };

  const finish = () => {
    dispatch(setTempData({ giftConvert: "completed", showG2MOffer: hasOffer }));
    acceptTerms(countryHeader);
    goHome();
  };

  /** Changes the plan even if the club refuses the card: the member is asked for another card later. */
  const convert = async (atPress: AgreedPrice | undefined, { savesCard }: { savesCard: boolean }) => {
    // The Stripe form passes `agreed`, which is undefined until a price has been agreed, so no
    // plan changes without an agreement.
    if (!plan || !atPress) return;
    void logEvent("click_renew_creditmodal");
    if (savesCard) {
      try {
        // Only a throw stops the purchase here, since the returned value is not looked at.
        await updatePaymentMethod(undefined, () => {});
      } catch (failure) {
        logger.warn("The card could not be read", failure);
        release(INVALID_CARD);
        return;
      }
    }
    // Asked after the wait for the card, so that a change of member in the meantime is noticed
    // before any plan is changed.
    if (!atPress.isSameMember()) return;
    // With a renewal plan the member no longer has this screen. Without the hold, it would unmount before the
    // change has ended.
    const letScreensGo = holdScreens();
    // The success callback runs while the screens are held, so it only notes the outcome for the
    // step after the hold.
    let isDone = false;
    await changeRenewalPlan(
      plan.id,
      () => {
        isDone = true;
        finish();
      },
      release,
    );
    letScreensGo();
    // After a failure the page stays in the history, because the member can try again on it.
    if (isDone) leaveHistory("giftConvert");
  };

  const join = async () => {
    // A second press while the first is still running ends here, so one purchase cannot start
    // twice.
    if (!begin()) return;
    setError("");
    // The default text is needed because `release` called without a message would show no error at
    // all.
    const isAgreed = await agreeOnPrice(price, (message = "Oops. Something went wrong.") => release(message));
    if (!isAgreed) return;
    // `StripeCardForm` saves its card as soon as `agreed` is set, and then calls `convert` itself.
    setAgreed(isAgreed);
    // Takes `isAgreed` and not the state, because `agreed` in this closure still has its value
    // from before the press.
    if (!usesStripe) await convert(isAgreed, { savesCard: true });
  };

  const decline = () => {
    if (isBusy) return;
    dispatch(setTempData({}));
    goHome();
  };

  // Consent counts only where it is required, and completeness is asked of whichever card form is
  // on the page.
  const isReady =
    plan && (hasConsent || !mustConsent(account)) && (usesStripe ? isStripeCardComplete : formIsValid);
  // `PurchaseConsentBlock` gets this button and the link below both as props and among its
  // children, so they are built once here.
  const joinButton = (
    <Button isFullWidth isDisabled={!isReady} isLoading={isBusy} onPress={join}>
      Join plan
    </Button>
  );
  const noThanks = (
    <Link type="center" size={18} top={16} onPress={decline}>
      No thanks
    </Link>
  );

  return (
    <ScrollViewWithAnimatedPosition contentContainerStyle={look.page}>
      <ConversionPitch hasOffer={hasOffer} country={country} />
      <PlanChoice
        plans={plans}
        selected={plan}
        select={(one) => !isBusy && setSelected(one)}
        country={country}
        hasOffer={hasOffer}
      />
      <View style={look.payment}>
        <H4 headingLevel={2} bottom={16}>
          Payment method
        </H4>
        {usesStripe ? (
          <StripeCardForm
            price={countryPlanPrice(plan, country) ?? 0}
            noButton
            submitting={agreed !== undefined}
            formIsValidCB={setIsStripeCardComplete}
            cbFunction={() => convert(agreed, { savesCard: false })}
            cbErrorFunction={release}
          />
        ) : (
          BillingFieldset
        )}
      </View>
      {error !== "" && <FormError top={0}>{error}</FormError>}
      <PurchaseConsentBlock
        customPlan={plan}
        primaryCTA={joinButton}
        secondaryCTA={noThanks}
        purchaseConsentCB={setHasConsent}
      >
        {plan && (
          <AutoRenewFinePrintBlock
            customPlan={{ type: "G2M", plan }}
            planPrice={countryPlanPrice(plan, country)}
            futurePlanPrice={countryFuturePlanPrice(plan, country)}
            showCancelLink={false}
            paddingHorizontal={0}
            bottom={20}
          />
        )}
        {joinButton}
        {noThanks}
      </PurchaseConsentBlock>
    </ScrollViewWithAnimatedPosition>
  );
};

/**
 * Wrapped once, so that both exports below share the same billing logic and differ only in their
 * frame.
 */
const ConversionPage = withBilling(Conversion);

export const GiftConvert = forMember(ConversionPage);

/** For `AppStack`, which draws no header: keeps the page below the status bar. */
export const BareGiftConvert = forMember(withoutHeader(ConversionPage));

const look = StyleSheet.create({
  page: { paddingVertical: 32, paddingHorizontal: 20 },
  payment: {
    marginTop: 32,
    marginBottom: 20,
    paddingTop: 24,
    borderTopWidth: 1,
    borderTopColor: ColorPalette.gray2,
  },
});
