import { useRef, useState } from "react";
import { ScrollView, View } from "react-native";
import { useAccount } from "@/providers/AccountProvider";
import { logger } from "@/services/logger";
import { useAppSelector } from "@/store";
import { Link } from "@/ui/elements/navigation/Link";
import { ErrorBoundary } from "@/ui/elements/shared/ErrorBoundary";
import { HeaderAndSubheader } from "@/ui/elements/text/Headers";
import { EmailAddressForm } from "./EmailAddressForm";

/** Requests the e-mail with the way to a new password. */
export const ForgotPasswordModal = ({ closeAction }: { closeAction: () => void }) => {
  const { resetPassword } = useAccount();
  const typedEmail = useAppSelector((state) => state.tempData?.email);
  const isUnderWay = useRef(false);
  const [isRequesting, setIsRequesting] = useState(false);
  const [isSent, setIsSent] = useState(false);
  const [error, setError] = useState("");

  const requestReset = async (email: string) => {
    if (isUnderWay.current) return;
    isUnderWay.current = true;
    setIsRequesting(true);
    await resetPassword(
      email,
      () => setIsSent(true),
      (message) => {
        logger.warn(`JoinAccount error --> ${message}`);
        setError("Oops, something went wrong!");
      },
    );
    isUnderWay.current = false;
    setIsRequesting(false);
  };

  return (
    <ErrorBoundary>
      <ScrollView bounces keyboardShouldPersistTaps="handled">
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
            // The address of the step beneath, which is not always that of the account held.
            useAccount={!typedEmail}
            altEmailAddress={typedEmail}
            buttonText="Submit"
            forMemberPassword
            top={32}
            left={0}
            right={0}
            overrideIsSubmitting={isRequesting}
            overrideSubmitError={error}
            onChangeTextCb={() => setError("")}
            overrideAction={requestReset}
          />
        )}
      </ScrollView>
    </ErrorBoundary>
  );
};
