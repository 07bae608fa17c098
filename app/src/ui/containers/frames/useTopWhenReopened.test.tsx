/*
 * Tests that `useTopWhenReopened` scrolls up when the page is opened again, and not when a popup
 * over it opens and closes. Setting the route's params plays the reopening, because it gives the
 * page a new `route` object.
 */
import { NavigationContext } from "@react-navigation/native";
import { act, fireEvent, screen } from "@testing-library/react-native";
import { use } from "react";
import { ScrollView, Text } from "react-native";
import { renderInApp } from "@/testing/renderInApp";
import { PopupWithBackground } from "@/ui/elements/shared/modals/PopupWithBackground";
import { useTopWhenReopened } from "./useTopWhenReopened";

const scrollTo = jest.fn();

const Page = ({ hasPopup }: { hasPopup: boolean }) => {
  const { customRef, customOnScroll } = useTopWhenReopened();
  const page = use(NavigationContext);
  // The ref isn't handed to the scroll view, so no real view replaces the spy.
  customRef.current = { scrollTo } as never;
  return (
    <ScrollView testID="page" onScroll={customOnScroll}>
      <Text onPress={() => page?.setParams({ from: "menu" } as never)}>Open again</Text>
      <PopupWithBackground visible={hasPopup} closeAction={() => {}} />
    </ScrollView>
  );
};

it("takes a page to its top that is opened again, and leaves it alone under a popup", () => {
  const { rerender } = renderInApp(<Page hasPopup={false} />);
  // The hook scrolls only from an offset above 0. Without this event the check after the popup
  // would pass even if the hook took the popup for a reopening.
  act(() => fireEvent.scroll(screen.getByTestId("page"), { nativeEvent: { contentOffset: { y: 300 } } }));
  rerender(<Page hasPopup />);
  rerender(<Page hasPopup={false} />);
  expect(scrollTo).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText("Open again"));
  expect(scrollTo).toHaveBeenCalledTimes(1);
});
