/*
 * Checks which typed hosts the debug menu accepts and in what form it applies them, and that the
 * version label does not draw the menu itself. The menu's provider is replaced by a fixed object.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { renderInApp } from "@/testing/renderInApp";
import { AppVersion } from "@/ui/screens/debug/AppVersion";
import { DebugModal } from "@/ui/screens/debug/DebugModal";

const mockMenu = {
  showDebugMenu: true,
  toggleDebugMenu: jest.fn(),
  apiHost: "https://api.test/",
  setApiHost: jest.fn(),
  resetApihost: jest.fn(),
  runningCores: [],
};
// Jest lifts this call above the imports and lets its factory use only outer names that begin with
// "mock". The object is read when the hook is called, by which time it exists.
jest.mock("@/providers/DebugMenuProvider", () => ({ useDebugMenu: () => mockMenu }));

// An undefined second value means that the host is refused.
test.each([
  ["http://localhost:4001", "http://localhost:4001/"],
  [" https://api.x.com/ ", "https://api.x.com/"],
  ["abc", undefined],
  ["https://", undefined],
  ["ftp://api.x.com/", undefined],
  ["https://api.x.com/?a=", undefined],
])("typing %p as the host applies %p", (typed, applied) => {
  // The rows share one mock, so calls from the row before must go.
  mockMenu.setApiHost.mockClear();
  renderInApp(<DebugModal />);
  fireEvent.press(screen.getByLabelText("EditApi"));
  fireEvent.changeText(screen.getByLabelText("InputFieldApi"), typed);
  fireEvent.press(screen.getByLabelText("Change"));
  expect(mockMenu.setApiHost.mock.calls).toEqual(applied ? [[applied]] : []);
  // The field closes on an accepted host and stays open on a refused one.
  expect(screen.queryByLabelText("InputFieldApi") === null).toBe(Boolean(applied));
});

test("the version label does not hold the menu: a phone draws nothing inside the hidden drawer", () => {
  renderInApp(<AppVersion />);
  expect(screen.queryByText("Debug menu")).toBeNull();
});
