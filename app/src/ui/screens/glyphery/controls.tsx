/*
 * Turns the description of a control into the form element that edits it. A row filters its
 * controls by their `if`, picks a wrapper, and passes each control its value by name; the element
 * reports a new value upwards through `change`. No values are held here: the caller owns them and
 * has to pass the changed ones back in.
 */
import { StyleSheet, View } from "react-native";
import { Button } from "@/ui/elements/form/Button";
import { Checkbox } from "@/ui/elements/form/Checkbox";
import { DynamicInput } from "@/ui/elements/form/DynamicInput";
import { DynamicSelect } from "@/ui/elements/form/DynamicSelect";
import { Input } from "@/ui/elements/form/Input";
import { FormLabel } from "@/ui/elements/text";
import type { Control } from "./demo";
import { CheckboxesWrapper, SelectsWrapper } from "./frames";

/**
 * `value` is unknown because one record holds the values of all kinds; each field casts or
 * converts it for itself.
 */
type ControlProps<Kind extends Control["kind"]> = {
  control: Extract<Control, { kind: Kind }>;
  value: unknown;
  change: (value: unknown) => void;
};

const TextField = ({ control, value, change }: ControlProps<"text">) => {
  // The control's own `change` is renamed, since the `change` of the props is the one that reports
  // to the row.
  const { label, placeholder, floats, keepsLabel, lines, keys, change: rewrite } = control;
  const field = {
    label,
    value: value as string,
    placeholder,
    onChangeText: (text: string) => change(rewrite ? rewrite(text) : text),
    keyboardType: keys,
    multiline: lines,
    inputType: lines ? ("multiLine" as const) : undefined,
  };
  return floats ? (
    <DynamicInput {...field} isInFocus={keepsLabel} textAreaCustom={styles.field} />
  ) : (
    <Input {...field} custom={styles.field} />
  );
};

/** `DynamicSelect` reports only strings and numbers, and an empty string as 0. */
const isChosen = (value: unknown, reported: string | number) =>
  String(value) === String(reported) || Number(value) === reported;

/**
 * Options go to the select as strings, and the report is turned back into the option's original
 * value. An option with the value undefined is shown as "" and reported as 0; `Number("")` is 0,
 * so it is found and undefined is passed on. If two options match, the first wins.
 */
const Select = ({ control: { label, options }, value, change }: ControlProps<"choice">) => (
  <DynamicSelect
    label={label}
    data={options.map((option) => ({ label: option.label, value: String(option.value ?? "") }))}
    selectedValue={String(value ?? "")}
    handleChangeSelection={(reported) =>
      change(options.find((option) => isChosen(option.value ?? "", reported))?.value)
    }
  />
);

const Flag = ({ control, value, change }: ControlProps<"flag">) => (
  <Checkbox initialValue={Boolean(value)} action={change}>
    {control.label}
  </Checkbox>
);

/**
 * Counting makes every press a new value, so a component can react to the second press as well as
 * to the first: 0, 1, 2.
 */
const Press = ({ control, value, change }: ControlProps<"button">) => (
  <Button onPress={() => change(Number(value) + 1)}>{control.label}</Button>
);

const ControlField = ({ control, ...held }: ControlProps<Control["kind"]>) => {
  if (control.kind === "text") return <TextField control={control} {...held} />;
  if (control.kind === "choice") return <Select control={control} {...held} />;
  if (control.kind === "button") return <Press control={control} {...held} />;
  if (control.kind === "caption") return <FormLabel>{control.label}</FormLabel>;
  // Only the flag is left for the type checker here, so a new kind of control needs a branch of
  // its own above.
  return <Flag control={control} {...held} />;
};

type RowProps = {
  controls: Record<string, Control>;
  values: Record<string, unknown>;
  change: (name: string, value: unknown) => void;
};

export const ControlRow = ({ controls, values, change }: RowProps) => {
  const shown = Object.entries(controls).filter(([, control]) => !control.if || control.if(values));
  // An empty wrapper would still take up its bottom margin.
  if (shown.length === 0) return null;
  // Judged by the controls on show, so a row can change its layout when an `if` hides its last
  // select. In a mixed row the flags share the width too.
  const areFlags = shown.every(([, { kind }]) => kind === "flag");
  const Wrapper = areFlags ? CheckboxesWrapper : SelectsWrapper;
  return (
    <Wrapper>
      {shown.map(([name, control]) => (
        <View key={name} style={!areFlags && styles.share}>
          <ControlField control={control} value={values[name]} change={(value) => change(name, value)} />
        </View>
      ))}
    </Wrapper>
  );
};

const styles = StyleSheet.create({
  share: { flex: 1, minWidth: 0, justifyContent: "center" },
  // The row has a margin of its own.
  field: { marginBottom: 0 },
});
