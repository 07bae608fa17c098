/*
 * Takes one e-mail address, checks it, and either hands it to `overrideAction` or saves it on the
 * account. The button, the keyboard and, with `noActions`, `altSubmitTrigger` all lead to
 * `submit`, which checks the format first and then picks one of the two ways. The parent hears of
 * each edit through `onChangeTextCb` and of validity through `formIsValidCB`, and supplies the
 * loading state and the refusal itself.
 */
import { useEffect, useRef, useState } from "react";
import type { TextInput } from "react-native";
import { useAccount } from "@/providers/AccountProvider";
import { useRegion } from "@/providers/RegionProvider";
import { useBusy } from "@/services/useBusy";
import { useFollow } from "@/services/useFollow";
import { TermsAgreementBlock } from "@/ui/components/terms/TermsAgreementBlock";
import { Button } from "@/ui/elements/form/Button";
import { DynamicInput } from "@/ui/elements/form/DynamicInput";
import { validationRegExp } from "@/ui/elements/form/validationRegExp";
import { ErrorBoundary } from "@/ui/elements/shared/ErrorBoundary";
import { PageSection } from "@/ui/elements/shared/PageSection";
import type { EntryFormProps } from "./entryForm";

type EmailAddressFormProps = EntryFormProps & {
  /** Start from the member's own address, and save the new one on the account. */
  useAccount?: boolean;
  altEmailAddress?: string;
  altClearTrigger?: boolean;
  /**
   * Takes the place of saving on the account. `successCB` isn't called on this way, so the parent
   * has to act on success itself.
   */
  overrideAction?: (email: string) => void;
  /** For a password reset: a refusal means that no account has this address. */
  forMemberPassword?: boolean;
  successCB?: () => void;
  onChangeTextCb?: (email: string, isValid: boolean) => void;
  showTerms?: boolean;
  inputToButtonPadding?: number;
  left?: number;
  right?: number;
};

const isEmail = (text: string) => validationRegExp.email.test(text);

export const EmailAddressForm = ({
  useAccount: isForAccount = true,
  altEmailAddress,
  buttonText = "Submit",
  noActions = false,
  altSubmitTrigger,
  altClearTrigger,
  overrideAction,
  overrideIsSubmitting = false,
  overrideSubmitError,
  forMemberPassword = false,
  successCB,
  failCB,
  onChangeTextCb,
  formIsValidCB,
  showTerms = false,
  inputToButtonPadding = 24,
  top = 32,
  bottom = 20,
  left = 20,
  right = 20,
}: EmailAddressFormProps) => {
  const { account, updateAccount } = useAccount();
  const { countryHeader } = useRegion();
  const input = useRef<TextInput>(null);
  const { run } = useBusy();
  // The first address that isn't empty wins: the account's if the form is for it, then
  // `altEmailAddress`. Both are read at the first render, so a later `altEmailAddress` doesn't
  // reach the field.
  const [email, setEmail] = useState((isForAccount && account?.email) || altEmailAddress || "");
  // An address filled in from outside counts as valid untested, which enables the button at once.
  // `submit` still checks it.
  const [isValid, setIsValid] = useState(email !== "");
  // Set while the member types, but shown only after the field has lost focus. Typing "ja"
  // therefore brings no message until the member leaves the field.
  const [showsError, setShowsError] = useState(false);
  const [isFocused, setIsFocused] = useState(false);

  // Clears the field when its member signs out. Otherwise the next person would see the address.
  const ownEmail = isForAccount ? account?.email : undefined;
  const [lastOwnEmail, setLastOwnEmail] = useState(ownEmail);
  if (ownEmail !== lastOwnEmail) {
    // Setting state during a render makes React render again at once. This line makes the
    // condition false the second time; without it the renders would never end.
    setLastOwnEmail(ownEmail);
    // A different address that somebody typed stays, and so does the field when the account merely
    // changes its address.
    if (!account && email === lastOwnEmail) {
      setEmail("");
      setIsValid(false);
      setShowsError(false);
    }
  }

  const changeEmail = (text: string) => {
    const passes = isEmail(text);
    setEmail(text);
    setIsValid(passes);
    setShowsError(!passes);
    onChangeTextCb?.(text, passes);
  };

  // Checks the text afresh instead of relying on `isValid`, because the keyboard and the trigger
  // get here without the button, and a filled-in address hasn't been tested.
  const submit = async () => {
    input.current?.blur();
    if (!isEmail(email)) {
      setShowsError(true);
      // The message is hidden while the field has focus, so the state is cleared here without
      // waiting for the blur event.
      setIsFocused(false);
      failCB?.();
      return;
    }
    if (overrideAction) return overrideAction(email);
    // Somebody else's address must never become the member's own.
    if (!isForAccount) return;
    // The club charges by the account's country, so a new e-mail address must not replace it by the device's.
    const countryCode = account?.countryCode || countryHeader;
    // The account is spread first so that the new address and the country code win over its old
    // values.
    await run(() => updateAccount({ ...account, email, countryCode }, successCB, failCB));
  };

  // Runs when a trigger changes, not at every edit while one is true.
  useFollow([altSubmitTrigger, altClearTrigger], () => {
    // With its own button on the page, the form ignores this trigger.
    if (noActions && altSubmitTrigger) submit();
    if (altClearTrigger) {
      setEmail("");
      setShowsError(false);
    }
  });
  // Without a dependency list this runs after every render, so a parent that stores the value
  // should store the plain boolean: an unchanged one ends the cycle. React takes what the callback
  // returns as a cleanup, so it must return nothing or a function.
  useEffect(() => formIsValidCB?.(isValid));

  // `overrideSubmitError` switches the message on and helps choose it, but its own text isn't
  // shown.
  const message =
    forMemberPassword && overrideSubmitError
      ? "This email address is not associated with an account. Please try again."
      : "Please enter a valid email.";
  return (
    <ErrorBoundary>
      <PageSection top={top} bottom={bottom} left={left} right={right}>
        <DynamicInput
          textInputRef={input}
          label="Email"
          placeholder={isFocused ? "jane@example.com" : "Email"}
          accessibilityLabel="Enter Email"
          keyboardType="email-address"
          contentType="username"
          noSpaces
          value={email}
          onChangeText={changeEmail}
          isInFocus={isFocused}
          onFocus={() => setIsFocused(true)}
          onBlur={() => setIsFocused(false)}
          onSubmitEditing={submit}
          error={(overrideSubmitError || (showsError && !isFocused)) && message}
          custom={{ paddingBottom: inputToButtonPadding }}
          textAreaCustom={{ marginBottom: 0 }}
          customErrorTextStyles={{ marginTop: 4, marginBottom: 0 }}
        />
        {showTerms && (
          <TermsAgreementBlock cta={buttonText} mustShowTerms top={0} bottom={12} paddingHorizontal={0} />
        )}
        {!noActions && (
          <Button
            isFullWidth
            accessibilityLabel={`${buttonText} CTA`}
            isDisabled={!isValid}
            isLoading={overrideIsSubmitting}
            onPress={submit}
            disabledButtonCB={submit}
          >
            {buttonText}
          </Button>
        )}
      </PageSection>
    </ErrorBoundary>
  );
};
