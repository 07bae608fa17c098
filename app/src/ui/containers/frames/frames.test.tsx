/*
 * Tests the page frames and the navigation buttons: how presses, scroll requests and scroll events
 * change the shared UI state, and which navigation call each button makes. Navigation is mocked,
 * and the scroll requests go through the real `UIProvider`. The exact lists of calls hold only if
 * the mocks start each test empty.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { ScrollView, Text } from "react-native";
import { AppStatusContext } from "@/providers/AppStatusProvider";
import { UIProvider, useUIContext } from "@/providers/UIProvider";
import { renderInApp } from "@/testing/renderInApp";
import { BoxNav } from "@/ui/elements/navigation/BoxNav";
import { type BackAction, LeftIconActions } from "@/ui/elements/navigation/LeftIconActions";
import { DynamicHeaderScrollView } from "./DynamicHeaderScrollView";
import { DynamicSubHeaderScrollView } from "./DynamicSubHeaderScrollView";
import { ListWithAnimatedPosition } from "./ListWithAnimatedPosition";
import { ScrollViewWithAnimatedPosition } from "./ScrollViewWithAnimatedPosition";

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names start with `mock`.
 */
const mockNavigate = jest.fn();
const mockDispatch = jest.fn();
/**
 * The second of two entries is in front, so there is a page to go back to. `getState` reads the
 * variable at each call, so a test can assign another state before it renders.
 */
let mockEntries = {
  index: 1,
  routes: [{ name: "first" }, { name: "second" }],
  routeNames: ["first", "second"],
};
jest.mock("@/navigation/useAppNavigation", () => ({
  useAppNavigation: () => ({
    navigate: mockNavigate,
    // `goBack` and `goHome` report to `mockNavigate` with a word of their own, so one list of
    // calls shows which way was taken.
    goBack: () => mockNavigate("back"),
    goHome: () => mockNavigate("home"),
    navigation: { dispatch: mockDispatch, getState: () => mockEntries },
  }),
}));

// Without `keyboardShouldPersistTaps` the first press would only close the keyboard, also in an edit modal over the
// page.
it.each([
  <DynamicHeaderScrollView key="1" />,
  <DynamicSubHeaderScrollView key="2" />,
  <ScrollViewWithAnimatedPosition key="3" />,
  <ListWithAnimatedPosition key="4" data={[]} renderItem={() => null} keyExtractor={String} />,
])("leaves the first press to its button while the keyboard is open (%#)", (page) => {
  renderInApp(page);
  expect(screen.UNSAFE_getByType(ScrollView).props.keyboardShouldPersistTaps).toBe("handled");
});

/**
 * Shows the pending request as its label and makes a new one when pressed, so the tests can read
 * the shared state from the screen.
 */
const Request = () => {
  const { scrollToPosition, setScrollToPosition } = useUIContext();
  return <Text onPress={() => setScrollToPosition(1)}>{`request ${scrollToPosition}`}</Text>;
};

it("carries a scroll request out once", () => {
  renderInApp(
    <UIProvider>
      <DynamicHeaderScrollView pageTitle="Challenge">
        <Request />
      </DynamicHeaderScrollView>
    </UIProvider>,
  );
  fireEvent.press(screen.getByText("request 0"));
  expect(screen.getByText("request 1")).toBeTruthy();
  // The request is still pending after the press. The scroll event is what sets it back to 0, so
  // that it isn't carried out again.
  fireEvent.scroll(screen.UNSAFE_getByType(ScrollView), { nativeEvent: { contentOffset: { y: 1 } } });
  expect(screen.getByText("request 0")).toBeTruthy();
});

it("ignores a scroll request that was made while another page was in front", () => {
  const scrollTo = jest.spyOn(ScrollView.prototype, "scrollTo");
  const { cover, uncover } = renderInApp(
    <UIProvider>
      <DynamicHeaderScrollView>
        <Request />
      </DynamicHeaderScrollView>
    </UIProvider>,
  );
  cover();
  fireEvent.press(screen.getByText("request 0"));
  uncover();
  expect(scrollTo).not.toHaveBeenCalled();
  // The label must read 0 before the next press: setting a request that is already 1 to 1 again
  // would change nothing, and no scroll would follow.
  fireEvent.scroll(screen.UNSAFE_getByType(ScrollView), { nativeEvent: { contentOffset: { y: 1 } } });
  fireEvent.press(screen.getByText("request 0"));
  expect(scrollTo).toHaveBeenCalledTimes(1);
});

it.each([
  [true, 1],
  [false, 0],
])("opens the menu when connected (%s)", (isConnected, opened) => {
  const status = { connectionStatus: { isConnected } } as React.ContextType<typeof AppStatusContext>;
  renderInApp(
    <AppStatusContext.Provider value={status}>
      <DynamicHeaderScrollView />
    </AppStatusContext.Provider>,
  );
  fireEvent.press(screen.getByLabelText("HamburgerMenu"));
  expect(mockDispatch).toHaveBeenCalledTimes(opened);
});

// With the action "welcome" a given path wins, but the text "undefined" counts as no path. Without
// an action or a path the button goes back one page.
it.each<[BackAction, string, string]>([
  ["welcome", "tbr", "tbr"],
  ["welcome", "undefined", "welcome"],
  ["giftLanding", "", "gift"],
  ["darire", "", "home"],
  ["", "", "back"],
])("goes back by %j and the path %j to %s", (backAction, backPath, destination) => {
  renderInApp(<LeftIconActions backAction={backAction} backPath={backPath as "tbr"} />);
  fireEvent.press(screen.getByRole("button"));
  expect(mockNavigate.mock.calls).toEqual([[destination]]);
});

it("goes to the first screen of a stack that a link opened elsewhere", () => {
  // The only entry isn't the first route of the stack, so there is nothing to go back to. The
  // button has to dispatch a move to `routeNames[0]`, here "first".
  mockEntries = { index: 0, routes: [{ name: "second" }], routeNames: ["first", "second"] };
  renderInApp(<LeftIconActions />);
  fireEvent.press(screen.getByRole("button"));
  expect(mockDispatch).toHaveBeenCalledWith(expect.objectContaining({ payload: { name: "first" } }));
});

it("opens the box unless it is known to be offline", () => {
  renderInApp(
    <>
      <BoxNav connectionStatus={{ isConnected: false }} />
      <BoxNav />
    </>,
    { account: { policy: { type: "Member" } } },
  );
  // Both buttons are pressed but one call is expected: a missing status isn't taken for being
  // offline.
  for (const button of screen.getAllByRole("button")) fireEvent.press(button);
  expect(mockNavigate.mock.calls).toEqual([["boxPreview"]]);
});
