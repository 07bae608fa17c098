/*
 * Renders the form's input, select and checkbox and drives them as a user would, finding them by
 * label, text or role. The input runs inside `Field`, which keeps the value in state and hands it
 * back, so effects that depend on the new text can be seen. The select is read through the props
 * of its native picker, and events are sent to that picker directly. The checkbox is tested by its
 * reports and its checked state.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { useState } from "react";
import { StyleSheet } from "react-native";
import type { ReactTestInstance } from "react-test-renderer";
import { Checkbox } from "./Checkbox";
import { DynamicInput, type DynamicInputProps } from "./DynamicInput";
import { DynamicSelect } from "./DynamicSelect";
import type { SelectEntry } from "./pickerItems";

const onChangeText = jest.fn();
/**
 * `start` is the first text only; later texts come from the input's own reports. The other props
 * are spread last, so a test can replace any of the defaults.
 */
const Field = ({ start = "", ...props }: Partial<DynamicInputProps> & { start?: string }) => {
  const [value, setValue] = useState(start);
  return (
    <DynamicInput
      label="Email"
      value={value}
      onChangeText={(text) => {
        // Records the text as the input reports it, after any clean-up such as `noSpaces`.
        onChangeText(text);
        setValue(text);
      }}
      {...props}
    />
  );
};

describe("DynamicInput", () => {
  // A function, so that each use finds the element as last rendered and reads its current props.
  const field = () => screen.getByLabelText("Email");
  // The spy is shared by all tests here. Calls left from an earlier one would break the exact list
  // of calls that the clear button's test expects.
  beforeEach(() => onChangeText.mockClear());

  test("shows its error only while it is not focused", () => {
    render(<Field error="Please enter a valid email." />);
    expect(screen.getByText("Please enter a valid email.")).toBeOnTheScreen();
    fireEvent(field(), "focus");
    expect(screen.queryByText("Please enter a valid email.")).toBeNull();
    fireEvent(field(), "blur");
    expect(screen.getByText("Please enter a valid email.")).toBeOnTheScreen();
  });

  test("the error describes its field to screen readers, also while it is hidden", () => {
    render(<Field error="Please enter a valid email." />);
    fireEvent(field(), "focus");
    const { "aria-invalid": isInvalid, "aria-describedby": id } = field().props;
    expect(isInvalid).toBe(true);
    // The id can match a component as well as the element it renders. The last match in tree order
    // is the innermost one.
    expect(screen.UNSAFE_getAllByProps({ nativeID: id }).at(-1)).toHaveTextContent(
      "Please enter a valid email.",
    );
  });

  test("takes out every white space when asked to", () => {
    render(<Field noSpaces />);
    // The space between the letters has to go too, so trimming the ends would not be enough.
    fireEvent.changeText(field(), " a b ");
    expect(onChangeText).toHaveBeenCalledWith("ab");
  });

  test("one tap on the clear button, a touch and a press at once, reports one empty text", () => {
    // With fake timers a delayed second report can be forced to happen before the calls are
    // counted.
    jest.useFakeTimers();
    render(<Field start="abc" />);
    expect(screen.queryByLabelText("Clear text")).toBeNull();
    fireEvent(field(), "focus");
    const button = screen.getByLabelText("Clear text");
    // A real tap sends both events, and either could clear the text by itself.
    fireEvent(button, "touchEnd");
    fireEvent.press(button);
    act(() => jest.runAllTimers());
    // One call with one argument, the empty text. A second report would add another `[""]` to the
    // list.
    expect(onChangeText.mock.calls).toEqual([[""]]);
    // The field still has the focus, so it is the empty text that removes the button.
    expect(screen.queryByLabelText("Clear text")).toBeNull();
    jest.useRealTimers();
  });

  test("a masked field has no clear button and reveals its text on request", () => {
    render(<Field start="secret" secureTextEntry />);
    fireEvent(field(), "focus");
    expect(screen.queryByLabelText("Clear text")).toBeNull();
    fireEvent.press(screen.getByText("show"));
    expect(field().props.secureTextEntry).toBe(false);
    expect(screen.getByText("hide")).toBeOnTheScreen();
  });

  test("its label's box is high enough for an iPhone's largest text", () => {
    render(<Field start="ada@example.com" />);
    const styleOf = (element: ReactTestInstance | null) => StyleSheet.flatten(element?.props.style) ?? {};
    const label = screen.getByText("Email");
    let box = label.parent;
    // Climbs from the label to its nearest absolutely positioned ancestor. If there is none, `box`
    // ends as null, the height is undefined and the expectation fails.
    while (box && styleOf(box).position !== "absolute") box = box.parent;
    // The limit grows with the label's own line height: one of 14 would need a box at least 49.994
    // high.
    expect(styleOf(box).height).toBeGreaterThanOrEqual(3.571 * styleOf(label).lineHeight);
  });
});

describe("DynamicSelect", () => {
  const numbers: SelectEntry[] = [2, 3].map((value) => ({ label: `No. ${value}`, value }));
  const texts: SelectEntry[] = ["04", "05"].map((value) => ({ label: `Code ${value}`, value }));
  const picker = () => screen.getByLabelText("Number");
  // `selected` is the position of the shown item in `items`, with any prompt counted.
  const shown = () => {
    const { items, selected } = picker().props;
    return items[selected].label;
  };

  // A numeric text finds a numeric entry, so "3" shows "No. 3", but the number 5 doesn't find
  // "05". Without a match the label of the field is shown as the prompt.
  test.each([
    [numbers, "3", "No. 3"],
    [numbers, 2, "No. 2"],
    [texts, "05", "Code 05"],
    [texts, 5, "Number"],
    [texts, undefined, "Number"],
  ])("of %j the value %p shows %s", (data, selectedValue, label) => {
    render(<DynamicSelect label="Number" data={data} selectedValue={selectedValue} />);
    expect(shown()).toBe(label);
  });

  test("reports a numeric text as a number, and follows the form's value afterwards", () => {
    const choose = jest.fn();
    const select = (selectedValue?: string) => (
      <DynamicSelect
        label="Number"
        data={texts}
        selectedValue={selectedValue}
        handleChangeSelection={choose}
      />
    );
    const { rerender } = render(select());
    // The prompt is at position 0 and "04" at 1, so position 2 is "05", which is reported as the
    // number 5.
    fireEvent(picker(), "select", { nativeEvent: { position: 2 } });
    expect(choose.mock.calls).toEqual([[5]]);
    // `selectedValue` is still undefined here, so the select shows its own record of the choice.
    expect(shown()).toBe("Code 05");
    rerender(select("04"));
    expect(shown()).toBe("Code 04");
    // Taking over the form's value must not be reported as a choice; otherwise the form would be
    // answered with its own change.
    expect(choose).toHaveBeenCalledTimes(1);
  });
});

test("a checkbox reports its new state and follows later changes of its initial one", () => {
  const action = jest.fn();
  const { rerender } = render(<Checkbox action={action}>Agree</Checkbox>);
  const box = () => screen.getByRole("checkbox");
  fireEvent.press(box());
  expect(action).toHaveBeenLastCalledWith(true);
  fireEvent.press(box());
  expect(action).toHaveBeenLastCalledWith(false);
  // The second press left the box unchecked, so only the changed `initialValue` can check it
  // again.
  rerender(
    <Checkbox action={action} initialValue>
      Agree
    </Checkbox>,
  );
  expect(box()).toBeChecked();
});
