import { StyleSheet, TextInput, View } from "react-native";
import { FieldClearButton } from "@/ui/elements/form/FieldClearButton";
import { MagnifyingGlass } from "@/ui/elements/icons/MagnifyingGlass";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { styles as textStyles } from "@/ui/theme/textStyles";

type SearchInputProps = { value: string; handleChangeValue: (text: string) => void };

const HINT = "Search episodes by author or book";

export const SearchInput = ({ value, handleChangeValue }: SearchInputProps) => (
  <View style={styles.field}>
    <MagnifyingGlass color="gray3" />
    <TextInput
      value={value}
      onChangeText={handleChangeValue}
      placeholder={HINT}
      placeholderTextColor={ColorPalette.gray5}
      accessibilityLabel={HINT}
      accessibilityRole="search"
      returnKeyType="search"
      clearTextOnFocus={false}
      style={styles.input}
    />
    {value ? (
      <View>
        <FieldClearButton action={() => handleChangeValue("")} />
      </View>
    ) : null}
  </View>
);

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
  input: {
    flex: 1,
    minWidth: 0,
    alignSelf: "stretch",
    paddingHorizontal: 12,
    color: ColorPalette.black,
    ...textStyles.inputs,
  },
});
