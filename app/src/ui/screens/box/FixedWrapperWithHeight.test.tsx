/*
 * Mounts the bar beside a component that prints the shared bar height, then removes the bar, and
 * checks the printed number after both steps.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { renderInApp } from "@/testing/renderInApp";
import { useActionBarHeight } from "@/ui/containers/banners/footHeights";
import { FixedWrapperWithHeight } from "./FixedWrapperWithHeight";

const Height = () => <Text>{`clear of ${useActionBarHeight()}`}</Text>;

it("the player can read the height of the box's bar, which is 0 once the bar has unmounted", () => {
  const { rerender } = renderInApp(
    <>
      <Height />
      <FixedWrapperWithHeight paddingTop={20} paddingBottom={50}>
        <Text>Ship my box</Text>
      </FixedWrapperWithHeight>
    </>,
  );
  // The test renderer does no layout, so the height of 114 has to be reported by hand.
  fireEvent(screen.getByText("Ship my box"), "layout", { nativeEvent: { layout: { height: 114 } } });
  screen.getByText("clear of 114");
  rerender(<Height />);
  screen.getByText("clear of 0");
});
