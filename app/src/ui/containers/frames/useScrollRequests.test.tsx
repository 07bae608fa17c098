/*
 * Tests that a scroll request made while the page is behind another stays pending, and that it is
 * carried out once and cleared when the page gets the focus. A hand-made navigation object answers
 * `isFocused` and records the listeners, so the test itself decides when the page comes to the
 * front.
 */
import { NavigationContext, type NavigationProp, type ParamListBase } from "@react-navigation/native";
import { act, render, screen } from "@testing-library/react-native";
import { ScrollView, Text } from "react-native";
import { UIProvider, useUIContext } from "@/providers/UIProvider";
import { useScrollRequests } from "./useScrollRequests";

const scrollTo = jest.fn();

const Page = () => {
  const scroller = useScrollRequests();
  const { scrollToPosition, setScrollToPosition } = useUIContext();
  return (
    <>
      <ScrollView
        ref={(view) => {
          // Puts the spy where the hook expects the view, but passes null on, as a real ref does
          // when the view goes away.
          scroller.current = view && ({ scrollTo } as unknown as ScrollView);
        }}
      />
      <Text onPress={() => setScrollToPosition(1)}>{`request ${scrollToPosition}`}</Text>
    </>
  );
};

test("a page behind another leaves the scroll request alone until it comes to the front", () => {
  let isInFront = false;
  const listeners: Record<string, () => void> = {};
  const navigation = {
    isFocused: () => isInFront,
    addListener: (event: string, listener: () => void) => {
      listeners[event] = listener;
      return () => {};
    },
  } as unknown as NavigationProp<ParamListBase>;
  render(
    <UIProvider>
      <NavigationContext.Provider value={navigation as never}>
        <Page />
      </NavigationContext.Provider>
    </UIProvider>,
  );
  act(() => screen.getByText("request 0").props.onPress());
  expect(screen.getByText("request 1")).toBeOnTheScreen();
  expect(scrollTo).not.toHaveBeenCalled();

  // The flag changes before the event is sent, so that the page counts as focused in whatever the
  // event sets off.
  isInFront = true;
  act(() => listeners.focus?.());
  expect(screen.getByText("request 0")).toBeOnTheScreen();
  // Clearing the request runs the hook's effect again. It must stop at the 0, or there would be a
  // second scroll.
  expect(scrollTo).toHaveBeenCalledTimes(1);
});
