/*
 * Joins the modal's save button to the name form through `isSaving`. The form answers with its
 * callbacks, and only success closes the modal.
 */
import { useState } from "react";
import { FirstLastNameForm } from "@/ui/components/entry/FirstLastNameForm";
import { EditModal } from "@/ui/elements/shared/modals/EditModal";

/** The form sends itself when `isSaving` turns on. */
export const EditName = ({ closeAction }: { closeAction: () => void }) => {
  const [isSaving, setIsSaving] = useState(false);
  const [isValid, setIsValid] = useState(false);
  // Both outcomes call this, because a flag left on after a failure could not turn on again for a
  // second try.
  const release = () => setIsSaving(false);
  return (
    <EditModal
      editHeader="Edit name"
      closeAction={closeAction}
      saveAction={() => setIsSaving(true)}
      loading={isSaving}
      formIsValid={isValid}
    >
      <FirstLastNameForm
        noActions
        altSubmitTrigger={isSaving}
        formIsValidCB={setIsValid}
        successCB={() => {
          release();
          closeAction();
        }}
        failCB={release}
      />
    </EditModal>
  );
};
