/*
 * Wraps the email form in a modal whose save button starts the submit. Saving only turns
 * `isSaving` on, and the form's success or failure callback turns it off again. Validity travels
 * the other way, from the form to the modal.
 */
import { useState } from "react";
import { logEvent } from "@/services/analytics/analyticsService";
import { EmailAddressForm } from "@/ui/components/entry/EmailAddressForm";
import { Error as FormError } from "@/ui/elements/form/Error";
import { EditModal } from "@/ui/elements/shared/modals/EditModal";

/** The form sends itself when `isSaving` turns on. */
export const EditEmail = ({ closeAction }: { closeAction: () => void }) => {
  const [isSaving, setIsSaving] = useState(false);
  const [isValid, setIsValid] = useState(false);
  const [error, setError] = useState("");
  return (
    <EditModal
      editHeader="Edit email"
      closeAction={closeAction}
      saveAction={() => {
        setError("");
        setIsSaving(true);
      }}
      loading={isSaving}
      formIsValid={isValid}
    >
      {error !== "" && (
        <FormError top={20} bottom={0} left={20} right={20}>
          {error}
        </FormError>
      )}
      <EmailAddressForm
        noActions
        altSubmitTrigger={isSaving}
        formIsValidCB={setIsValid}
        onChangeTextCb={() => setError("")}
        successCB={() => {
          setIsSaving(false);
          void logEvent("edit_email");
          closeAction();
        }}
        failCB={(message = "") => {
          // Needed on failure too: if the flag stayed on, the next save would not be a change and
          // the form would not send.
          setIsSaving(false);
          // A failure without a message sets the empty string, so no error box appears.
          setError(message);
        }}
      />
    </EditModal>
  );
};
