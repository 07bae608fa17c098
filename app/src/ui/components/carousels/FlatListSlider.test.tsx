/*
 * Checks how the slider turns a scroll offset into a list length, a dot and a reported slide, with
 * three pictures on a screen 100 wide.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { FlatList } from "react-native";
import { Indicator } from "@/ui/elements/shared/progress/Indicator";
import { FlatListSlider } from "./FlatListSlider";
import { PictureSlide } from "./PictureSlide";

const data = ["tote_1", "tote_2", "tote_3"];

// With the loop, slide 4 gives floor(4 / 3) + 2 = 3 rounds, hence 9 slides, and dot 4 % 3 = 1.
test.each([
  [true, 4, 9, 1],
  [false, 2, 3, 2],
])("with loop %p slide %d has %d in the list and dot %d", (loop, index, slides, dot) => {
  const heard = jest.fn();
  render(
    <FlatListSlider
      {...{ data, loop }}
      screenWidth={100}
      width={98}
      component={PictureSlide}
      currentIndexCallback={heard}
    />,
  );
  const list = screen.UNSAFE_getByType(FlatList);
  // The extra 20 is under half a screen, so 420 / 100 still rounds to 4.
  fireEvent.scroll(list, {
    nativeEvent: {
      contentOffset: { x: index * 100 + 20 },
      contentSize: { width: 300, height: 100 },
      layoutMeasurement: { width: 100, height: 100 },
    },
  });
  expect(screen.UNSAFE_getByType(FlatList).props.data).toHaveLength(slides);
  expect(screen.UNSAFE_getByType(Indicator).props.currentIndex).toBe(dot);
  expect(heard.mock.calls).toEqual([[index]]);
});
