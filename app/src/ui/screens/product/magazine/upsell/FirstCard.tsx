/*
 * Shows the billing fields with a save button, and passes any failure to the caller as a message.
 * The fields, their validity and the saving itself come from `withBilling`.
 */
import { messageOf } from "@/services/outcome";
import { useBusy } from "@/services/useBusy";
import { type BillingProps, withBilling } from "@/ui/components/billing/withBilling";
import { Button } from "@/ui/elements/form/Button";

/**
 * Called with an empty string to clear the message, so the caller must take that as "no error".
 */
type FirstCardProps = { showError: (message: string) => void };

/** For members without a card: the subscription needs one. */
export const FirstCard = withBilling(
  ({ showError, BillingFieldset, updatePaymentMethod, formIsValid }: FirstCardProps & BillingProps) => {
    const { isBusy, run } = useBusy();
    const save = () =>
      run(async () => {
        // Clears the message of an earlier attempt before the new one starts.
        showError("");
        try {
          // A failure can arrive in two ways: through the callback given here, or as an exception,
          // which is caught below and shown in the same place.
          await updatePaymentMethod(undefined, showError);
        } catch (failure) {
          showError(messageOf(failure));
        }
      });
    return (
      <>
        {BillingFieldset}
        <Button isFullWidth isDisabled={!formIsValid} isLoading={isBusy} onPress={save}>
          Save
        </Button>
      </>
    );
  },
);
