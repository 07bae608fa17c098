/*
 * Draws a text field whose text belongs to its owner: `value` comes in, typed text goes out
 * through `onChangeText`, and the owner is expected to pass the result back. Focus decides much of
 * what is drawn, as the clear button needs it, while the error look and the fade at the end of a
 * line wait until it is gone. A password field has a show/hide toggle in place of the clear
 * button. Clearing empties the native input first and tells the owner from a timer, whose handle
 * also keeps one tap from counting twice.
 */
import { type ReactNode, type RefObject, useEffect, useId, useRef, useState } from "react";
import {
  Keyboard,
  type StyleProp,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import { LiveRegion } from "@/ui/elements/shared/LiveRegion";
import { P3 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { styles as textStyles } from "@/ui/theme/textStyles";
import { type DynamicInputType, styles, typeStyles } from "./dynamicInputStyles";
import { FieldClearButton } from "./FieldClearButton";
import { FloatingLabel } from "./FloatingLabel";
import { focusRing, keepFocus, noInnerRing } from "./fieldFocus";
import { type FieldSize, fieldSizeStyles } from "./fieldSize";
import { SecureToggle } from "./SecureToggle";
import { useHeldToggle } from "./useHeldToggle";

/**
 * The native props a caller may set. Those that the component doesn't take out by name reach the
 * `TextInput` through `passedOn`, which is spread first, so that the field's own handlers and
 * settings win over it.
 */
type PassedOn =
  | "onChange"
  | "onEndEditing"
  | "onSubmitEditing"
  | "placeholder"
  | "keyboardType"
  | "returnKeyType"
  | "autoFocus"
  | "onFocus"
  | "onBlur"
  | "multiline"
  | "numberOfLines"
  | "autoCorrect"
  | "spellCheck"
  | "accessibilityLabel"
  | "maxLength";

export type DynamicInputProps = Pick<TextInputProps, PassedOn> & {
  label?: string;
  /**
   * Null and undefined both show as an empty field.
   */
  value?: string | null;
  onChangeText: (text: string) => void;
  secureTextEntry?: boolean;
  /**
   * Drawn inside the floating label, so it is visible only while the label is.
   */
  helper?: ReactNode;
  size?: FieldSize;
  /**
   * Styles the outer block, which holds the error message as well as the bordered box.
   */
  custom?: StyleProp<ViewStyle>;
  /**
   * Styles the bordered box, not the text. It is applied last, so a border colour given here also
   * replaces the one for errors.
   */
  textAreaCustom?: StyleProp<ViewStyle>;
  textCustom?: StyleProp<TextStyle>;
  labelCustom?: StyleProp<ViewStyle>;
  customErrorTextStyles?: StyleProp<TextStyle>;
  /** Set by the form for its current field: shows the label before any text is typed. */
  isInFocus?: boolean;
  /**
   * Picks a text style only. A field for several lines needs `multiline` as well.
   */
  inputType?: DynamicInputType;
  /** True marks the field without a message. */
  error?: ReactNode;
  /**
   * Also looked up in `fillKinds` for `autoComplete`. A kind that isn't listed there leaves
   * `autoComplete` unset.
   */
  contentType?: TextInputProps["textContentType"];
  /**
   * Goes to the show/hide toggle only. The clear button gets no event name.
   */
  logClickData?: string;
  /**
   * Removes whitespace from the text before the owner gets it, line breaks and tabs included.
   */
  noSpaces?: boolean;
  showRemainingCharacters?: boolean;
  textInputRef?: RefObject<TextInput | null>;
};

/** Tells password managers and browsers what to fill into a field. */
const fillKinds: Partial<Record<string, TextInputProps["autoComplete"]>> = {
  username: "username",
  password: "current-password",
  newPassword: "new-password",
  givenName: "given-name",
  "name-given": "given-name",
  familyName: "family-name",
  "name-family": "family-name",
  streetAddressLine1: "address-line1",
  streetAddressLine2: "address-line2",
  "street-address": "street-address",
  // A value for browsers, which phones ignore.
  addressCity: "address-level2" as "postal-address-locality",
  "postal-address-locality": "postal-address-locality",
  postalCode: "postal-code",
  "postal-code": "postal-code",
  creditCardNumber: "cc-number",
  creditCardExpiration: "cc-exp",
  creditCardSecurityCode: "cc-csc",
};

export const DynamicInput = ({
  label,
  value,
  onChangeText,
  secureTextEntry = false,
  helper,
  size = "full",
  custom,
  textAreaCustom,
  textCustom,
  labelCustom,
  customErrorTextStyles,
  returnKeyType = "default",
  onFocus,
  onBlur,
  isInFocus = false,
  multiline = false,
  numberOfLines = 1,
  inputType = "singleLine",
  autoCorrect = false,
  spellCheck = false,
  error,
  accessibilityLabel,
  contentType,
  logClickData,
  noSpaces = false,
  maxLength = 1000,
  showRemainingCharacters = false,
  textInputRef,
  ...passedOn
}: DynamicInputProps) => {
  const ownRef = useRef<TextInput>(null);
  // Clearing needs a ref even when the caller gives none.
  const inputRef = textInputRef ?? ownRef;
  const errorId = useId();
  // Set from the tap on the clear button until its timer has run, which makes it the sign that a
  // clear is under way.
  const clearing = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [isFocused, setIsFocused] = useState(false);
  // Kept here and not in the toggle, which is unmounted at times. A revealed password therefore
  // stays revealed when the toggle goes and comes back.
  const [isRevealed, setIsRevealed] = useState(false);
  // Whether there was an error when the field last got the focus. It decides if a hidden message
  // keeps its room.
  const [hadError, setHadError] = useState(false);
  // The toggle disappears from an empty field that is no longer the form's current one. `isHeld`
  // is the extra condition that keeps it mounted, fed by the blur of the field and by the toggle's
  // own focus and blur.
  const toggle = useHeldToggle();
  // A clear that is still waiting must not call `onChangeText` after the field is gone.
  useEffect(() => () => clearTimeout(clearing.current), []);

  // An empty string instead of undefined keeps the `TextInput` controlled.
  const text = value ?? "";
  const hasText = text !== "";
  // An error steps back while the user is typing and returns on blur, if the owner still passes
  // it.
  const showsError = Boolean(error) && !isFocused;
  // With a `maxLength` of 20 and 11 characters typed, 9 remain and the counter turns red; at 10 it
  // is still gray. `maxLength` limits typing, so a longer `value` from the owner makes this
  // negative.
  const remaining = maxLength - text.length;

  // With `noSpaces`, "ab 12 " reaches the owner as "ab12". Typed and cleared text both pass
  // through here.
  const changeText = (typed: string) => onChangeText(noSpaces ? typed.replace(/\s+/g, "") : typed);

  const clear = () => {
    // One tap calls this twice, as `onTouchEnd` and as a press.
    if (clearing.current) return;
    // Set by hand so that the clear button stays mounted through the tap, without waiting for the
    // focus event.
    setIsFocused(true);
    inputRef.current?.focus();
    inputRef.current?.clear();
    // The native text is already empty here; the owner hears of it only after the current events
    // are done. Until then the handle is set and a second call returns at once. Releasing it
    // inside the timer makes the button work again for the next tap.
    clearing.current = setTimeout(() => {
      clearing.current = undefined;
      changeText("");
    }, 0);
  };

  return (
    <View style={[fieldSizeStyles[size], custom]}>
      <View style={[styles.box, isFocused && focusRing, showsError && styles.boxWithError, textAreaCustom]}>
        <View style={styles.row}>
          {!isFocused && hasText && !multiline && (
            <View pointerEvents="none" style={[styles.endFade, size === "half" && styles.narrowEndFade]} />
          )}
          <TextInput
            {...passedOn}
            {...(error ? { "aria-invalid": true, "aria-describedby": errorId } : undefined)}
            ref={inputRef}
            value={text}
            onChangeText={changeText}
            secureTextEntry={secureTextEntry && !isRevealed}
            placeholderTextColor={ColorPalette.gray4}
            returnKeyType={returnKeyType}
            enablesReturnKeyAutomatically={multiline}
            submitBehavior="blurAndSubmit"
            blurOnSubmit
            clearTextOnFocus={false}
            multiline={multiline}
            numberOfLines={numberOfLines}
            autoCorrect={autoCorrect}
            spellCheck={spellCheck}
            autoCapitalize={secureTextEntry || passedOn.keyboardType === "email-address" ? "none" : undefined}
            accessibilityLabel={accessibilityLabel ?? label ?? passedOn.placeholder}
            textContentType={contentType}
            autoComplete={contentType && fillKinds[contentType]}
            maxLength={maxLength}
            onFocus={(event) => {
              setIsFocused(true);
              // Taken at the moment of focus, because the owner may drop or replace the error
              // while the user types.
              setHadError(Boolean(error));
              onFocus?.(event);
            }}
            onBlur={(event) => {
              setIsFocused(false);
              // Moving on from the form's current field may end `isInFocus`, and an empty password
              // field would then lose its toggle at once, even if the focus was on its way there.
              if (isInFocus) toggle.hold();
              onBlur?.(event);
            }}
            onKeyPress={({ nativeEvent }) => {
              // Holds for multiline fields too, where Enter ends the input as it does in a single
              // line.
              if (nativeEvent.key === "Enter") Keyboard.dismiss();
            }}
            style={[
              styles.text,
              multiline ? styles.fromTop : styles.centred,
              typeStyles[inputType],
              textStyles.inputs,
              textCustom,
              styles.fill,
              noInnerRing,
            ]}
          />
          {!secureTextEntry && hasText && isFocused && (
            <View {...keepFocus} onTouchEnd={clear} style={styles.clearHolder}>
              <FieldClearButton action={clear} tabIndex={-1} isNarrow={size === "half"} />
            </View>
          )}
        </View>
        {secureTextEntry && (hasText || isInFocus || toggle.isHeld) && (
          <SecureToggle
            isRevealed={isRevealed}
            onToggle={() => setIsRevealed(!isRevealed)}
            onFocus={toggle.keep}
            onBlur={toggle.release}
            logClickData={logClickData}
            style={styles.toggle}
            textStyle={styles.toggleText}
          />
        )}
        {showRemainingCharacters && (
          <View pointerEvents="none" style={styles.counter}>
            <P3 custom={{ color: remaining < 10 ? ColorPalette.error6 : ColorPalette.gray5 }}>{remaining}</P3>
          </View>
        )}
        {label !== undefined && label !== "" && (hasText || isInFocus || showsError) && (
          <FloatingLabel hasError={showsError} helper={helper} custom={labelCustom}>
            {label}
          </FloatingLabel>
        )}
      </View>
      {Boolean(error) && error !== true && (
        <LiveRegion
          nativeID={errorId}
          says={showsError && error}
          aria-hidden={!showsError}
          // While the field has the focus, an error that was shown before keeps its room. Otherwise it would come back
          // on blur, and move the button whose press took the focus.
          style={!showsError && (hadError ? styles.seeThrough : styles.unseen)}
        >
          <P3 custom={[styles.errorText, customErrorTextStyles]}>{error}</P3>
        </LiveRegion>
      )}
    </View>
  );
};
