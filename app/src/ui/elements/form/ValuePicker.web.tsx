/*
 * Shows the browser's select with the border and arrow of its own removed, so that it fits into
 * the box drawn around it. The items and the selected key come from `pickerItems`, and a change is
 * traced back by its index to the entry whose value the owner gets.
 */
import { Picker } from "@react-native-picker/picker";
import { StyleSheet, type TextStyle, View } from "react-native";
import { ArrowDropdown } from "@/ui/elements/icons/ArrowDropdown";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { styles as textStyles } from "@/ui/theme/textStyles";
import { isChoice, pickerItems, type ValuePickerProps } from "./pickerItems";

/** The browser's list of choices, in the look of the other fields. */
export const ValuePicker = ({
  data,
  choice,
  placeholder,
  accessibilityLabel = placeholder,
  isDisabled,
  onChoose,
}: ValuePickerProps) => {
  const { items, selected } = pickerItems(data, choice, placeholder);
  return (
    <View accessibilityLabel="Picker">
      <Picker
        aria-label={accessibilityLabel}
        selectedValue={selected}
        onValueChange={(_value, index) => {
          // The picker's value is an item's key. Entries that aren't choices, such as headings or
          // a placeholder, must not reach the owner.
          const item = items[index];
          if (isChoice(item)) onChoose(item.value);
        }}
        style={[textStyles.inputs, styles.select, !choice && styles.placeholder]}
      >
        {items.map((item) => (
          <Picker.Item
            key={item.key}
            label={item.label}
            value={item.key}
            enabled={!isDisabled && isChoice(item)}
            color={item.placeHolder ? ColorPalette.gray4 : ColorPalette.black}
          />
        ))}
      </Picker>
      <View pointerEvents="none" style={styles.arrow}>
        <ArrowDropdown size={16} />
      </View>
    </View>
  );
};

/**
 * `appearance` takes away the browser's arrow, and the one drawn here lets clicks through to the
 * select. It takes up 16 + 16 = 32 on the right, so the padding of 40 keeps long text 8 away from
 * it.
 */
const styles = StyleSheet.create({
  select: {
    appearance: "none",
    // As high as a text field, however large the text is.
    minHeight: 54,
    paddingVertical: 16,
    paddingLeft: 16,
    paddingRight: 40,
    borderWidth: 0,
    borderRadius: 3,
    color: ColorPalette.black,
    backgroundColor: "transparent",
    textOverflow: "ellipsis",
  } as TextStyle,
  placeholder: { color: ColorPalette.gray4 },
  arrow: { position: "absolute", top: 0, bottom: 0, right: 16, justifyContent: "center" },
});
