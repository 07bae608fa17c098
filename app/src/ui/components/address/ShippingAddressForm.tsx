/*
 * Puts the address inputs, an optional button and the dialog of suggested addresses around the
 * state from `useAddressForm`. The hook's result is split: `chooser` feeds the dialog, the rest
 * the inputs and the button. The button, the zip field and, on screens without a button,
 * `altSubmitTrigger` all end in the same `buttonAction`. Layout and override props are taken out
 * first; whatever else is given goes to the hook.
 */
import { useEffect } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { useFollow } from "@/services/useFollow";
import { Button } from "@/ui/elements/form/Button";
import { Error as FormError } from "@/ui/elements/form/Error";
import { ActionWrapper } from "@/ui/elements/shared/ActionWrapper";
import { PageSection } from "@/ui/elements/shared/PageSection";
import { AddressFields } from "./AddressFields";
import { AddressValidationModal } from "./AddressValidationModal";
import { type AddressFormProps, useAddressForm } from "./useAddressForm";

type ShippingAddressFormProps = AddressFormProps & {
  top?: number;
  bottom?: number;
  /** No button of its own: the screen submits by turning `altSubmitTrigger` true. */
  noActions?: boolean;
  altSubmitTrigger?: boolean;
  buttonText?: string;
  actionCustom?: StyleProp<ViewStyle>;
  overrideIsSubmitting?: boolean;
  overrideSubmitError?: string;
  formIsValidCB?: (isValid: boolean) => void;
};

/** The one form for a postal address. */
export const ShippingAddressForm = ({
  top = 30,
  bottom = 20,
  noActions = false,
  altSubmitTrigger = false,
  buttonText = "Save",
  actionCustom,
  overrideIsSubmitting = false,
  overrideSubmitError,
  formIsValidCB,
  ...given
}: ShippingAddressFormProps) => {
  const { formError, isComplete, isSubmitting, chooser, ...fields } = useAddressForm(given);
  const isBusy = isSubmitting || overrideIsSubmitting;
  // The form's own error goes before the one from outside; both are hidden while the form itself
  // submits.
  const error = formError || overrideSubmitError;

  // Submits when the trigger changes, not at every edit while it is true.
  useFollow([altSubmitTrigger], () => {
    // Turning the trigger back to false submits nothing, but it has to happen before the trigger
    // can submit again.
    if (noActions && altSubmitTrigger) void fields.buttonAction();
  });
  // Without a dependency list this runs after every render, so the parent also hears a value that
  // hasn't changed; its callback should do little more than store the boolean.
  useEffect(() => formIsValidCB?.(isComplete));

  return (
    <PageSection top={top} bottom={bottom}>
      {error && !isSubmitting ? <FormError top={0}>{error}</FormError> : null}
      <AddressFields {...fields} justAddress={given.justAddress ?? false} />
      {!noActions && (
        <ActionWrapper custom={actionCustom}>
          <Button
            isFullWidth
            accessibilityLabel="JoinAddressCta"
            isDisabled={!isComplete}
            isLoading={isBusy}
            onPress={fields.buttonAction}
          >
            {buttonText || "Next"}
          </Button>
        </ActionWrapper>
      )}
      <AddressValidationModal {...chooser} />
    </PageSection>
  );
};
