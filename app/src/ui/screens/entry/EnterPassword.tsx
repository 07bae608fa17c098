/*
 * Shows a log-in form or a form for a new password, whichever `useEntryLogin` asks for with
 * `isLogin`. Both forms hand the password to the same `submit`, and the hook decides which
 * requests follow. Progress and failures come back as `isBusy` and `error`. The modal for a
 * forgotten password opens from the log-in variant.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { device } from "@/platform/device";
import { EntryPage } from "@/ui/components/entry/EntryPage";
import { ForgotPasswordModal } from "@/ui/components/entry/ForgotPasswordModal";
import { PasswordForm } from "@/ui/components/entry/PasswordForm";
import { StrongPasswordForm } from "@/ui/components/entry/StrongPasswordForm";
import {
  StrongPasswordFormMessage,
  StrongPasswordStatusType,
} from "@/ui/components/entry/StrongPasswordFormMessage";
import { useBackToWelcome } from "@/ui/components/entry/useBackToWelcome";
import { Link } from "@/ui/elements/navigation/Link";
import { PageModal } from "@/ui/elements/shared/modals/PageModal";
import { H5Alt, P1 } from "@/ui/elements/text";
import { HeaderAndSubheader } from "@/ui/elements/text/Headers";
import { useEntryLogin } from "./useEntryLogin";

/** Logs a member in, or gives a new account its password. */
export const EnterPassword = () => {
  // `email` can be missing. `submit` then sends no request and goes back to the start of the road.
  const { email, isLogin, isBusy, error, clearError, submit } = useEntryLogin();
  const backToWelcome = useBackToWelcome();
  const [isModalOpen, setIsModalOpen] = useState(false);
  const closeModal = () => setIsModalOpen(false);
  // `error` is plain text, except for this one value, which stands for a notice of its own. The
  // notice appears above the form, and the log-in form then gets no error, so that the raw value
  // isn't printed there too.
  const isOutdated = error === StrongPasswordStatusType.notUpdated;

  return (
    <EntryPage avoidsKeyboard>
      <View style={styles.header}>
        <HeaderAndSubheader hed={isLogin ? "Well hello again." : "Welcome!"} />
        {isLogin ? (
          <>
            <LoginText email={email} />
            <Link type="center" mod="p1" top={12} onPress={() => setIsModalOpen(true)}>
              Forgot? We can help!
            </Link>
          </>
        ) : (
          <P1 center top={12}>
            Create a password to set up your new account for <H5Alt>{email}</H5Alt>
          </P1>
        )}
      </View>
      {isOutdated && (
        <View style={styles.notice}>
          <StrongPasswordFormMessage message={error} />
        </View>
      )}
      {isLogin ? (
        <PasswordForm
          buttonText="Continue"
          forLogin
          overrideIsSubmitting={isBusy}
          overrideSubmitError={isOutdated ? undefined : error}
          overrideAction={submit}
        />
      ) : (
        <View style={styles.newPassword}>
          <StrongPasswordForm
            type="passwordConfirmation"
            buttonText="Continue"
            overrideIsSubmitting={isBusy}
            overrideSubmitError={error}
            onChangeTextCb={clearError}
            overrideAction={(password) => {
              // Starts the work without waiting for it. The `true` goes back before the server has
              // answered, so it says nothing about success: a refusal arrives later through
              // `error`.
              submit(password);
              return true;
            }}
          />
        </View>
      )}
      <PageModal visible={isModalOpen} closeAction={closeModal} onRequestClose={closeModal}>
        <ForgotPasswordModal
          closeAction={() => {
            // Finishing the reset form leaves for the welcome pages, while closing the modal
            // itself stays on this step. The modal is closed first, so that it isn't left open on
            // this page.
            closeModal();
            backToWelcome();
          }}
        />
      </PageModal>
    </EntryPage>
  );
};

/**
 * On iOS the address is nested in the sentence and wraps with it. Elsewhere it is a text of its
 * own below the sentence.
 */
const LoginText = ({ email }: { email?: string }) =>
  device.platform === "ios" ? (
    <P1 center top={12}>
      Enter your password for <H5Alt>{email}</H5Alt>
    </P1>
  ) : (
    <View style={styles.loginText}>
      <P1 center>Enter your password for </P1>
      <H5Alt center>{email}</H5Alt>
    </View>
  );

const styles = StyleSheet.create({
  header: { paddingHorizontal: 20, paddingTop: 32 },
  loginText: { marginTop: 12 },
  notice: { paddingHorizontal: 20, paddingTop: 24 },
  newPassword: { paddingHorizontal: 20, paddingVertical: 32 },
});
