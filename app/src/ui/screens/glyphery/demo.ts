import type { ComponentType } from "react";
import type { TextInputProps } from "react-native";

type Values = Record<string, unknown>;

interface ControlBase<Value> {
  label: string;
  first: Value;
  /** Shows the control only while this returns true. */
  if?: (values: Values) => boolean;
}
interface TextControl extends ControlBase<string> {
  kind: "text";
  /** Puts the label into the field's border, and adds a button that clears the text. */
  floats?: boolean;
  /** Shows the floating label also while the field is empty. */
  keepsLabel?: boolean;
  placeholder?: string;
  /** Takes several lines. */
  lines?: boolean;
  keys?: TextInputProps["keyboardType"];
  /** Changes the typed text before the field and the component get it. */
  change?: (text: string) => string;
}
interface ChoiceControl<Value> extends ControlBase<Value> {
  kind: "choice";
  options: { label: string; value: Value }[];
}
interface FlagControl extends ControlBase<boolean> {
  kind: "flag";
}
/** The value is the number of presses. */
interface ButtonControl extends ControlBase<number> {
  kind: "button";
}
/** A text between the controls. */
interface CaptionControl extends ControlBase<undefined> {
  kind: "caption";
}

export type Control = TextControl | ChoiceControl<unknown> | FlagControl | ButtonControl | CaptionControl;
type Row = Record<string, ControlBase<unknown>>;

type Merged<Union> = (Union extends unknown ? (part: Union) => void : never) extends (all: infer All) => void
  ? All
  : never;
type ValuesOf<Rows extends readonly Row[]> = Merged<
  { [Place in keyof Rows]: { [Name in keyof Rows[Place]]: Rows[Place][Name]["first"] } }[number]
>;
type Told<RowValues, Value> = Value | ((values: RowValues) => Value);

type Extras<Type> = Partial<Omit<Type, "kind" | "label" | "first" | "options">>;

/** A field whose text the component gets unchanged. */
export const text = (label: string, first = "", extras: Extras<TextControl> = {}): TextControl => ({
  kind: "text",
  label,
  first,
  ...extras,
});

/** The id of a record, for `WithRecord`. */
export const recordId = (first: number, extras: Extras<TextControl> = {}) =>
  text("Pdp ID", String(first), {
    floats: true,
    keepsLabel: true,
    placeholder: "Enter PDP ID to see different preview",
    ...extras,
  });

/** A box to tick. */
export const flag = (label: string, first = false, extras: Extras<FlagControl> = {}): FlagControl => ({
  kind: "flag",
  label,
  first,
  ...extras,
});

export const button = (label: string): ButtonControl => ({ kind: "button", label, first: 0 });
export const caption = (label: string): CaptionControl => ({ kind: "caption", label, first: undefined });

type Options<Value> =
  Readonly<Record<string, Value>> | readonly Value[] | readonly (readonly [string, Value])[];

const isPair = (option: unknown): option is readonly [string, unknown] => Array.isArray(option);

/** A select over an enumeration, a list of values, or pairs of label and value. */
export const choice = <const Value extends string | number | boolean | undefined>(
  label: string,
  options: Options<Value>,
  first: NoInfer<Value>,
  extras: Extras<ChoiceControl<Value>> = {},
): ChoiceControl<Value> => {
  const list = Array.isArray(options) ? options : Object.entries(options);
  return {
    kind: "choice",
    label,
    first,
    options: list.map((option) =>
      isPair(option)
        ? { label: option[0], value: option[1] as Value }
        : { label: String(option), value: option as Value },
    ),
    ...extras,
  };
};

interface Look {
  /** The space between the live component and both side edges. */
  inset?: number;
  /** The space between the live component and the controls. */
  below?: number;
  controlsFirst?: boolean;
  /** Leaves out the heading that names the file. */
  bare?: boolean;
  /** The heading above the controls. */
  controlsTitle?: string;
  /** Rules above and below the controls. */
  hasBoxedControls?: boolean;
}

interface DemoOf<Rows extends readonly Row[], Fixed> extends Look {
  /** Tells the demos of a section apart. */
  value: string;
  /** The demo's text in the section's select. */
  label: string;
  /** The file that holds the component, and its folder. */
  name?: Told<ValuesOf<Rows>, string>;
  path?: Told<ValuesOf<Rows>, string>;
  about?: Told<ValuesOf<Rows>, string>;
  /** A small line under the component. */
  note?: string;
  rows?: Rows;
  /** Properties of the component that no control changes. */
  fixed?: Fixed;
  Live: ComponentType<ValuesOf<Rows> & Fixed>;
}

export interface Demo extends Look {
  value: string;
  label: string;
  name?: Told<Values, string>;
  path?: Told<Values, string>;
  about?: Told<Values, string>;
  note?: string;
  rows: readonly Record<string, Control>[];
  fixed?: object;
  Live: ComponentType<Values>;
}

/** One component of the catalogue, drawn live with the values of its controls as properties. */
export const demo = <const Rows extends readonly Row[] = readonly [], Fixed extends object = object>(
  entry: DemoOf<Rows, Fixed>,
) => ({ rows: [], ...entry }) as unknown as Demo;

export interface Section {
  title: string;
  /** What the header says in place of "Glyphery - " and the title. */
  headerTitle?: string;
  demos: readonly Demo[];
  /** The value of the demo that it opens with; the first one's when absent. */
  first?: string;
  /** The select begins with an empty line, which shows no demo. */
  hasBlank?: boolean;
}
