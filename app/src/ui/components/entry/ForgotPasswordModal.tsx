/*
 * Asks for an address, requests the reset e-mail and then puts a confirmation with a way back in
 * place of the form. `EmailAddressForm` does the typing and checking; its `overrideAction` leads
 * through `run` to `requestReset`, so the account isn't changed. A failure travels back to that
 * form as `overrideSubmitError` and is cleared at the next edit.
 */
import { useState } from "react";
import { View } from "react-native";
import { KeyboardScrollView } from "@/platform/keyboard";
import { useAccount } from "@/providers/AccountProvider";
import { logger } from "@/services/logger";
import { useBusy } from "@/services/useBusy";
import { useAppSelector } from "@/store";
import { Link } from "@/ui/elements/navigation/Link";
import { ErrorBoundary } from "@/ui/elements/shared/ErrorBoundary";
import { HeaderAndSubheader } from "@/ui/elements/text/Headers";
import { EmailAddressForm } from "./EmailAddressForm";

/** Requests the e-mail with the way to a new password. */
export const ForgotPasswordModal = ({ closeAction }: { closeAction: () => void }) => {
  const { resetPassword } = useAccount();
  // `LoginForm` stores its typed address here before it opens this modal. Without one, the form
  // below starts from the account's address.
  const typedEmail = useAppSelector((state) => state.tempData?.email);
  const { isBusy, run } = useBusy();
  // Nothing sets this back to false, so the confirmation stays for as long as the component is
  // mounted.
  const [isSent, setIsSent] = useState(false);
  // For `EmailAddressForm` it matters whether this is empty. The sentence that the member reads is
  // chosen there.
  const [error, setError] = useState("");

  // Returns what `resetPassword` returns, so that `run` can wait for the request and `isBusy` can
  // cover it.
  const requestReset = (email: string) =>
    resetPassword(
      email,
      () => setIsSent(true),
      (message) => {
        // The reason for the refusal goes to the log and isn't passed on to the form.
        logger.warn(`JoinAccount error --> ${message}`);
        setError("Oops, something went wrong!");
      },
    );

  return (
    <ErrorBoundary>
      <KeyboardScrollView bounces>
        <HeaderAndSubheader
          size="h2"
          top={32}
          bottom={0}
          hed="Password reset"
          dek={
            isSent
              ? "If your email is associated with an account, an email with a link to reset your password has been sent to your email address!"
              : "We'll email you instructions to reset your password."
          }
        />
        {isSent ? (
          <View style={{ alignItems: "center" }}>
            <Link type="standalone" size={16} top={24} custom={{ textAlign: "center" }} onPress={closeAction}>
              Back to log in
            </Link>
          </View>
        ) : (
          <EmailAddressForm
            // The address typed on the page behind, if any, may differ from the account's.
            useAccount={!typedEmail}
            altEmailAddress={typedEmail}
            buttonText="Submit"
            forMemberPassword
            top={32}
            left={0}
            right={0}
            overrideIsSubmitting={isBusy}
            overrideSubmitError={error}
            onChangeTextCb={() => setError("")}
            overrideAction={(email) => void run(() => requestReset(email))}
          />
        )}
      </KeyboardScrollView>
    </ErrorBoundary>
  );
};
