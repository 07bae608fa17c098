/*
 * Runs a renewal after a declined card; the caller supplies the plan, the price check and the
 * order. One of three modes decides how the card is obtained: the saved one, a Stripe form, or the
 * billing fields. A press on the button locks the page, settles the price, saves a card where the
 * mode needs one, and calls `rejoinFN`. A failure unlocks the page and shows a message, while a
 * success leaves it locked until the caller has moved on.
 */
import { type ReactNode, useEffect, useEffectEvent, useState } from "react";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useRegion } from "@/providers/RegionProvider";
import { acceptTerms } from "@/services/account/legalDocs";
import { INVALID_CARD, savedCard } from "@/services/account/savedCard";
import type { AgreedPrice } from "@/services/agreedPrice";
import { logger } from "@/services/logger";
import { messageOf, tryRead } from "@/services/outcome";
import { useBusy } from "@/services/useBusy";
import type { LitMagPlan, Plan } from "@/types";
import { AutoRenewFinePrintBlock } from "@/ui/components/billing/AutoRenewFinePrintBlock";
import { DefaultPaymentBlock } from "@/ui/components/billing/DefaultPaymentBlock";
import { mustConsent, PurchaseConsentBlock } from "@/ui/components/billing/PurchaseConsentBlock";
import type { JustSavedCard } from "@/ui/components/billing/payingBy";
import { StripeCardForm } from "@/ui/components/billing/StripeCardForm";
import { useHasStripeCard } from "@/ui/components/billing/useHasStripeCard";
import { type BillingProps, withBilling } from "@/ui/components/billing/withBilling";
import { VerticalTextIcon } from "@/ui/components/shared/VerticalTextIcon";
import { TermsAgreementBlock } from "@/ui/components/terms/TermsAgreementBlock";
import { ScrollViewWithAnimatedPosition } from "@/ui/containers/frames/ScrollViewWithAnimatedPosition";
import { Button } from "@/ui/elements/form/Button";
import { Error as FormError } from "@/ui/elements/form/Error";
import { Link } from "@/ui/elements/navigation/Link";
import { PageSection } from "@/ui/elements/shared/PageSection";
import { HiddenTitle } from "@/ui/elements/text/HiddenTitle";

type CCFailRenewalProps = {
  /** Names the page for screen readers. */
  title?: string;
  icon?: ReactNode;
  hed?: string;
  dek?: string;
  /** Missing while it may still change: the button stays disabled, so that nobody pays a price they haven't seen. */
  plan?: Partial<Plan> | LitMagPlan | null;
  /**
   * Goes only into the fine print about automatic renewal. The Stripe form takes its price from
   * `plan`.
   */
  futurePlanPrice?: number;
  /** "Maybe later". */
  showSecondaryLink?: boolean;
  isForLitMagTos?: boolean;
  /** Checks the price, before a card is saved. */
  agree: (onFailure: (message?: string) => void) => Promise<AgreedPrice | undefined>;
  /** Renews with `card`, which was just saved, or else with the account's saved card. Rejects if the renewal fails. */
  rejoinFN: (price: AgreedPrice, card?: JustSavedCard) => Promise<void>;
  /**
   * Uses the saved card and shows it in place of a form.
   */
  useDefaultPayment?: boolean;
};

const FAILED = "Oops. Something went wrong.";

