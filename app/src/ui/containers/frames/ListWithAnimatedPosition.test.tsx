import { fireEvent, screen } from "@testing-library/react-native";
import { ScrollView, Text } from "react-native";
import { useScrollPosition } from "@/providers/ScrollPositionProvider";
import { renderInApp } from "@/testing/renderInApp";
import { ListWithAnimatedPosition } from "./ListWithAnimatedPosition";

let offset: unknown;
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

  const size = { height: 100_000, width: 390 };
  fireEvent.scroll(screen.UNSAFE_getByType(ScrollView), {
    nativeEvent: {
      contentOffset: { y: 70 },
      contentSize: size,
      layoutMeasurement: { height: 800, width: 390 },
    },
  });
  expect(JSON.stringify(offset)).toBe("70");
});
