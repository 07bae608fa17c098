/*
 * Takes a new password, typed once or twice, measures it against `passwordRequirements` and saves
 * it through `overrideAction` or `updateAccount`. The validity is derived at each render, and the
 * change handlers work it out again for the text just typed, so that the parent hears the current
 * result. The button leads to `submit` when the form is valid and to `explain` when it isn't.
 * `submit` doesn't test the validity: the button and the keyboard do so first, and with
 * `noActions` the screen decides when to turn `altSubmitTrigger` true.
 */
import { useState } from "react";
import { Keyboard, StyleSheet, View } from "react-native";
import { useAccount } from "@/providers/AccountProvider";
import { useFollow } from "@/services/useFollow";
import { Button } from "@/ui/elements/form/Button";
import { DynamicInput } from "@/ui/elements/form/DynamicInput";
import { Error as ErrorMessage } from "@/ui/elements/form/Error";
import { ErrorBoundary } from "@/ui/elements/shared/ErrorBoundary";
import { PageSection } from "@/ui/elements/shared/PageSection";
import type { EntryFormProps } from "./entryForm";
import { PasswordRequirement } from "./PasswordRequirement";
import { passwordRequirements } from "./passwordRequirements";

type StrongPasswordFormProps = EntryFormProps & {
  /** "passwordConfirmation" asks for the password twice. */
  type?: "password" | "passwordConfirmation";
  /** If it returns true, the form doesn't save the password itself. */
  overrideAction?: (password: string) => boolean;
  /**
   * The form doesn't wait for a returned promise, so a rejection has to be handled inside the
   * callback.
   */
  successCB?: (password: string) => void | Promise<void>;
  /**
   * Called for edits of the first field only, though `isValid` takes the confirmation into
   * account. Edits of the second field reach the parent through `formIsValidCB`.
   */
  onChangeTextCb?: (password: string, isValid: boolean) => void;
};

/**
 * One failed rule is enough for false: "abcdefg1" has eight characters and a number, but no
 * special character.
 */
const meetsAll = (password: string) => passwordRequirements.every(({ isMet }) => isMet(password));

/** The one form in which a member chooses a new password. */
export const StrongPasswordForm = ({
  type = "password",
  buttonText = "Submit",
  top = 0,
  bottom = 0,
  overrideAction,
  overrideIsSubmitting = false,
  overrideSubmitError = "",
  successCB,
  failCB,
  onChangeTextCb,
  formIsValidCB,
  noActions = false,
  altSubmitTrigger,
}: StrongPasswordFormProps) => {
  const { account, updateAccount } = useAccount();
  const hasConfirmation = type === "passwordConfirmation";
  const [password, setPassword] = useState("");
  const [confirmation, setConfirmation] = useState("");
  // One value for both fields, so at most one of them counts as focused; undefined means neither.
  const [focus, setFocus] = useState<"password" | "confirmPassword">();
  const [error, setError] = useState("");

  // Takes both texts as arguments, so that a handler can pass the new one before the state has
  // caught up. With a confirmation, "abcdef1!" and "abcdef1" fail; without one, the second text is
  // ignored and "abcdef1!" passes.
  const isFormValid = (typed: string, repeated: string) =>
    meetsAll(typed) && (!hasConfirmation || typed === repeated);
  const isValid = isFormValid(password, confirmation);
  // Both fields need text before they count as different, so the second shows no error while it is
  // still empty.
  const differs = password !== "" && confirmation !== "" && password !== confirmation;

  const changePassword = (text: string) => {
    setError("");
    setPassword(text);
    const passes = isFormValid(text, confirmation);
    formIsValidCB?.(passes);
    onChangeTextCb?.(text, passes);
  };
  const changeConfirmation = (text: string) => {
    setConfirmation(text);
    formIsValidCB?.(isFormValid(password, text));
  };

  const submit = async () => {
    // Only the parent's flag holds a submit back. An update started here doesn't, so a second
    // password sent off meanwhile is saved as well.
    if (overrideIsSubmitting) return;
    setError("");
    // True ends the submit here, without `successCB`. False, or no `overrideAction` at all, leads
    // on to the account update.
    if (overrideAction?.(password)) return;
    // The account's other fields are sent along with the password. If there is no account, the
    // spread adds nothing.
    await updateAccount(
      { ...account, password },
      () => void successCB?.(password),
      (message) => {
        setError(message);
        failCB?.(message);
      },
    );
  };
  const explain = () => {
    // Until the keyboard has gone, the second field doesn't show that the passwords differ.
    Keyboard.dismiss();
    // The first check that fails picks the message: "" asks for a password, "ab1!" points to the
    // requirements. If both pass, no text is set here; a mismatch is shown by the second field
    // through `differs`.
    if (!password) setError("Please enter a password.");
    else if (!meetsAll(password)) setError("Please address all password requirements.");
  };

  // Submits when the trigger changes, not at every edit while it is true.
  useFollow([altSubmitTrigger], () => {
    if (noActions && altSubmitTrigger) submit();
  });

  // The form's own error comes first. Once an edit clears it, `overrideSubmitError` shows again
  // until the parent removes it.
  const message = error || overrideSubmitError;
  return (
    <ErrorBoundary>
      <PageSection top={top} bottom={bottom} left={0} right={0}>
        <View style={styles.form}>
          {message !== "" && (
            <ErrorMessage top={0} bottom={8}>
              {message}
            </ErrorMessage>
          )}
          <View style={styles.fields}>
            <View style={styles.passwordAndList}>
              <DynamicInput
                label="New password"
                placeholder={focus === "password" ? "" : "New password"}
                accessibilityLabel="Enter Password"
                contentType="password"
                secureTextEntry
                noSpaces
                value={password}
                onChangeText={changePassword}
                isInFocus={focus === "password"}
                onFocus={() => setFocus("password")}
                onBlur={() => setFocus(undefined)}
                onSubmitEditing={() => isValid && submit()}
                textAreaCustom={styles.field}
              />
              {password !== "" && (
                <PasswordRequirement password={password} isInFocus={focus === "password"} />
              )}
            </View>
            {hasConfirmation && (
              <DynamicInput
                label="Confirm password"
                placeholder={focus === "confirmPassword" ? "" : "Confirm password"}
                accessibilityLabel="Confirm Password"
                secureTextEntry
                value={confirmation}
                onChangeText={changeConfirmation}
                isInFocus={focus === "confirmPassword"}
                onFocus={() => setFocus("confirmPassword")}
                onBlur={() => setFocus(undefined)}
                error={differs && "Password does not match."}
                textAreaCustom={styles.field}
                customErrorTextStyles={styles.fieldError}
              />
            )}
          </View>
          {!noActions && (
            <Button
              isFullWidth
              top={8}
              accessibilityLabel={`${buttonText} CTA`}
              isDisabled={!isValid}
              isLoading={overrideIsSubmitting}
              onPress={submit}
              disabledButtonCB={explain}
            >
              {buttonText}
            </Button>
          )}
        </View>
      </PageSection>
    </ErrorBoundary>
  );
};

const styles = StyleSheet.create({
  form: { gap: 16 },
  fields: { gap: 24 },
  passwordAndList: { gap: 4 },
  // The gaps of the form replace the room that a field keeps below itself.
  field: { marginBottom: 0 },
  fieldError: { marginTop: 4, marginBottom: 0 },
});
