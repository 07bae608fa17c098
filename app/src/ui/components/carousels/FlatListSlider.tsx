import { type ComponentType, useState } from "react";
import {
  FlatList,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  useWindowDimensions,
  View,
} from "react-native";
import type { Pdp } from "@/types";
import { BookJacketBlock } from "@/ui/components/product/details/BookJacketBlock";
import { Indicator } from "@/ui/elements/shared/progress/Indicator";

export type SlideProps<Entry> = { item: Entry; width: number; screenWidth: number };

type FlatListSliderProps<Entry> = {
  data?: Entry[];
  width?: number;
  screenWidth?: number;
  /** After the last slide the first one follows. */
  loop?: boolean;
  /** The dots under the slides. */
  indicator?: boolean;
  component?: ComponentType<SlideProps<Entry>>;
  currentIndexCallback?: (index: number) => void;
};

const JacketSlide = ({ item }: SlideProps<unknown>) => <BookJacketBlock pdp={item as Pdp} />;

/** Slides that the member swipes through one at a time. */
export const FlatListSlider = <Entry,>({
  data = [],
  screenWidth: givenScreenWidth,
  width: givenWidth,
  loop = true,
  indicator = true,
  component: Slide = JacketSlide,
  currentIndexCallback,
}: FlatListSliderProps<Entry>) => {
  const window = useWindowDimensions().width;
  const screenWidth = givenScreenWidth ?? window;
  const width = givenWidth ?? window * 0.98;
  const [index, setIndex] = useState(0);
  // A loop always has another round of slides after the current one, so that it never ends.
  const rounds = loop && data.length ? Math.floor(index / data.length) + 2 : 1;

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const reached = Math.round(nativeEvent.contentOffset.x / screenWidth);
    if (reached === index) return;
    setIndex(reached);
    currentIndexCallback?.(reached);
  };

  return (
    <View>
      <FlatList
        horizontal
        // Focusable, since a slide may hold no button: otherwise the arrow keys couldn't scroll the list.
        tabIndex={0}
        pagingEnabled
        data={Array.from({ length: rounds }, () => data).flat()}
        keyExtractor={(_, position) => String(position)}
        renderItem={({ item }) => <Slide item={item} width={width} screenWidth={screenWidth} />}
        getItemLayout={(_, position) => ({
          index: position,
          length: screenWidth,
          offset: screenWidth * position,
        })}
        snapToInterval={screenWidth}
        decelerationRate="fast"
        bounces={false}
        showsHorizontalScrollIndicator={false}
        windowSize={3}
        initialNumToRender={1}
        maxToRenderPerBatch={1}
        removeClippedSubviews
        scrollEventThrottle={16}
        onScroll={follow}
      />
      {indicator && <Indicator data={data} currentIndex={index % data.length} />}
    </View>
  );
};
