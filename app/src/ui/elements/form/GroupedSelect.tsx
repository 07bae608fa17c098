import { useState } from "react";
import type { SelectEntry, SelectValue } from "./pickerItems";
import { ValuePicker } from "./ValuePicker";

type GroupedSelectProps = {
  data: SelectEntry[];
  selectedValue?: SelectValue;
  handleChangeSelection?: (value: SelectValue) => void;
};

/**
 * The platform's picker without a label or a field around it. Later changes of `data` and `selectedValue` are ignored.
 */
export const GroupedSelect = ({ data, selectedValue, handleChangeSelection }: GroupedSelectProps) => {
  const [entries] = useState(data);
  const [selection, setSelection] = useState(selectedValue);
  return (
    <ValuePicker
      data={entries}
      choice={entries.find(({ value }) => value === selection)}
      placeholder="Select"
      isDisabled={false}
      onChoose={(value) => {
        setSelection(value);
        handleChangeSelection?.(value);
      }}
    />
  );
};
