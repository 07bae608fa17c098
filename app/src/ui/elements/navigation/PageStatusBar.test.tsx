/*
 * Renders two pages at once, each with a fake navigation object, and checks that only the focused
 * page's status bar is mounted, before and after the focus moves.
 */
import { NavigationContext } from "@react-navigation/native";
import { act, render, screen } from "@testing-library/react-native";
import { StatusBar, View } from "react-native";
import { PageStatusBar } from "./PageStatusBar";

test("the status bar takes the colour of the page in front, also when one behind renders again", () => {
  // Both fakes compare their name with this variable, so a change of focus takes two steps: set
  // it, then call the listeners.
  let front = "home";
  const listeners = new Set<() => void>();
  const page = (name: string, onDark: boolean) => {
    const navigation = {
      isFocused: () => front === name,
      // The event name is ignored, so the loop below calls listeners of every kind.
      addListener: (_event: string, listener: () => void) => {
        listeners.add(listener);
        return () => listeners.delete(listener);
      },
    };
    return (
      <NavigationContext key={name} value={navigation as never}>
        <PageStatusBar onDark={onDark} />
      </NavigationContext>
    );
  };
  const shown = () => screen.UNSAFE_getAllByType(StatusBar).map(({ props }) => props.barStyle);

  const pages = [page("home", true), page("box", false)];
  render(<View>{pages}</View>);
  expect(shown()).toEqual(["light-content"]);
  act(() => {
    front = "box";
    for (const listener of listeners) listener();
  });
  expect(shown()).toEqual(["dark-content"]);
});
