/*
 * Checks that a list of 2000 rows draws only a small part of them along with its header and
 * footer, and that scrolling it updates the shared scroll position. A small helper component
 * beside the list reads that position from the context for the test.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { ScrollView, Text } from "react-native";
import { useScrollPosition } from "@/providers/ScrollPositionProvider";
import { renderInApp } from "@/testing/renderInApp";
import { ListWithAnimatedPosition } from "./ListWithAnimatedPosition";

let offset: unknown;
/**
 * Draws nothing. It hands the context's value to the test, which can't call the hook outside a
 * component.
 */
const Offset = () => {
  offset = useScrollPosition().scrollPositionY;
  return null;
};

test("a long list draws the rows near the window between its header and footer, and fades the app header", () => {
  renderInApp(
    <>
      <Offset />
      <ListWithAnimatedPosition
        data={Array.from({ length: 2000 }, (_, place) => place)}
        keyExtractor={String}
        renderItem={({ item }) => <Text>{`Title ${item}`}</Text>}
        header={<Text>All titles</Text>}
        footer={<Text>The end</Text>}
      />
    </>,
  );
  expect(screen.getByText("All titles")).toBeOnTheScreen();
  expect(screen.getByText("The end")).toBeOnTheScreen();
  expect(screen.getByText("Title 0")).toBeOnTheScreen();
  expect(screen.getAllByText(/^Title/).length).toBeLessThan(50);

  const scroll = (y: number, height: number) =>
    fireEvent.scroll(screen.UNSAFE_getByType(ScrollView), {
      nativeEvent: {
        contentOffset: { y },
        contentSize: { height: 100_000, width: 390 },
        layoutMeasurement: { height, width: 390 },
      },
    });
  scroll(70, 800);
  // A browser reports this for a page that another one has covered meanwhile.
  scroll(0, 0);
  // The second event, with a window height of 0, must not overwrite the offset, so the 70 from the
  // first one remains.
  expect(JSON.stringify(offset)).toBe("70");
});
