/*
 * Collects a card in the processor's own field and makes it the account's payment method. The
 * outer component first reads the publishable key, since the provider around the inner form needs
 * it. The inner form then gets a client secret for the price, creates the payment method, sends
 * its id to the server and reads the stored method back into the account. A save starts from the
 * form's button or from `submitting`, and ends in one of two callbacks to the parent.
 */
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { whileSignedIn } from "@/api/apiClient";
import { stripeCommerceApi } from "@/api/commerceApi";
import { CardField, CardPaymentProvider, useCardPayment } from "@/platform/payments";
import { useAccount } from "@/providers/AccountProvider";
import { logger } from "@/services/logger";
import { useBusy } from "@/services/useBusy";
import { useFollow } from "@/services/useFollow";
import type { PaymentMethodRecord } from "@/types";
import { RetryingSpinner } from "@/ui/components/shared/RetryingSpinner";
import { Button } from "@/ui/elements/form/Button";
import { Error as FormError } from "@/ui/elements/form/Error";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { SecurePaymentBlock } from "./SecurePaymentBlock";

export interface SavedStripeCard {
  /**
   * May be empty although the save succeeded, because it comes from reading the account's method
   * again afterwards.
   */
  paymentMethod?: PaymentMethodRecord | null;
  paymentIntent?: { id: string };
}

type StripeCardFormProps = {
  /** Called with the saved card. The form stays busy until the returned promise settles. */
  cbFunction: (saved: SavedStripeCard) => void | Promise<void>;
  cbErrorFunction?: () => void;
  /** The amount that the card is going to pay. Without it no card can be saved. */
  price?: number;
  /** Saves when it turns true, for a screen with a button of its own. */
  submitting?: boolean;
  noButton?: boolean;
  formIsValidCB?: (isValid: boolean) => void;
};

/** The card's fields for the card-payment processor. */
export const StripeCardForm = (props: StripeCardFormProps) => {
  const [publishableKey, setPublishableKey] = useState("");
  const readKey = () => {
    stripeCommerceApi
      .getPublishableKey()
      .then(setPublishableKey, (error) => logger.warn("The payment form has no key", error));
  };
  // As an effect event, the reader needn't be a dependency, so the effect runs on mount and not
  // after each render.
  const readFirst = useEffectEvent(readKey);
  useEffect(() => readFirst(), []);
  // A failed read is only logged and leaves the key empty, so the spinner stays and can call
  // `readKey` again.
  if (!publishableKey) return <RetryingSpinner top={20} readAgain={readKey} />;
  return (
    <CardPaymentProvider publishableKey={publishableKey}>
      <CardForm {...props} />
    </CardPaymentProvider>
  );
};

const CardForm = ({
  cbFunction,
  cbErrorFunction,
  price,
  submitting = false,
  noButton = false,
  formIsValidCB,
}: StripeCardFormProps) => {
  const { account, getPaymentMethod, setAccount } = useAccount();
  const { createPaymentMethod, retrievePaymentIntent } = useCardPayment();
  const currency = account?.countryCode === "CA" ? "cad" : "usd";
  // Holds the promise, not the secret itself, so a save pressed while the early request is still
  // pending waits for that request and doesn't send a second one.
  const clientSecret = useRef<Promise<string | undefined>>(undefined);
  const [isComplete, setIsComplete] = useState(false);
  const { isBusy: isSaving, begin, end } = useBusy();
  const [error, setError] = useState("");

  /** Requests the client secret once, and again only after a failure. */
  const getClientSecret = () => {
    if (!price) return undefined;
    clientSecret.current ??= stripeCommerceApi.getStripeClientSecret({ currency, amount: price }).then(
      (answer) => answer.clientSecret,
      (failure) => {
        logger.warn("The payment form has no client secret", failure);
        clientSecret.current = undefined;
        // The failure becomes undefined here, so the early request needs no handler of its own;
        // `prepareCard` turns the missing secret into an error when a save needs it.
        return undefined;
      },
    );
    return clientSecret.current;
  };
  useFollow([price, currency], () => {
    if (price) void getClientSecret();
    else clientSecret.current = undefined;
  });

  // The secret comes first, so without one no payment method is created at the processor.
  const prepareCard = async () => {
    const secret = await getClientSecret();
    if (!secret) throw new Error("No client secret");
    const created = await createPaymentMethod({ paymentMethodType: "Card" });
    return { created, ...(await retrievePaymentIntent(secret)) };
  };

  const saveCard = async (): Promise<SavedStripeCard> => {
    const { created, paymentIntent } = await whileSignedIn(prepareCard());
    // A refused card arrives as a result without a payment method, not as a rejection. Throwing
    // its error leads it to the same handler in `save` as a failed request.
    if (!created.paymentMethod) throw created.error;
    const paymentMethodId = created.paymentMethod.id;
    await stripeCommerceApi.updateStripePaymentMethod({ email: account?.email, paymentMethodId });
    // Has to follow the update, or the read could still return the former card.
    const paymentMethod = await getPaymentMethod();
    // While another page holds a half-entered card, the read alone leaves the former one in the account.
    if (paymentMethod) setAccount({ paymentMethod });
    return { paymentMethod, paymentIntent };
  };

  const save = async () => {
    if (!begin()) return;
    setError("");
    // The handler returns nothing, so an undefined `saved` marks the failure below. A success is
    // an object even if its `paymentMethod` is empty.
    const saved = await saveCard().catch((failure) => {
      logger.error("error in payment form", failure);
    });
    if (saved) await cbFunction(saved);
    end();
    if (saved) return;
    setError("Failed to save payment method");
    // Lets the parent set `submitting` back to false; without that, its next press would bring no
    // change to true and start no save.
    cbErrorFunction?.();
  };

  // Saves once when `submitting` turns true, not at every render.
  useFollow([submitting], () => {
    if (submitting) void save();
  });

  const followEntry = ({ complete }: { complete: boolean }) => {
    setError("");
    setIsComplete(complete);
    // Stays silent until the entry is first complete. For incomplete, complete, incomplete,
    // incomplete the parent hears true and then false, and nothing for the first and last.
    if (complete || isComplete) formIsValidCB?.(complete);
  };

  return (
    <View style={look.form}>
      {error && !isSaving ? (
        <FormError top={0} bottom={0}>
          {error}
        </FormError>
      ) : null}
      <SecurePaymentBlock />
      <CardField
        postalCodeEnabled
        placeholders={{ number: "Card number" }}
        style={look.field}
        onCardChange={followEntry}
      />
      {!noButton && (
        <Button
          isFullWidth
          accessibilityLabel="Save"
          isDisabled={!isComplete}
          isLoading={isSaving}
          onPress={save}
        >
          Save
        </Button>
      )}
    </View>
  );
};

const look = StyleSheet.create({
  form: { gap: 12 },
  field: {
    width: "100%",
    height: 50,
    borderWidth: 1,
    borderColor: ColorPalette.gray2,
    borderRadius: 4,
    backgroundColor: ColorPalette.white,
    color: ColorPalette.black,
    fontFamily: '"FoldGrotesquePro-Medium", "Helvetica", "Arial", sans-serif',
    fontSize: 16,
  },
});
