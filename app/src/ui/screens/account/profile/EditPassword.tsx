/*
 * Leaves saving to the password form's own button, so the modal hides its buttons. The form hands
 * the password to `overrideAction`, which starts `save` through `run`, and the busy state and the
 * error go back to the form as props.
 */
import { useState } from "react";
import { useAccount } from "@/providers/AccountProvider";
import { logEvent } from "@/services/analytics/analyticsService";
import { useBusy } from "@/services/useBusy";
import { StrongPasswordForm } from "@/ui/components/entry/StrongPasswordForm";
import { EditModal } from "@/ui/elements/shared/modals/EditModal";
import { PageSection } from "@/ui/elements/shared/PageSection";

export const EditPassword = ({ closeAction }: { closeAction: () => void }) => {
  const { account, updateAccount } = useAccount();
  const { isBusy: isSaving, run } = useBusy();
  const [error, setError] = useState("");

  const save = (password: string) => {
    setError("");
    const succeed = () => {
      void logEvent("edit_password");
      closeAction();
    };
    // The password joins a copy of the account, so the other fields go along unchanged.
    return updateAccount({ ...account, password }, succeed, setError);
  };

  return (
    <EditModal editHeader="Edit password" closeAction={closeAction} showButtons={false}>
      <PageSection top={32}>
        <StrongPasswordForm
          type="passwordConfirmation"
          buttonText="Save"
          overrideIsSubmitting={isSaving}
          overrideSubmitError={error}
          onChangeTextCb={() => setError("")}
          overrideAction={(password) => {
            // Not awaited: the action returns true at once, and the outcome reaches the form later
            // through `isSaving` and `error`.
            void run(() => save(password));
            return true;
          }}
        />
      </PageSection>
    </EditModal>
  );
};
