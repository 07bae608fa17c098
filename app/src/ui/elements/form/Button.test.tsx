/*
 * Tests which callback a press reaches and which colours the combined styles give. The callbacks
 * and the mocked `logEvent` write to one list, so the order of the calls and their absence are
 * checked together.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { StyleSheet } from "react-native";
import { logEvent } from "@/services/analytics/analyticsService";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { Button } from "./Button";

/**
 * Flattened because later entries of the style array override earlier ones, and only the result
 * counts.
 */
const look = () => StyleSheet.flatten(screen.getByRole("button").props.style);

// The type "disabled" changes just the look, while `isDisabled` stops the press. Loading silences
// even the callback for refused presses. `disabledButtonCB: true` only marks a row: the test
// passes a function in its place.
test.each([
  [{}, "pressed"],
  [{ type: "disabled" as const }, "pressed"],
  [{ isDisabled: true }, "nothing"],
  [{ isLoading: true, isDisabled: true, disabledButtonCB: true }, "nothing"],
  [{ isDisabled: true, disabledButtonCB: true }, "refused"],
])("a button with %j takes a press as %s", (props, outcome) => {
  const calls: string[] = [];
  jest.mocked(logEvent).mockImplementation(async (name) => void calls.push(name));
  render(
    <Button
      {...props}
      disabledButtonCB={"disabledButtonCB" in props ? () => calls.push("refused") : undefined}
      onPress={() => calls.push("press")}
      logClickData={{ eventName: "logged" }}
    >
      Join
    </Button>,
  );
  fireEvent.press(screen.getByRole("button", { name: "Join" }));
  expect(calls).toEqual({ pressed: ["press", "logged"], nothing: [], refused: ["refused"] }[outcome]);
});

// In the last row loading wins over disabled, so the border keeps `primary5` where the disabled
// rows turn gray.
test.each([
  [{ style: "primary", type: "secondary" }, "transparent", ColorPalette.primary5],
  [{ style: "secondary", type: "destructive", isDisabled: true }, ColorPalette.white, ColorPalette.gray3],
  [{ style: "secondary", type: "knockout", isDisabled: true }, "transparent", ColorPalette.gray3],
  [{ isDisabled: true, isLoading: true }, ColorPalette.primary5, ColorPalette.primary5],
] as const)("the look of %j", (props, backgroundColor, borderColor) => {
  render(<Button {...props}>Join</Button>);
  expect(look()).toMatchObject({ backgroundColor, borderColor });
});