/** The page that renews a membership or magazine subscription which has ended with a declined card. */
const Renewal = ({
  title,
  icon,
  hed,
  dek,
  plan,
  futurePlanPrice,
  showSecondaryLink = false,
  isForLitMagTos = false,
  agree,
  rejoinFN,
  useDefaultPayment = false,
  account,
  getPaymentMethod,
  refetchBox,
  BillingFieldset,
  updatePaymentMethod,
}: CCFailRenewalProps & BillingProps) => {
  const { goHome } = useAppNavigation();
  const { countryHeader } = useRegion();
  const { isBusy, begin, end } = useBusy();
  const [isCardComplete, setIsCardComplete] = useState(false);
  const [hasConsent, setHasConsent] = useState(false);
  const [error, setError] = useState("");
  // Has two roles in the mode "stripe": its presence tells the form to submit, and its value is
  // the price that `stripeRejoin` renews with.
  const [agreed, setAgreed] = useState<AgreedPrice>();
  const usesStripe = useHasStripeCard(account, isBusy);
  // `useDefaultPayment` wins over the kind of card: with both it and `usesStripe` true, the mode
  // is "saved" and no form appears.
  const mode = useDefaultPayment ? "saved" : usesStripe ? "stripe" : "fields";

  // Asks for the payment method only if the account doesn't hold a saved card already.
  const readCard = useEffectEvent(() => {
    if (!savedCard(account?.paymentMethod)) void getPaymentMethod();
  });
  useEffect(() => readCard(), []);

  // Clearing `agreed` turns the Stripe form's `submitting` back to false, so the next press can
  // start it again. As the form's error callback this sets no message on the page.
  const stop = () => {
    setAgreed(undefined);
    end();
  };
  // Also handed to `agree`, which may call it without a text; `FAILED` is shown then. It must end
  // the busy state, because the page hides its error while busy.
  const fail = (text = FAILED) => {
    stop();
    setError(text);
  };
  /** After a success the page stays busy until it closes: another press would renew again. */
  const renew = async (price: AgreedPrice, card?: JustSavedCard) => {
    try {
      await rejoinFN(price, card);
    } finally {
      // The box is read again after a failure too. Nothing waits for this read, and the rejection
      // of `rejoinFN` still reaches the caller, which unlocks the page.
      void tryRead("The box could not be read after a renewal", refetchBox);
    }
  };

  const rejoinWithDefaultPayment = async (price: AgreedPrice) => {
    try {
      await renew(price);
    } catch (failure) {
      logger.warn("Stripe rejoinWithDefaultPayment error --> ", failure);
      fail();
    }
  };

  const stripeRejoin = async (card: JustSavedCard) => {
    // The form's callback brings a card but no price, so without an agreed one nothing is renewed.
    if (!agreed) return;
    acceptTerms(countryHeader);
    try {
      await renew(agreed, card);
    } catch (failure) {
      logger.warn("Stripe RejoinReview error --> ", failure);
      fail();
    }
  };

  const submitFunction = async (price: AgreedPrice) => {
    acceptTerms(countryHeader);
    try {
      // The card is saved before the renewal is tried. If none comes back, `rejoinFN` isn't
      // called, and `INVALID_CARD` replaces any message set through `setError` on the way.
      const card = await updatePaymentMethod(undefined, setError);
      if (card) await renew(price, card);
      else fail(INVALID_CARD);
    } catch (failure) {
      logger.warn("RejoinReview error --> ", failure);
      fail(messageOf(failure));
    }
  };

  const primaryAction = async () => {
    // Takes the lock before anything is awaited, so a second press during the price check is
    // ignored.
    if (!begin()) return;
    setError("");
    const price = await agree(fail);
    // Nothing is unlocked here. An `agree` that yields no price has to report it through `fail`,
    // or the page stays busy.
    if (!price) return;
    // The new state is visible only from the next render on, so the two calls below get `price`
    // directly. The Stripe form's callback comes later and can read `agreed`.
    setAgreed(price);
    if (mode === "saved") await rejoinWithDefaultPayment(price);
    if (mode === "fields") await submitFunction(price);
    // In the mode "stripe", `agreed` makes `StripeCardForm` save its card, which then calls `stripeRejoin`.
  };

  const getBillingForm = () => {
    if (mode === "saved") return <DefaultPaymentBlock paymentMethod={account?.paymentMethod} />;
    if (mode === "fields") return BillingFieldset;
    return (
      <StripeCardForm
        price={plan?.price}
        noButton
        submitting={agreed !== undefined}
        formIsValidCB={setIsCardComplete}
        cbFunction={stripeRejoin}
        cbErrorFunction={stop}
      />
    );
  };

  // Consent counts only where the account requires it, and a complete card only in the mode
  // "stripe". For example, with a plan and consent but a half-filled Stripe form the button stays
  // disabled; in the mode "fields" the same state enables it.
  const isReady = plan && (hasConsent || !mustConsent(account)) && (mode !== "stripe" || isCardComplete);
  const renewButton = (
    <Button
      isFullWidth
      accessibilityLabel="Renew now"
      isDisabled={!isReady}
      isLoading={isBusy}
      onPress={primaryAction}
    >
      Renew now
    </Button>
  );
  // Ignored while busy, so that nobody leaves in the middle of a payment. Like the renew button,
  // this one element is handed to the consent block twice, as a prop and within its children.
  const maybeLater = showSecondaryLink && (
    <Link
      type="center"
      size={16}
      top={20}
      accessibilityLabel="Maybe later"
      onPress={() => !isBusy && goHome()}
    >
      Maybe later
    </Link>
  );

  return (
    <ScrollViewWithAnimatedPosition>
      {title && <HiddenTitle>{title}</HiddenTitle>}
      <PageSection top={32} bottom={20}>
        {icon ? <VerticalTextIcon size="h5" hed={hed} dek={dek} icon={icon} /> : null}
      </PageSection>
      <PageSection top={0} bottom={20}>
        {error && !isBusy ? <FormError top={0}>{error}</FormError> : null}
        {getBillingForm()}
      </PageSection>
      <PurchaseConsentBlock
        left={20}
        right={20}
        bottom={40}
        isForLitMagTos={isForLitMagTos}
        customPlan={plan ?? undefined}
        primaryCTA={renewButton}
        secondaryCTA={maybeLater}
        purchaseConsentCB={setHasConsent}
      >
        <PageSection top={0}>
          <TermsAgreementBlock cta="Renew now" mustShowTerms isCentered={false} paddingHorizontal={0} />
          <AutoRenewFinePrintBlock
            planPrice={futurePlanPrice}
            isCCFail
            showCancelLink={false}
            isCentered={false}
            bottom={20}
            paddingHorizontal={0}
          />
          {renewButton}
          {maybeLater}
        </PageSection>
      </PurchaseConsentBlock>
    </ScrollViewWithAnimatedPosition>
  );
};

/**
 * `withBilling` supplies the `BillingProps`, among them the account, the billing fields and the
 * function that saves their card; callers pass only `CCFailRenewalProps`.
 */
export const CCFailRenewalComponent = withBilling(Renewal);
