/*
 * Draws a controlled search field: the text lives with the caller, and only the focus is kept
 * here, for the border's colour. Typing and the clear button report through the same handler, so
 * the caller sees clearing as a change to an empty text.
 */
import { useState } from "react";
import { Platform, StyleSheet, TextInput, type TextStyle, View } from "react-native";
import { FieldClearButton } from "@/ui/elements/form/FieldClearButton";
import { MagnifyingGlass } from "@/ui/elements/icons/MagnifyingGlass";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { styles as textStyles } from "@/ui/theme/textStyles";

type SearchInputProps = { value: string; handleChangeValue: (text: string) => void };

/**
 * Serves as placeholder and as accessible name, so the field is still named once typed text hides
 * the placeholder.
 */
const HINT = "Search episodes by author or book";

export const SearchInput = ({ value, handleChangeValue }: SearchInputProps) => {
  const [hasFocus, setHasFocus] = useState(false);
  return (
    <View style={[styles.field, hasFocus && styles.focused]}>
      <MagnifyingGlass color="gray3" />
      <TextInput
        value={value}
        onChangeText={handleChangeValue}
        placeholder={HINT}
        placeholderTextColor={ColorPalette.gray5}
        accessibilityLabel={HINT}
        role="searchbox"
        returnKeyType="search"
        clearTextOnFocus={false}
        onFocus={() => setHasFocus(true)}
        onBlur={() => setHasFocus(false)}
        style={[styles.input, noInnerRing]}
      />
      {value ? (
        <View>
          <FieldClearButton action={() => handleChangeValue("")} />
        </View>
      ) : null}
    </View>
  );
};

/** The field's border shows the focus, so the browser's outline around the text input is off. */
const noInnerRing = Platform.select({ web: { outlineStyle: "none" } }) as TextStyle | undefined;

/**
 * `minWidth: 0` lets the input shrink on the web, where a flex item otherwise keeps the minimum
 * width of its content and can push the clear button out.
 */
const styles = StyleSheet.create({
  field: {
    minHeight: 48,
    flexDirection: "row",
    alignItems: "center",
    paddingLeft: 16,
    borderWidth: 1,
    borderColor: ColorPalette.gray3,
    borderRadius: 24,
  },
  focused: { borderColor: ColorPalette.primary5 },
  input: {
    flex: 1,
    minWidth: 0,
    alignSelf: "stretch",
    paddingHorizontal: 12,
    color: ColorPalette.black,
    ...textStyles.inputs,
  },
});
