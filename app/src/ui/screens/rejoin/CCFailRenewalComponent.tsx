import { type ReactNode, useEffect, useEffectEvent, useState } from "react";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useRegion } from "@/providers/RegionProvider";
import { acceptTerms } from "@/services/account/legalDocs";
import { INVALID_CARD, savedCard } from "@/services/account/savedCard";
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
  /** Nothing while it may still change: nobody agrees to one price and pays another. */
  plan?: Partial<Plan> | LitMagPlan | null;
  futurePlanPrice?: number;
  /** "Maybe later". */
  showSecondaryLink?: boolean;
  isForLitMagTos?: boolean;
  /** Renews with the card that was just saved, or without one with the saved card. It fails when the renewal does. */
  rejoinFN: (card?: JustSavedCard) => Promise<void>;
  useDefaultPayment?: boolean;
};

const FAILED = "Oops. Something went wrong.";

/** The page on which a member renews what a declined card has ended. */
const Renewal = ({
  title,
  icon,
  hed,
  dek,
  plan,
  futurePlanPrice,
  showSecondaryLink = false,
  isForLitMagTos = false,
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
  const usesStripe = useHasStripeCard(account, isBusy);
  const mode = useDefaultPayment ? "saved" : usesStripe ? "stripe" : "fields";

  const readCard = useEffectEvent(() => {
    if (!savedCard(account?.paymentMethod)) void getPaymentMethod();
  });
  useEffect(() => readCard(), []);

  const fail = (text: string) => {
    end();
    setError(text);
  };
  /** A renewal that has succeeded leaves the page, which takes no other press until then. */
  const renew = async (card?: JustSavedCard) => {
    try {
      await rejoinFN(card);
    } finally {
      void tryRead("The box could not be read after a renewal", refetchBox);
    }
  };

  const rejoinWithDefaultPayment = async () => {
    try {
      await renew();
    } catch (failure) {
      logger.warn("Stripe rejoinWithDefaultPayment error --> ", failure);
      fail(FAILED);
    }
  };

  const stripeRejoin = async (card: JustSavedCard) => {
    acceptTerms(countryHeader);
    try {
      await renew(card);
    } catch (failure) {
      logger.warn("Stripe RejoinReview error --> ", failure);
      fail(FAILED);
    }
  };

  const submitFunction = async () => {
    acceptTerms(countryHeader);
    try {
      const card = await updatePaymentMethod(undefined, setError);
      if (card) await renew(card);
      else fail(INVALID_CARD);
    } catch (failure) {
      logger.warn("RejoinReview error --> ", failure);
      fail(messageOf(failure));
    }
  };

  const primaryAction = () => {
    if (!begin()) return;
    setError("");
    if (mode === "saved") void rejoinWithDefaultPayment();
    if (mode === "fields") void submitFunction();
    // The third form saves its card as soon as it hears of this, and then calls back.
  };

  const getBillingForm = () => {
    if (mode === "saved") return <DefaultPaymentBlock paymentMethod={account?.paymentMethod} />;
    if (mode === "fields") return BillingFieldset;
    return (
      <StripeCardForm
        price={plan?.price}
        noButton
        submitting={isBusy}
        formIsValidCB={setIsCardComplete}
        cbFunction={stripeRejoin}
        cbErrorFunction={end}
      />
    );
  };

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
    <ScrollViewWithAnimatedPosition keyboardShouldPersistTaps="handled">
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

export const CCFailRenewalComponent = withBilling(Renewal);
