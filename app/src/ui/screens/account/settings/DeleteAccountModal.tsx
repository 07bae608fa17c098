/*
 * Asks for confirmation, sends the request for deletion, and shows that it was submitted. The
 * `step` runs from "asking" through "sending" to "sent", and falls back to "asking" if the request
 * fails. Closing depends on the step: it is ignored while sending, just hides the modal while
 * asking, and also signs the member out once the request is sent. The parent owns the visibility,
 * this modal owns the step.
 */
import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { accountApi } from "@/api/accountApi";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useAccount } from "@/providers/AccountProvider";
import { logger } from "@/services/logger";
import { Button, ButtonStyle, ButtonType } from "@/ui/elements/form/Button";
import { PageModal } from "@/ui/elements/shared/modals/PageModal";
import { H3, P1 } from "@/ui/elements/text";
import type { DeletionModalProps } from "./CancellationRequiredModal";

/** Asks the club to delete what it knows of the member, who is signed out afterwards. */
export const DeleteAccountModal = ({ isVisible, closeAction }: DeletionModalProps) => {
  const { account, setLogout } = useAccount();
  const { navigate } = useAppNavigation();
  // "asking" and "sending" show the same text, with the buttons disabled during "sending". "sent"
  // replaces both with the confirmation.
  const [step, setStep] = useState<"asking" | "sending" | "sent">("asking");

  // The screen stays mounted under the sign-in. Without this reset the next member would read that their data is
  // being deleted.
  const [wasVisible, setWasVisible] = useState(isVisible);
  // Runs during render, not in an effect, so that an old step is never painted when the modal
  // opens. Storing the new value at once makes the two equal again, which ends the extra render.
  if (isVisible !== wasVisible) {
    setWasVisible(isVisible);
    // Resets on opening, not on closing. The confirmation thus doesn't flip back to the question
    // while the modal goes away.
    if (isVisible) setStep("asking");
  }

  const submit = async () => {
    // Set before the request starts, which disables both buttons and blocks `close` until the
    // answer is in.
    setStep("sending");
    try {
      await accountApi.markDeleteAccount();
      setStep("sent");
    } catch (error) {
      logger.warn("The request for deletion was not accepted", error);
      // Back to the question with the buttons enabled, so the member can submit again or cancel.
      setStep("asking");
    }
  };

  const close = async () => {
    // The buttons are disabled by now, but the modal's own ways of closing also end up here.
    // Leaving now would hide the outcome and skip the sign-out.
    if (step === "sending") return;
    closeAction();
    // `step` is the value from the render that made this function, so `closeAction` can't change
    // it in between. Cancelling at "asking" stops here and keeps the member signed in.
    if (step !== "sent") return;
    // Waits for the sign-out before going to the welcome screen. If it rejects, the navigation
    // doesn't happen.
    await setLogout(true);
    navigate("EntryStack", { screen: "welcome" });
  };

  return (
    <PageModal
      visible={isVisible}
      title="Delete personal information"
      closeAction={close}
      onRequestClose={close}
      bottom={0}
      left={0}
      right={0}
    >
      <ScrollView contentContainerStyle={look.page}>
        {step === "sent" ? (
          <>
            <H3 center headingLevel={2}>
              You're all set!
            </H3>
            <P1 center>
              Your request to delete your account data has been submitted. You will receive an automatically
              generated confirmation email within 24 hours. In some cases, we may need to contact you to
              confirm your account information and status before processing the personal information deletion.
              If you did not mean to request a personal information deletion, please email or call us right
              away.
            </P1>
          </>
        ) : (
          <>
            <H3 center headingLevel={2}>
              One last thing...
            </H3>
            <P1 center>
              {`If you would like to delete the personal information associated with ${account?.email ?? ""}, please tap Submit below. Please note that by deleting your account, you will no longer be able to log into our app or site.`}
            </P1>
            <P1 center>
              {`WARNING! Any outstanding credits ${account?.litMagIssues ? "and issues of QUILLET " : ""}on your account will be forfeited when you click Submit below.`}
            </P1>
            <View style={look.buttons}>
              <Button
                isFullWidth
                isDisabled={step === "sending"}
                isLoading={step === "sending"}
                onPress={submit}
              >
                Submit
              </Button>
              <Button
                isFullWidth
                style={ButtonStyle.Secondary}
                type={ButtonType.Destructive}
                isDisabled={step === "sending"}
                onPress={close}
              >
                Cancel
              </Button>
            </View>
          </>
        )}
      </ScrollView>
    </PageModal>
  );
};

const look = StyleSheet.create({
  page: { gap: 16, paddingVertical: 32, paddingHorizontal: 20 },
  buttons: { gap: 12, marginTop: 8 },
});
