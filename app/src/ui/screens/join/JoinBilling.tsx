/*
 * Shows the saved card, or the fields for a new one, and goes on to the review once there is a
 * card to pay with. withBilling supplies the account, the fieldset and the function that saves;
 * goOn runs inside useBusy, which drives the button's loading state.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { INVALID_CARD, savedCard } from "@/services/account/savedCard";
import { logger } from "@/services/logger";
import { useBusy } from "@/services/useBusy";
import { BillingForm } from "@/ui/components/billing/BillingForm";
import { type BillingProps, withBilling } from "@/ui/components/billing/withBilling";
import { Button } from "@/ui/elements/form/Button";
import { Error as FormError } from "@/ui/elements/form/Error";
import { Link } from "@/ui/elements/navigation/Link";
import { PageSection } from "@/ui/elements/shared/PageSection";
import { JoinStep } from "./JoinStep";
import { useNextStep } from "./useNextStep";

const ignore = () => {};

/** The third step of joining: the card that pays. */
const Billing = ({ account, BillingFieldset, updatePaymentMethod }: BillingProps) => {
  const openReview = useNextStep("joinBilling", "joinReview");
  const [error, setError] = useState("");
  const { isBusy: isSaving, run } = useBusy();
  // Shared with BillingForm: the Edit link sets "editPayment" from outside, and the form gets the
  // setter to change it from within.
  const [modalType, setModalType] = useState("");
  // Worked out anew on each render, so the fields give way to the saved card as soon as the
  // account has one.
  const hasCard = Boolean(savedCard(account?.paymentMethod));

  // Folds two kinds of failure into one: an empty result and a thrown error both come back as
  // false, so goOn has a single case to handle.
  const saveCard = async () => {
    try {
      return Boolean(await updatePaymentMethod(undefined, ignore));
    } catch (failure) {
      logger.warn("JoinBilling error --> ", failure);
      return false;
    }
  };

  const goOn = async () => {
    setError("");
    // With a saved card the fields are not drawn, so there is nothing to save and
    // updatePaymentMethod is not called.
    const isReady = hasCard || (await saveCard());
    if (isReady) openReview();
    else setError(INVALID_CARD);
  };

  return (
    <JoinStep title="Billing" step={3} heading={"Add your \nbilling info."} room={[140, 800]}>
      <PageSection top={30} bottom={20}>
        {hasCard ? (
          <View style={look.saved}>
            <View style={look.card}>
              <BillingForm modalType={modalType} setModalType={setModalType} marginBottom={0} />
            </View>
            <Link accessibilityLabel="Edit Payment Method" onPress={() => setModalType("editPayment")}>
              Edit
            </Link>
          </View>
        ) : (
          <>
            {error && !isSaving ? <FormError top={0}>{error}</FormError> : null}
            {BillingFieldset}
          </>
        )}
        <Button isFullWidth isLoading={isSaving} onPress={() => run(goOn)}>
          Review your order
        </Button>
      </PageSection>
    </JoinStep>
  );
};

/**
 * Only the wrapped form is exported, since Billing cannot work without the props that withBilling
 * fills in.
 */
export const JoinBilling = withBilling(Billing);

const look = StyleSheet.create({
  saved: { flexDirection: "row", alignItems: "center", gap: 12, marginBottom: 30 },
  card: { flex: 1 },
});
