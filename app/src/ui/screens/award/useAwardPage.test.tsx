/*
 * Mounts a page that uses useAwardPage next to a text that shows the shared scroll position.
 * Covering, uncovering and removing the page then shows when the position is stored and when it
 * goes back to 0.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { ScrollView, Text } from "react-native";
import { UIProvider, useUIContext } from "@/providers/UIProvider";
import { renderInApp } from "@/testing/renderInApp";
import { useAwardPage } from "./useAwardPage";

const Page = () => <ScrollView {...useAwardPage().scrollView} testID="page" />;
const Request = () => <Text>{`at ${useUIContext().scrollToPosition}`}</Text>;

test("the page reports its scroll position only while it is in front, and clears it for the next page", () => {
  const scrollTo = jest.spyOn(ScrollView.prototype, "scrollTo");
  const withPage = (page?: React.JSX.Element) => (
    <UIProvider>
      <Request />
      {page}
    </UIProvider>
  );
  const { rerender, cover, uncover } = renderInApp(withPage(<Page />));
  const comeToRest = () =>
    fireEvent(screen.getByTestId("page"), "momentumScrollEnd", {
      nativeEvent: { contentOffset: { x: 0, y: 640 } },
    });
  cover();
  comeToRest();
  screen.getByText("at 0");
  uncover();
  comeToRest();
  screen.getByText("at 640");
  // The page must recognise 640 as its own position. Taken for a request, it would make the page
  // scroll to where it already is.
  expect(scrollTo).not.toHaveBeenCalled();
  rerender(withPage());
  screen.getByText("at 0");
});
