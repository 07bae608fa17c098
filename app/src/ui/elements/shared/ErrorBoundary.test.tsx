/*
 * Checks what is left on the screen after a child throws while rendering, once with a boundary of
 * its own around it and once with only the outer one. The restart is mocked, so pressing the link
 * can be counted without restarting anything.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { restartApp } from "@/platform/restart";
import { ErrorBoundary } from "./ErrorBoundary";

jest.mock("@/platform/restart", () => ({ restartApp: jest.fn() }));

const Broken = (): never => {
  throw new Error("no picture");
};

test("a failure replaces only what its boundary wraps, and the way out restarts the app", () => {
  // React reports caught errors to the console too; the stub keeps them out of the test output and
  // records the logger's call.
  const console = jest.spyOn(globalThis.console, "error").mockImplementation(() => {});
  const screenWith = (inner: boolean) => (
    <ErrorBoundary>
      <Text>Rest of the page</Text>
      <ErrorBoundary forComponent>{inner ? <Broken /> : <Text>Mended</Text>}</ErrorBoundary>
    </ErrorBoundary>
  );
  render(screenWith(true));
  expect(console).toHaveBeenCalledWith("TCL:: ErrorBoundry -> error", "no picture");
  expect(screen.getByText("Rest of the page")).toBeTruthy();

  // The child is sound now, but the boundary keeps `hasError` in its state, so a new render alone
  // doesn't bring the content back.
  screen.rerender(screenWith(false));
  expect(screen.queryByText("Mended")).toBeNull();
  fireEvent.press(screen.getByRole("link", { name: "Refresh now" }));
  expect(restartApp).toHaveBeenCalledTimes(1);
});

test("without an inner boundary the full page shows", () => {
  jest.spyOn(globalThis.console, "error").mockImplementation(() => {});
  render(
    <ErrorBoundary>
      <Text>Rest of the page</Text>
      <Broken />
    </ErrorBoundary>,
  );
  // The healthy sibling goes too, because a boundary replaces all its children.
  expect(screen.queryByText("Rest of the page")).toBeNull();
  expect(screen.getByRole("link", { name: "Start over" })).toBeTruthy();
});
