/*
 * Lets a member replace the card on their account and, when the policy's subtype is "CC Fail",
 * renews the membership with that card in the same press. A renewal runs in a fixed order: agree
 * on a price, save the card, then renew with both. Plain fields are saved through `saveFields`,
 * while `StripeCardForm` is set off by the agreed price and answers through `finishStripeCard`.
 * Both ways meet in `finish`, which closes the page or shows an error, and then in `stop`, which
 * readies the page for another try.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { Variant, VariantLoader } from "@/providers/VariantLoader";
import { INVALID_CARD } from "@/services/account/savedCard";
import type { AgreedPrice } from "@/services/agreedPrice";
import { analyticsService } from "@/services/analytics/analyticsService";
import { isExp159On } from "@/services/features/exp159";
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
import type { JustSavedCard } from "./payingBy";
import { type SavedStripeCard, StripeCardForm } from "./StripeCardForm";
import { useCardRenewal } from "./useCardRenewal";
import { type BillingProps, withBilling } from "./withBilling";

type EditBillingProps = {
  /**
   * Called by the modal itself and also by `finish` once the card is saved and any renewal has
   * gone through.
   */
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
  const { plan, agree, renew } = useCardRenewal();
  // Kept from the first render: the renewal changes the account's policy while it is still under way.
  const [isCCFail] = useState(account?.policy?.subType === "CC Fail");
  // Kept from the first render as well: saving writes the new payment method into the account, and
  // a live value could swap the form while its save is still running.
  const [hasStripeCard] = useState(Boolean(account?.paymentMethod?.card?.brand));
  const [ownError, setOwnError] = useState(reason);
  const { isBusy: isSaving, begin, end } = useBusy();
  // Both a signal and a value: once defined it turns `submitting` on, and the price in it is what
  // `finishStripeCard` passes to `renew`. It has to return to undefined after an attempt, because
  // the form reacts to the change to true.
  const [agreed, setAgreed] = useState<AgreedPrice>();
  const [isStripeCardComplete, setIsStripeCardComplete] = useState(false);
  // Starts as false and stays so for members who see no consent form. Where that form is shown, it
  // reports on mount with an unticked box, which disables the buttons until the box is ticked and
  // the card is complete.
  const [lacksConsent, setLacksConsent] = useState(false);

  const isRenewalShown = isCCFail && isExp159On(exp159);
  const asksConsent = isRenewalShown && mustConsent(account);

  const fail = (text = "Oops. Something went wrong.") => setOwnError(text);
  const stop = () => {
    setAgreed(undefined);
    end();
  };

  // Outside a failed renewal, a saved card is enough to close the page. Otherwise a missing price
  // or a falsy answer from `renew` keeps the page open with the general error.
  const finish = async (card: JustSavedCard, price?: AgreedPrice) => {
    if (!isCCFail || (price && (await renew(price, card)))) closeAction();
    else fail();
  };

  const saveFields = async (price?: AgreedPrice) => {
    try {
      const card = await updatePaymentMethod(() => void analyticsService.addPaymentInfo(), setOwnError);
      if (card) await finish(card, price);
      else if (isCCFail) setOwnError(INVALID_CARD);
    } catch (failure) {
      setOwnError(messageOf(failure));
    }
    // Reached after a success, a missing card and a caught failure alike, so none of them leaves
    // the page busy.
    stop();
  };

  const save = async () => {
    if (!begin()) return;
    setOwnError("");
    const price = isCCFail ? await agree(fail) : undefined;
    setAgreed(price);
    // With a Stripe card and a price, the page stays busy after this method returns, until the
    // form's callbacks reach `stop`.
    if (isCCFail && !price) end();
    // `agreed` makes `StripeCardForm` save its card, which then calls `finishStripeCard`.
    else if (!hasStripeCard) await saveFields(price);
  };

  // `submitting` and this callback come from the same render, so `agreed` already holds the price
  // when the form starts its save. If the form's own button was pressed instead, `agreed` is
  // undefined and `finish` just closes the page.
  const finishStripeCard = async (saved: SavedStripeCard) => {
    setOwnError("");
    await finish(saved, agreed);
    stop();
  };

  const message = error || ownError;
  const isCardComplete = hasStripeCard ? isStripeCardComplete : formIsValid;
  // Only one button may start a Stripe save: the form's own outside a renewal, "Renew Now" when
  // the renewal asks for consent, and the "Save" below for other renewals. With `BillingFieldset`
  // the "Save" below is present in each case.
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
            // The form saves no card without a price, and after a gift there may be no renewal plan.
            price={(plan ?? account?.lastPlan)?.price}
            cbFunction={finishStripeCard}
            cbErrorFunction={stop}
            noButton={isCCFail}
            submitting={agreed !== undefined}
            formIsValidCB={setIsStripeCardComplete}
          />
        ) : (
          BillingFieldset
        )}
        {!(hasStripeCard && (asksConsent || !isCCFail)) && (
          <Button
            isFullWidth
            top={hasStripeCard ? 12 : 0}
            accessibilityLabel="Save"
            isDisabled={lacksConsent || !isCardComplete}
            isLoading={isSaving}
            onPress={save}
          >
            Save
          </Button>
        )}
      </PageSection>
      {isRenewalShown && (
        <View style={look.renewal}>
          <OrderSummaryExp159 top={0} plan={plan} />
          <PurchaseConsentBlock
            top={20}
            left={20}
            right={20}
            customPlan={plan}
            formIsValid={isCardComplete}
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

/**
 * Wrapped once at module level: wrapping during a render would create a new component type each
 * time, and React would discard the page's state.
 */
const ConnectedEditBilling = withBilling(DisconnectedEditBilling);

export const EditBilling = (props: EditBillingProps) => (
  <VariantLoader experimentId={159}>
    <Variant>{({ variant }) => <ConnectedEditBilling {...props} exp159={variant} />}</Variant>
  </VariantLoader>
);

const look = StyleSheet.create({ renewal: { paddingBottom: 40 } });
