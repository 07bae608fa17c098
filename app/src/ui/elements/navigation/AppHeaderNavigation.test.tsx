/*
 * Tests the header's left button, its box button and its fade on scroll. `header` builds the
 * element from route params and one shared fake `navigation`, and `renderInApp` renders it, with
 * an account where the policy matters. The fade test drives the scroll provider's own animated
 * value instead of scrolling a page.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { Animated } from "react-native";
import { ScrollPositionProvider, useScrollPosition } from "@/providers/ScrollPositionProvider";
import { renderInApp } from "@/testing/renderInApp";
import type { PolicyType } from "@/types";
import { AppHeaderNavigation, type AppHeaderParams } from "./AppHeaderNavigation";

/**
 * Shared by the tests below, so a changed return value carries over from one to the next.
 */
const navigation = { canGoBack: jest.fn(() => true), goBack: jest.fn(), dispatch: jest.fn() };
const header = (params: AppHeaderParams, title = "Your book") => (
  <AppHeaderNavigation navigation={navigation} route={{ params }} options={{ title }} />
);
const member = (type: PolicyType) => ({ account: { policy: { type } } });

// The rows fix the order of precedence: close beats menu, and menu beats back. `hideBack` removes
// the back arrow but not the menu.
it.each<[AppHeaderParams, string | undefined]>([
  [{ onClose: () => {}, showMenu: true, backPath: "tbr" }, "Close"],
  [{ showMenu: true, backPath: "tbr" }, "HamburgerMenu"],
  [{ showMenu: true, hideBack: true }, "HamburgerMenu"],
  [{ hideBack: true, backPath: "tbr" }, undefined],
  [{}, "Back arrow in circle"],
])("%j has the left button %s", (params, label) => {
  // `hideBox` keeps the box button out of the list, so the comparison below also proves that there
  // is no second button.
  renderInApp(header({ hideBox: true, ...params }));
  const buttons = screen.queryAllByRole("button").map((button) => button.props.accessibilityLabel);
  expect(buttons).toEqual(label ? [label] : []);
});

it("goes back only where there is a screen to go back to", () => {
  renderInApp(header({}));
  fireEvent.press(screen.getByRole("button"));
  expect(navigation.goBack).toHaveBeenCalledTimes(1);

  // `mockReturnValue` outlasts the test, which is why the old answer is put back at the end.
  navigation.canGoBack.mockReturnValue(false);
  renderInApp(header({}));
  // `screen` follows the latest render, so the first header's back button is not found here.
  expect(screen.queryByRole("button")).toBeNull();
  navigation.canGoBack.mockReturnValue(true);
});

// The policy type alone decides in these rows: "Member" and "Rejoin" get the box button, "Lead"
// and "User" do not.
it.each<[PolicyType, boolean]>([
  ["Member", true],
  ["Rejoin", true],
  ["Lead", false],
  ["User", false],
])("offers a %s the box: %s", (type, hasBox) => {
  renderInApp(header({ hideBack: true }), member(type));
  expect(Boolean(screen.queryByRole("button", { name: "Your box" }))).toBe(hasBox);
});

/**
 * Replaced with the provider's value as soon as `Offset` renders; it has to sit inside the same
 * provider as the header, or the test would move a value that the header does not read.
 */
let offset = new Animated.Value(0);
const Offset = () => {
  offset = useScrollPosition().scrollPositionY;
  return null;
};

it("fades the title and the background in with the page's offset", () => {
  renderInApp(
    <ScrollPositionProvider>
      <Offset />
      {header({ isFloating: true, showTitle: false, showTitleOnScroll: true })}
    </ScrollPositionProvider>,
  );
  // A function, so that each check reads the opacity anew after the offset has moved.
  const background = () => screen.getByTestId("headerBackground").props.style.opacity;
  expect(background()).toBe(0);
  act(() => offset.setValue(50));
  expect(background()).toBe(0.5);
  // An offset of 50 gave 0.5; at 240 the opacity is held at 1 instead of growing on to 2.4.
  act(() => offset.setValue(240));
  expect(background()).toBe(1);
  expect(screen.getByText("Your book")).toBeTruthy();
});
