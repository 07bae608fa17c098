/*
 * Shows the native picker for a list prepared by `pickerItems`, and reports the value of the entry
 * chosen. The picker itself works with the items' keys, so a change is traced back to its entry by
 * position.
 */
import { Picker } from "@react-native-picker/picker";
import { View } from "react-native";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { isChoice, pickerItems, type ValuePickerProps } from "./pickerItems";

// iOS styles the wheel, Android each item.
const itemStyle = { fontFamily: "FoldGrotesquePro-Regular", fontSize: 18 };

/** The platform's own list of choices. */
export const ValuePicker = ({
  data,
  choice,
  placeholder,
  accessibilityLabel,
  isDisabled,
  onChoose,
}: ValuePickerProps) => {
  const { items, selected } = pickerItems(data, choice, placeholder);
  return (
    <View accessibilityLabel="Picker">
      <Picker
        accessibilityLabel={accessibilityLabel}
        selectedValue={selected}
        itemStyle={itemStyle}
        onValueChange={(_value, index) => {
          // The index leads to the entry's value in its own type; the picker's value is just the
          // key.
          const item = items[index];
          // Checked here as well as on the items, so that a change event from a disabled picker
          // has no effect.
          if (!isDisabled && isChoice(item)) onChoose(item.value);
        }}
      >
        {items.map((item) => (
          <Picker.Item
            key={item.key}
            label={item.label}
            value={item.key}
            enabled={!isDisabled && isChoice(item)}
            color={item.placeHolder ? ColorPalette.gray4 : ColorPalette.black}
            fontFamily={itemStyle.fontFamily}
            style={itemStyle}
          />
        ))}
      </Picker>
    </View>
  );
};
