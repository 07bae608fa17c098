export type SelectValue = string | number | boolean | null | undefined;

export type SelectEntry = {
  label: string;
  value: SelectValue;
  /** Drawn as a placeholder. */
  placeHolder?: boolean;
};

export type ValuePickerProps = {
  data: SelectEntry[];
  choice: SelectEntry | undefined;
  placeholder: string;
  accessibilityLabel?: string;
  isDisabled: boolean;
  onChoose: (value: string | number | boolean) => void;
};

type PickerItem = SelectEntry & { key: string };

export const isChoice = (entry: SelectEntry | undefined): entry is SelectEntry & { value: string | number } =>
  entry?.value !== undefined && entry.value !== null;

/**
 * The items of a picker. Pickers show their first item while nothing is chosen and report no choice of the
 * item they show, so without a choice a prompt goes first, unless the data starts with one.
 */
export const pickerItems = (data: SelectEntry[], choice: SelectEntry | undefined, placeholder: string) => {
  const items: PickerItem[] = data.map((entry, index) => ({ ...entry, key: String(index) }));
  if (choice) return { items, selected: String(data.indexOf(choice)) };
  const first = items[0];
  if (first && !isChoice(first)) {
    // A blank entry would leave the field without its name.
    items[0] = { ...first, label: first.label || placeholder, placeHolder: true };
    return { items, selected: first.key };
  }
  const prompt: PickerItem = { key: "prompt", label: placeholder, value: null, placeHolder: true };
  return { items: [prompt, ...items], selected: prompt.key };
};
