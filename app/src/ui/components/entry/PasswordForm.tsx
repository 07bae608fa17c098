/*
 * Takes one password, holds it to the loose log-in rule and passes it to `overrideAction` or to
 * `updateAccount`. Edits go through `changePassword`, which stores the text and tells the parent
 * whether it passes. The keyboard, the button and a change of `altSubmitTrigger` all end in
 * `submit`, which checks the validity again before it sends anything. The server's message isn't
 * shown as text here: it goes to `failCB` and decides whether the button is disabled.
 */
import { useRef, useState } from "react";
import type { TextInput } from "react-native";
import { useAccount } from "@/providers/AccountProvider";
import { useBusy } from "@/services/useBusy";
import { useFollow } from "@/services/useFollow";
import { Button } from "@/ui/elements/form/Button";
import { DynamicInput } from "@/ui/elements/form/DynamicInput";
import { PageSection } from "@/ui/elements/shared/PageSection";
import type { EntryFormProps } from "./entryForm";
import { isLoginPassword } from "./passwordRequirements";
import { StrongPasswordStatusType } from "./StrongPasswordFormMessage";

type PasswordFormProps = EntryFormProps & {
  autoFocus?: boolean;
  /**
   * Takes the place of the account update. The form then neither calls `successCB` nor turns busy
   * by itself, so the parent shows progress through `overrideIsSubmitting`.
   */
  overrideAction?: (password: string) => void;
  successCB?: (password: string) => void;
  onChangeTextCb?: (password: string, isValid: boolean) => void;
  forLogin?: boolean;
};

/** One password field: for the log-in, or to store a password on the account. */
export const PasswordForm = ({
  top = 32,
  bottom = 20,
  autoFocus = false,
  noActions = false,
  buttonText = "Submit",
  altSubmitTrigger,
  overrideAction,
  overrideIsSubmitting = false,
  successCB,
  failCB,
  overrideSubmitError,
  onChangeTextCb,
  formIsValidCB,
  forLogin = false,
}: PasswordFormProps) => {
  const { account, updateAccount } = useAccount();
  const input = useRef<TextInput>(null);
  const [password, setPassword] = useState("");
  const [isFocused, setIsFocused] = useState(false);
  const [hasFieldError, setHasFieldError] = useState(false);
  const { isBusy, run } = useBusy();
  const [submitError, setSubmitError] = useState<string>();
  const isValid = isLoginPassword(password);

  const changePassword = (text: string) => {
    // Tested on the new text, because `password` and `isValid` still hold the values of the last
    // render here.
    const passes = isLoginPassword(text);
    setSubmitError(undefined);
    setPassword(text);
    setHasFieldError(!passes);
    onChangeTextCb?.(text, passes);
    formIsValidCB?.(passes);
  };

  const submit = async () => {
    input.current?.blur();
    // `isBusy` covers an update started here, `overrideIsSubmitting` one that the parent runs.
    // Either turns a second submit into nothing.
    if (isBusy || overrideIsSubmitting) return;
    // The keyboard and the disabled button get here too, so a password such as "abc", one
    // character short, is stopped at this point. An untouched empty field shows its error only
    // now.
    if (!isValid) {
      setHasFieldError(true);
      setIsFocused(false);
      failCB?.();
      return;
    }
    if (overrideAction) return overrideAction(password);
    setSubmitError(undefined);
    await run(() =>
      updateAccount(
        { ...account, password },
        () => successCB?.(password),
        (message) => {
          setSubmitError(message);
          failCB?.(message);
        },
      ),
    );
  };

  // Submits when the trigger changes, not at every edit while it is true.
  useFollow([altSubmitTrigger], () => {
    if (noActions && altSubmitTrigger) submit();
  });

  const message = forLogin
    ? "The password you entered is not correct. Please try again or choose forgot password."
    : "Please enter a valid password.";
  // An edit clears `submitError` and so enables the button again, but `overrideSubmitError` keeps
  // it disabled until the parent changes it.
  const isOutdated = [submitError, overrideSubmitError].includes(StrongPasswordStatusType.notUpdated);
  return (
    <PageSection top={top} bottom={bottom}>
      <DynamicInput
        textInputRef={input}
        label="Password"
        placeholder={isFocused ? "" : "Password"}
        accessibilityLabel="Enter Password"
        contentType="password"
        secureTextEntry
        noSpaces
        autoFocus={autoFocus}
        value={password}
        onChangeText={changePassword}
        isInFocus={isFocused}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        onSubmitEditing={submit}
        error={(overrideSubmitError || hasFieldError) && message}
      />
      {!noActions && (
        <Button
          isFullWidth
          accessibilityLabel={`${buttonText} CTA`}
          isDisabled={!isValid || isOutdated}
          isLoading={isBusy || overrideIsSubmitting}
          onPress={submit}
          disabledButtonCB={submit}
        >
          {buttonText}
        </Button>
      )}
    </PageSection>
  );
};
