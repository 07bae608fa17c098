import { type ReactNode, type RefObject, useEffect, useId, useRef, useState } from "react";
import {
  Keyboard,
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import { P3 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { styles as textStyles } from "@/ui/theme/textStyles";
import { FieldClearButton } from "./FieldClearButton";
import { FloatingLabel } from "./FloatingLabel";
import { focusRing, keepFocus, noInnerRing } from "./fieldFocus";
import { type FieldSize, fieldSizeStyles } from "./fieldSize";
import { SecureToggle } from "./SecureToggle";

export type DynamicInputType =
  | "singleLine"
  | "multiLineClosed"
  | "multiLineSmall"
  | "multiLine"
  | "multiLineLarge"
  | "multiLineXLarge"
  | "promo";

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
  value?: string | null;
  onChangeText: (text: string) => void;
  secureTextEntry?: boolean;
  helper?: ReactNode;
  size?: FieldSize;
  custom?: StyleProp<ViewStyle>;
  textAreaCustom?: StyleProp<ViewStyle>;
  textCustom?: StyleProp<TextStyle>;
  labelCustom?: StyleProp<ViewStyle>;
  customErrorTextStyles?: StyleProp<TextStyle>;
  /** The form's own notion that this field is current: shows the label before any text is typed. */
  isInFocus?: boolean;
  inputType?: DynamicInputType;
  /** True marks the field without a message. */
  error?: ReactNode;
  contentType?: TextInputProps["textContentType"];
  logClickData?: string;
  noSpaces?: boolean;
  showRemainingCharacters?: boolean;
  textInputRef?: RefObject<TextInput | null>;
};

/** By which a password manager or the browser knows what belongs into a field. */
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
  // The browser's word for a town, which phones pass over.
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
  const inputRef = textInputRef ?? ownRef;
  const errorId = useId();
  const clearing = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [isFocused, setIsFocused] = useState(false);
  const [isRevealed, setIsRevealed] = useState(false);
  const [isToggleHeld, setIsToggleHeld] = useState(false);
  const leaving = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(
    () => () => {
      clearTimeout(clearing.current);
      clearTimeout(leaving.current);
    },
    [],
  );

  const text = value ?? "";
  const hasText = text !== "";
  const showsError = Boolean(error) && !isFocused;
  const remaining = maxLength - text.length;

  const changeText = (typed: string) => onChangeText(noSpaces ? typed.replace(/\s+/g, "") : typed);

  const clear = () => {
    // One tap arrives as the end of a touch and as a press.
    if (clearing.current) return;
    setIsFocused(true);
    inputRef.current?.focus();
    inputRef.current?.clear();
    clearing.current = setTimeout(() => {
      clearing.current = undefined;
      changeText("");
    }, 0);
  };

  return (
    <View style={[fieldSizeStyles[size], custom]}>
      <View style={[styles.box, isFocused && focusRing, showsError && styles.boxWithError, textAreaCustom]}>
        <View style={styles.row}>
          {!isFocused && hasText && !multiline && <View pointerEvents="none" style={styles.endFade} />}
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
              onFocus?.(event);
            }}
            onBlur={(event) => {
              setIsFocused(false);
              // The toggle of an empty field may be what takes the focus: it waits for that.
              setIsToggleHeld(isInFocus);
              leaving.current = setTimeout(() => setIsToggleHeld(false), 0);
              onBlur?.(event);
            }}
            onKeyPress={({ nativeEvent }) => {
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
              <FieldClearButton action={clear} tabIndex={-1} />
            </View>
          )}
        </View>
        {secureTextEntry && (hasText || isInFocus || isToggleHeld) && (
          <SecureToggle
            isRevealed={isRevealed}
            onToggle={() => setIsRevealed(!isRevealed)}
            onFocus={() => {
              clearTimeout(leaving.current);
              setIsToggleHeld(true);
            }}
            onBlur={() => setIsToggleHeld(false)}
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
        <View nativeID={errorId} accessibilityLiveRegion="polite" style={!showsError && styles.unseen}>
          <P3 custom={[styles.errorText, customErrorTextStyles]}>{error}</P3>
        </View>
      )}
    </View>
  );
};

const typeStyles = StyleSheet.create<Record<DynamicInputType, TextStyle>>({
  singleLine: { minHeight: 54 },
  multiLineClosed: { minHeight: 54, paddingTop: 16, paddingRight: 16, paddingLeft: 16 },
  multiLineSmall: { minHeight: 96, paddingTop: 16, paddingRight: 16, paddingLeft: 16 },
  multiLine: { minHeight: 120, paddingTop: 20, textAlignVertical: "top" },
  multiLineLarge: {
    minHeight: 144,
    paddingTop: 16,
    paddingRight: 16,
    paddingLeft: 16,
    textAlignVertical: "top",
  },
  multiLineXLarge: { minHeight: 120, paddingTop: 16, paddingRight: 16, paddingLeft: 16 },
  promo: { minHeight: 54, borderTopRightRadius: 0, borderBottomRightRadius: 0 },
});

const styles = StyleSheet.create({
  box: {
    position: "relative",
    flexDirection: "column",
    alignItems: "stretch",
    marginBottom: 24,
    borderWidth: 1,
    borderColor: ColorPalette.gray2,
    borderRadius: 4,
    backgroundColor: ColorPalette.white,
  },
  boxWithError: { borderColor: ColorPalette.error6 },
  row: { flexDirection: "row", justifyContent: "space-between", alignItems: "center" },
  text: { padding: 16, color: ColorPalette.black, textAlign: "auto" },
  centred: { textAlignVertical: "center" },
  fromTop: { textAlignVertical: "top" },
  fill: { flex: 1 },
  endFade: {
    position: "absolute",
    zIndex: 1,
    top: 14,
    right: 1,
    width: 25,
    height: 30,
    backgroundColor: "rgba(255, 255, 255, .9)",
    borderWidth: 0.5,
    borderColor: ColorPalette.white,
    boxShadow: `-12px 1px 8px 0px ${ColorPalette.white}`,
  },
  clearHolder: { zIndex: 2, alignItems: "center", justifyContent: "center" },
  toggle: {
    position: "absolute",
    zIndex: 2,
    bottom: 6,
    right: 8,
    padding: 12,
    backgroundColor: ColorPalette.white,
  },
  toggleText: { color: ColorPalette.gray5 },
  counter: { position: "absolute", zIndex: 2, bottom: 8, right: 16 },
  // Still describes the field to a screen reader.
  unseen: { display: "none" },
  errorText: { color: ColorPalette.error6, marginTop: -13, marginBottom: 20, marginLeft: 8 },
});
