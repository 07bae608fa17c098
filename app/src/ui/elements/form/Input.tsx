/*
 * Draws a plain text field with its label in a row above it and, for passwords, a show/hide toggle
 * over its right end. The text is the owner's: `value` and `onChangeText` go straight to the
 * `TextInput`, and the only state here is whether a password is revealed. Appearance comes from
 * `inputType`, behaviour from the native props, and the two are set separately.
 */
import { type ReactNode, useState } from "react";
import {
  type StyleProp,
  StyleSheet,
  Text,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { type FieldSize, fieldSizeStyles } from "./fieldSize";
import { SecureToggle } from "./SecureToggle";

/**
 * Props that get a default are taken out by name. The others travel in `passedOn`, which is spread
 * before the field's own settings and can't override them.
 */
type PassedOn =
  | "value"
  | "onChangeText"
  | "placeholder"
  | "onChange"
  | "onEndEditing"
  | "keyboardType"
  | "onBlur"
  | "onFocus"
  | "multiline"
  | "numberOfLines"
  | "returnKeyType"
  | "autoCorrect"
  | "spellCheck";

export type InputType = "singleLine" | "multiLine" | "multiLineLarge" | "promo";

export type InputProps = Pick<TextInputProps, PassedOn> & {
  /**
   * Also the name that screen readers announce; without a label they get the placeholder.
   */
  label?: string;
  secureTextEntry?: boolean;
  /**
   * Stands at the other end of the label's row, so it isn't drawn without a label.
   */
  helper?: ReactNode;
  size?: FieldSize;
  custom?: StyleProp<ViewStyle>;
  textCustom?: StyleProp<TextStyle>;
  labelCustom?: StyleProp<ViewStyle>;
  inputCustom?: StyleProp<TextStyle>;
  /**
   * Changes height, padding and corners only. A tall field accepts several lines only if
   * `multiline` is set too.
   */
  inputType?: InputType;
  placeholderColor?: string;
  /**
   * The event logged when the show/hide toggle is pressed. It has no effect on other fields.
   */
  logClickData?: string;
};

export const Input = ({
  label,
  secureTextEntry = false,
  helper,
  size = "full",
  custom,
  textCustom,
  labelCustom,
  inputCustom,
  inputType = "singleLine",
  placeholderColor = ColorPalette.gray4,
  logClickData,
  multiline = false,
  numberOfLines = 1,
  returnKeyType = "default",
  autoCorrect = false,
  spellCheck = false,
  ...passedOn
}: InputProps) => {
  // Counts only together with `secureTextEntry`. Each new mount starts hidden.
  const [isRevealed, setIsRevealed] = useState(false);
  return (
    <View style={[styles.box, fieldSizeStyles[size], custom]}>
      {label ? (
        <View style={[styles.labelRow, labelCustom]}>
          <Text style={styles.label}>{label}</Text>
          {helper}
        </View>
      ) : null}
      <TextInput
        {...passedOn}
        secureTextEntry={secureTextEntry && !isRevealed}
        clearTextOnFocus={false}
        multiline={multiline}
        numberOfLines={numberOfLines}
        returnKeyType={returnKeyType}
        autoCorrect={autoCorrect}
        spellCheck={spellCheck}
        placeholderTextColor={placeholderColor}
        accessibilityLabel={label ?? passedOn.placeholder}
        style={[styles.text, typeStyles[inputType], textCustom, inputCustom]}
      />
      {secureTextEntry && (
        <SecureToggle
          isRevealed={isRevealed}
          onToggle={() => setIsRevealed(!isRevealed)}
          logClickData={logClickData}
          style={styles.toggle}
        />
      )}
    </View>
  );
};

/**
 * Applied after the common text style, so "promo" squares the right corners while the left ones
 * keep their radius of 3. The heights are minimums, which lets large text grow the field.
 */
const typeStyles = StyleSheet.create<Record<InputType, TextStyle>>({
  singleLine: { minHeight: 48 },
  multiLine: { minHeight: 120, paddingVertical: 12, textAlignVertical: "top" },
  multiLineLarge: { minHeight: 130, paddingVertical: 12, textAlignVertical: "top" },
  promo: { minHeight: 48, borderTopRightRadius: 0, borderBottomRightRadius: 0 },
});

/**
 * The toggle is placed from the bottom of the box, because a label above may add height there. The
 * box's margin lies outside it and doesn't shift the toggle. At the normal text size the toggle is
 * 18 + 2 × 12 = 42 high, which with its offset of 4 fits into the 48 of a single line.
 */
const styles = StyleSheet.create({
  box: { flexDirection: "column", alignItems: "stretch", marginBottom: 20 },
  labelRow: { flexDirection: "row", justifyContent: "space-between" },
  label: {
    fontFamily: "FoldGrotesquePro-Regular",
    fontSize: 12,
    color: ColorPalette.black,
    textTransform: "uppercase",
    letterSpacing: 1,
    marginBottom: 6,
  },
  text: {
    paddingLeft: 12,
    paddingRight: 12,
    fontFamily: "FoldGrotesquePro-Regular",
    fontSize: 16,
    lineHeight: 21,
    color: ColorPalette.black,
    borderWidth: 1,
    borderColor: ColorPalette.gray2,
    borderRadius: 3,
  },
  toggle: { position: "absolute", bottom: 4, right: 12, padding: 12, backgroundColor: ColorPalette.white },
});
