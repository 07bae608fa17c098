/*
 * Checks the token of a reset link, takes a new password for it and then sends the user to the
 * log-in. `view` decides which part of the page is visible, and moves on when the token check or
 * the saving has finished. `ResetPassword` reads the token from the route, and `ResetPage` holds
 * the state that belongs to that one token.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useRouteParams } from "@/navigation/useRouteParams";
import { useAccount } from "@/providers/AccountProvider";
import { useAsyncEffect } from "@/services/useAsyncEffect";
import { useBusy } from "@/services/useBusy";
import { settings } from "@/settings";
import { useAppSelector } from "@/store";
import { EntryPage } from "@/ui/components/entry/EntryPage";
import { ForgotPasswordModal } from "@/ui/components/entry/ForgotPasswordModal";
import { StrongPasswordForm } from "@/ui/components/entry/StrongPasswordForm";
import { useBackToWelcome } from "@/ui/components/entry/useBackToWelcome";
import { Button } from "@/ui/elements/form/Button";
import { PageModal } from "@/ui/elements/shared/modals/PageModal";
import { Spinner } from "@/ui/elements/shared/Spinner";
import { SVGImage } from "@/ui/elements/shared/SVGImage";
import { HeaderAndSubheader } from "@/ui/elements/text/Headers";

/**
 * "init" lasts while the token is checked and ends in "inProgress" or "expiredToken". Saving leads
 * from "inProgress" to "success"; a failed save stays in "inProgress", so the user can try again.
 */
type ResetView = "init" | "inProgress" | "expiredToken" | "success";

/** The page behind the link of the reset e-mail. A new link resets it, so that it doesn't still say "expired". */
export const ResetPassword = () => {
  const { token } = useRouteParams("resetPassword");
  // `useState` reads its first value on mounting alone. Without the `key`, a second link would
  // keep the view and the error of the first.
  return <ResetPage key={token} token={token} />;
};

const ResetPage = ({ token }: { token?: string }) => {
  const { checkHasValidPasswordResetToken, changePassword } = useAccount();
  const { navigate } = useAppNavigation();
  const backToWelcome = useBackToWelcome();
  const tokenEmail = useAppSelector((state) => state.tempData?.tokenEmailAddress);
  const { isBusy, run } = useBusy();
  // A link that lost its token is as good as an expired one.
  const [view, setView] = useState<ResetView>(token ? "init" : "expiredToken");
  const [submitError, setSubmitError] = useState("");
  const [isModalOpen, setIsModalOpen] = useState(false);

  useAsyncEffect(async () => {
    // Without a token no request is made, `email` is undefined and the view stays "expiredToken".
    // With one, an empty result means that the link can't be used.
    const email = token && (await checkHasValidPasswordResetToken(token));
    return () => setView(email ? "inProgress" : "expiredToken");
  }, [token]);

  const savePassword = async (password: string) => {
    // The form is visible just after a token was accepted, so this line mainly tells the type
    // checker that `token` is a string.
    if (!token) return;
    try {
      // "success" is set after the wait, so a rejected change skips it and ends in the `catch`.
      await changePassword({ password, token });
      setView("success");
    } catch (error) {
      // An error with an empty message would show nothing, hence the general text.
      setSubmitError((error as Error).message || "Oops, something went wrong!");
    }
  };

  const closeModal = () => setIsModalOpen(false);
  // Used when the reset form is done and when the modal is asked to close. The modal's own
  // `closeAction` keeps the user on this page instead, where the button can open it again.
  const leaveModal = () => {
    closeModal();
    backToWelcome();
  };
  return (
    <EntryPage avoidsKeyboard>
      <View style={styles.page}>
        {view === "init" && (
          <View style={styles.centred}>
            <Spinner />
          </View>
        )}
        {view === "inProgress" && (
          <>
            <HeaderAndSubheader size="h2" hed="Reset password" bottom={24} />
            <StrongPasswordForm
              type="passwordConfirmation"
              buttonText="Update password"
              overrideIsSubmitting={isBusy}
              overrideSubmitError={submitError}
              onChangeTextCb={() => setSubmitError("")}
              overrideAction={(password) => {
                // The form gets its `true` at once, before the password is saved. The outcome
                // reaches it through `isBusy` and `submitError`, or the view changes.
                void run(() => savePassword(password));
                return true;
              }}
            />
          </>
        )}
        {view === "expiredToken" && (
          <View>
            <HeaderAndSubheader
              size="h2"
              hed="Link expired"
              dek="This reset password link is expired. You can generate another link below."
            />
            <ResetButton text="Reset password" onPress={() => setIsModalOpen(true)} />
          </View>
        )}
        {view === "success" && (
          <>
            <View style={styles.centred}>
              <SVGImage uri={`${settings.staticAssetHost}plans/check_green.svg`} width="64" height="64" />
            </View>
            <View>
              <HeaderAndSubheader
                size="h2"
                hed="Password updated!"
                dek={`Please log in ${tokenEmail ? `to ${tokenEmail} ` : ""}with your new password.`}
              />
              <ResetButton text="Login now" onPress={() => navigate("entryStart")} />
            </View>
          </>
        )}
      </View>
      <PageModal visible={isModalOpen} closeAction={closeModal} onRequestClose={leaveModal}>
        <ForgotPasswordModal closeAction={leaveModal} />
      </PageModal>
    </EntryPage>
  );
};

/**
 * The label is built from the text: "Login now" is announced as "Login now CTA".
 */
const ResetButton = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Button isFullWidth top={4} accessibilityLabel={`${text} CTA`} onPress={onPress}>
    {text}
  </Button>
);

const styles = StyleSheet.create({
  page: { paddingHorizontal: 20, paddingVertical: 32, gap: 20 },
  centred: { alignItems: "center" },
});
