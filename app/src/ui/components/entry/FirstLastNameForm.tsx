/*
 * Takes a first and a last name, checks each while it is typed and both again in `submit`, then
 * hands them trimmed to `overrideAction` or saves them on the account. Texts, focus and failures
 * are all kept by field name, so one loop draws both inputs from `fields`. The form's own
 * `isSubmitting` and `submitError` serve the account way; a parent that overrides the action
 * reports progress through `overrideIsSubmitting`.
 */
import { useEffect, useRef, useState } from "react";
import type { TextInput } from "react-native";
import { device } from "@/platform/device";
import { useAccount } from "@/providers/AccountProvider";
import { useFollow } from "@/services/useFollow";
import { Button } from "@/ui/elements/form/Button";
import { DynamicInput } from "@/ui/elements/form/DynamicInput";
import { Error as ErrorMessage } from "@/ui/elements/form/Error";
import { validationRegExp } from "@/ui/elements/form/validationRegExp";
import { PageSection } from "@/ui/elements/shared/PageSection";
import type { EntryFormProps } from "./entryForm";

type Names = { firstName: string; lastName: string };
type Field = keyof Names;

type FirstLastNameFormProps = Omit<EntryFormProps, "overrideSubmitError"> & {
  overrideAction?: (names: Names) => void;
  successCB?: () => void;
};

/**
 * The content types differ because iOS and Android know the same autofill fields by different
 * names.
 */
const fields = {
  firstName: {
    label: "First name",
    sample: "Jane",
    accessibilityLabel: "Enter First Name",
    contentType: device.platform === "ios" ? "givenName" : "name-given",
    error: "Enter your first name.",
  },
  lastName: {
    label: "Last name",
    sample: "Doe",
    accessibilityLabel: "Enter Last Name",
    contentType: device.platform === "ios" ? "familyName" : "name-family",
    error: "Enter your last name.",
  },
} as const;
/**
 * The order sets both the place of the inputs and the order of the checks: if both names are
 * wrong, the first name is marked and gets the focus.
 */
const fieldNames: Field[] = ["firstName", "lastName"];

/** Phone keyboards leave a blank behind the word that they suggest. */
const passes = (field: Field, text: string) => validationRegExp[field].test(text.trim());

export const FirstLastNameForm = ({
  top = 30,
  bottom = 20,
  noActions = false,
  buttonText = "Submit",
  altSubmitTrigger,
  overrideAction,
  overrideIsSubmitting = false,
  formIsValidCB,
  successCB,
  failCB,
}: FirstLastNameFormProps) => {
  const { account, updateAccount } = useAccount();
  const firstName = useRef<TextInput>(null);
  const lastName = useRef<TextInput>(null);
  const inputs = { firstName, lastName };
  // Read from the account at the first render. An account that arrives later doesn't overwrite
  // what is in the fields.
  const [names, setNames] = useState<Names>({
    firstName: account?.firstName ?? "",
    lastName: account?.lastName ?? "",
  });
  // When the member moves on, the new field's focus event can come before the old field's blur
  // event. The blur handler therefore clears this only if it still names its own field.
  const [focus, setFocus] = useState<Field>();
  const [failed, setFailed] = useState<Field[]>([]);
  const [isSubmitting, setIsSubmitting] = useState(false);
  const [submitError, setSubmitError] = useState<string>();
  // A field that nobody has touched isn't in `failed`, even when it is empty. The comparisons with
  // an empty string keep the button disabled on a fresh form.
  const isValid = names.firstName !== "" && names.lastName !== "" && failed.length === 0;

  // The field is taken out before it is put in front, so it stands in the list once however often
  // it fails.
  const markFailed = (field: Field) => setFailed((list) => [field, ...list.filter((name) => name !== field)]);

  const changeName = (field: Field, text: string) => {
    setSubmitError(undefined);
    // Autofill changes both names before the next render. Spreading `names` would undo the first change.
    setNames((now) => ({ ...now, [field]: text }));
    if (passes(field, text)) {
      setFailed((list) => list.filter((name) => name !== field));
      return;
    }
    markFailed(field);
    setIsSubmitting(false);
    failCB?.();
  };

  const submit = async () => {
    // The keyboard can submit even while the button is loading, so a second save is stopped here.
    if (isSubmitting || overrideIsSubmitting) return;
    // Names from the account haven't been tested yet, hence the new check. It stops at the first
    // failure; a second wrong name turns up at the next attempt.
    const wrong = fieldNames.find((field) => !passes(field, names[field]));
    if (wrong) {
      markFailed(wrong);
      failCB?.();
      inputs[wrong].current?.focus();
      return;
    }
    // `passes` ignores blanks at the ends, so "Jane " gets this far. Without the trim the blank
    // would be saved.
    const given = { firstName: names.firstName.trim(), lastName: names.lastName.trim() };
    // Leaves before `isSubmitting` is set, since nothing on this way would reset it.
    if (overrideAction) return overrideAction(given);
    setIsSubmitting(true);
    // The rest of the account is sent along, with the two names placed last so that they win. A
    // refusal is shown above the fields and also passed to the parent.
    await updateAccount({ ...account, ...given }, successCB, (message) => {
      setSubmitError(message);
      failCB?.(message);
    });
    setIsSubmitting(false);
  };

  // Submits when the trigger changes, not at every edit while it is true.
  useFollow([altSubmitTrigger], () => {
    if (noActions && altSubmitTrigger) submit();
  });
  // Runs after every render, so the parent also learns of validity at the start, before any edit.
  useEffect(() => formIsValidCB?.(isValid));

  return (
    <PageSection top={top} bottom={bottom}>
      {submitError && <ErrorMessage>{submitError}</ErrorMessage>}
      {fieldNames.map((field) => {
        const { label, sample, accessibilityLabel, contentType, error } = fields[field];
        return (
          <DynamicInput
            key={field}
            textInputRef={inputs[field]}
            label={label}
            placeholder={focus === field ? sample : label}
            accessibilityLabel={accessibilityLabel}
            contentType={contentType as "givenName"}
            autoFocus={field === "firstName"}
            value={names[field]}
            onChangeText={(text) => changeName(field, text)}
            isInFocus={focus === field}
            onFocus={() => setFocus(field)}
            onBlur={() => setFocus((current) => (current === field ? undefined : current))}
            onSubmitEditing={field === "firstName" ? () => lastName.current?.focus() : submit}
            error={failed.includes(field) && error}
          />
        );
      })}
      {!noActions && (
        <Button
          isFullWidth
          accessibilityLabel={buttonText}
          isDisabled={!isValid}
          isLoading={isSubmitting || overrideIsSubmitting}
          onPress={submit}
        >
          {buttonText}
        </Button>
      )}
    </PageSection>
  );
};
