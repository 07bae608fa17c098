/*
 * Checks the folding select on iOS by firing the picker's own change event, with an item's key and
 * index. The picker is found as the first child of the view labelled "Picker".
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { Keyboard } from "react-native";
import { DynamicSelect } from "./DynamicSelect";

test("a disabled select takes no choice", () => {
  const choose = jest.fn();
  render(<DynamicSelect isDisabled data={[{ label: "May", value: 5 }]} handleChangeSelection={choose} />);
  // A disabled select still unfolds, and the test needs that to reach the picker.
  fireEvent.press(screen.getByRole("button"));
  fireEvent(screen.getByLabelText("Picker").children[0] as never, "valueChange", "0", 1);
  expect(choose).not.toHaveBeenCalled();
});

test("the row opens the wheel in the keyboard's place, and a choice folds it away again", () => {
  const choose = jest.fn();
  const dismissKeyboard = jest.spyOn(Keyboard, "dismiss");
  const data = [
    { label: "January", value: 1 },
    { label: "May", value: 5 },
  ];
  render(<DynamicSelect label="Month" data={data} handleChangeSelection={choose} />);
  expect(screen.queryByLabelText("Picker")).toBeNull();
  fireEvent.press(screen.getByRole("button", { name: "Month" }));
  expect(screen.queryByRole("button")).toBeNull();
  expect(dismissKeyboard).toHaveBeenCalledTimes(1);
  // Index 2 is May, since one entry stands before January.
  fireEvent(screen.getByLabelText("Picker").children[0] as never, "valueChange", "1", 2);
  expect(choose.mock.calls).toEqual([[5]]);
  expect(screen.getByRole("button", { name: "Month, May" })).toBeOnTheScreen();
});
