import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { Variant, VariantLoader } from "@/providers/VariantLoader";
import { INVALID_CARD } from "@/services/account/savedCard";
import { analyticsService } from "@/services/analytics/analyticsService";
import { messageOf } from "@/services/outcome";
import { useBusy } from "@/services/useBusy";
import { TermsAgreementBlock } from "@/ui/components/terms/TermsAgreementBlock";
import { Button } from "@/ui/elements/form/Button";
import { Error as FormError } from "@/ui/elements/form/Error";
import { EditModal } from "@/ui/elements/shared/modals/EditModal";
import { PageSection } from "@/ui/elements/shared/PageSection";
import { P1 } from "@/ui/elements/text";
import { OrderSummaryExp159 } from "./OrderSummaryExp159";
import { mustConsent, PurchaseConsentBlock } from "./PurchaseConsentBlock";
import { type SavedStripeCard, StripeCardForm } from "./StripeCardForm";
import { useCardRenewal } from "./useCardRenewal";
import { type BillingProps, withBilling } from "./withBilling";

type EditBillingProps = {
  closeAction: () => void;
  /** Why the member was sent here. */
  reason?: string;
};

/** The page on which a member enters a new card. It renews the membership of a member whose card had failed. */
const DisconnectedEditBilling = ({
  closeAction,
  reason = "",
  exp159,
  account,
  error,
  BillingFieldset,
  updatePaymentMethod,
  formIsValid,
}: EditBillingProps & BillingProps & { exp159: number }) => {
  const { plan, renew } = useCardRenewal();
  // The renewal changes the member's standing before it has ended.
  const [isCCFail] = useState(account?.policy?.subType === "CC Fail");
  const [hasStripeCard] = useState(Boolean(account?.paymentMethod?.card?.brand));
  const [ownError, setOwnError] = useState(reason);
  const { isBusy: isSaving, begin, end } = useBusy();
  const [isStripeCardComplete, setIsStripeCardComplete] = useState(false);
  const [lacksConsent, setLacksConsent] = useState(false);

  const isRenewalShown = isCCFail && (exp159 === 1 || exp159 === 2);
  const asksConsent = isRenewalShown && mustConsent(account);

  const finish = async (card: Parameters<typeof renew>[0]) => {
    if (!isCCFail || (await renew(card))) closeAction();
    else setOwnError("Oops. Something went wrong.");
  };

  const saveFields = async () => {
    try {
      const card = await updatePaymentMethod(() => void analyticsService.addPaymentInfo(), setOwnError);
      if (card) await finish(card);
      else if (isCCFail) setOwnError(INVALID_CARD);
    } catch (failure) {
      setOwnError(messageOf(failure));
    }
    end();
  };

  const save = () => {
    if (!begin()) return;
    setOwnError("");
    // The other form follows `submitting`.
    if (!hasStripeCard) void saveFields();
  };

  const finishStripeCard = async (saved: SavedStripeCard) => {
    setOwnError("");
    await finish(saved);
    end();
  };

  const message = error || ownError;
  return (
    <EditModal editHeader="Edit payment method" closeAction={closeAction} showButtons={false}>
      <PageSection>
        {message && !isSaving ? <FormError top={0}>{message}</FormError> : null}
        <P1 center bottom={20}>
          {isCCFail
            ? "Your membership failed to renew. Update your payment info for more great reads."
            : "This credit card will become your new default payment method."}
        </P1>
        {hasStripeCard ? (
          <StripeCardForm
            // No card is taken without an amount, and a gift has no plan that follows it.
            price={(plan ?? account?.lastPlan)?.price}
            cbFunction={finishStripeCard}
            cbErrorFunction={end}
            noButton={asksConsent}
            submitting={asksConsent && isSaving}
            formIsValidCB={setIsStripeCardComplete}
          />
        ) : (
          <View>
            {BillingFieldset}
            <Button
              isFullWidth
              accessibilityLabel="Save"
              isDisabled={lacksConsent || !formIsValid}
              isLoading={isSaving}
              onPress={save}
            >
              Save
            </Button>
          </View>
        )}
      </PageSection>
      {isRenewalShown && (
        <View style={look.renewal}>
          <OrderSummaryExp159 top={0} />
          <PurchaseConsentBlock
            top={20}
            left={20}
            right={20}
            formIsValid={hasStripeCard ? isStripeCardComplete : formIsValid}
            purchaseConsentCB={(isChecked, isValid) => setLacksConsent(!(isChecked && isValid))}
            primaryCTA={
              <Button
                isFullWidth
                accessibilityLabel="Renew Now"
                isDisabled={lacksConsent}
                isLoading={isSaving}
                onPress={save}
              >
                Renew Now
              </Button>
            }
          >
            <TermsAgreementBlock mustShowTerms isCentered={false} />
          </PurchaseConsentBlock>
        </View>
      )}
    </EditModal>
  );
};

const ConnectedEditBilling = withBilling(DisconnectedEditBilling);

export const EditBilling = (props: EditBillingProps) => (
  <VariantLoader experimentId={159}>
    <Variant>{({ variant }) => <ConnectedEditBilling {...props} exp159={variant} />}</Variant>
  </VariantLoader>
);

const look = StyleSheet.create({ renewal: { paddingBottom: 40 } });
