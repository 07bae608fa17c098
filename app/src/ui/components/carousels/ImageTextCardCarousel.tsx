import { useRef, useState } from "react";
import {
  type CellRendererProps,
  FlatList,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
  type ViewToken,
} from "react-native";
import { logEvent } from "@/services/analytics/analyticsService";
import { PaginationDots } from "@/ui/elements/shared/progress/PaginationDots";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { type CarouselCard, TextImageCard } from "./TextImageCard";

const margin = 20;

/** A card counts as seen with half of it in view, and only once the member has moved the list. */
const seenAtHalf = { itemVisiblePercentThreshold: 50, waitForInteraction: true };

/** Stretches each card to the height of the highest, also in a browser, where the list wraps it in another view. */
const Cell = ({ children, style, onLayout }: CellRendererProps<CarouselCard>) => (
  <View onLayout={onLayout} style={[style, look.cell]}>
    {children}
  </View>
);

export const ImageTextCardCarousel = ({ cards }: { cards?: CarouselCard[] | null }) => {
  const list = useRef<FlatList<CarouselCard>>(null);
  const [activeIndex, setActiveIndex] = useState(0);
  // In a browser the list throws if this handler changes after the first render.
  const [onSeen] = useState(() => ({ viewableItems: [first] }: { viewableItems: ViewToken[] }) => {
    if (first?.index == null) return;
    logEvent(`imageTextCardCarousel${first.index + 1}`);
    setActiveIndex(first.index);
  });
  const cardWidth = useWindowDimensions().width - 2 * margin;

  if (!cards?.length) return null;
  return (
    <View>
      <FlatList
        ref={list}
        horizontal
        // Focusable, since the cards hold no buttons: otherwise the arrow keys couldn't scroll the list.
        tabIndex={0}
        data={cards}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item }) => (
          <View style={[look.frame, { width: cardWidth }]}>
            <TextImageCard card={item} />
          </View>
        )}
        getItemLayout={(_, index) => ({
          length: cardWidth,
          offset: margin + index * (cardWidth + margin),
          index,
        })}
        initialNumToRender={cards.length}
        maxToRenderPerBatch={1}
        windowSize={cards.length}
        removeClippedSubviews
        CellRendererComponent={Cell}
        pagingEnabled
        snapToInterval={cardWidth + margin}
        decelerationRate="fast"
        bounces={false}
        showsHorizontalScrollIndicator={false}
        // Browsers report no start of a drag, which `waitForInteraction` waits for.
        onScroll={() => list.current?.recordInteraction()}
        viewabilityConfig={seenAtHalf}
        onViewableItemsChanged={onSeen}
        style={look.list}
        contentContainerStyle={look.row}
      />
      <PaginationDots totalScreens={cards.length} activeIndex={activeIndex} top={16} />
    </View>
  );
};

const look = StyleSheet.create({
  // In a browser a page snaps to the list's edge, less this padding.
  list: { scrollPaddingLeft: margin } as ViewStyle,
  row: { paddingHorizontal: margin, gap: margin },
  cell: { flexGrow: 1 },
  frame: {
    alignItems: "center",
    justifyContent: "center",
    gap: 20,
    paddingVertical: 24,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: ColorPalette.gray2,
    borderRadius: 12,
    backgroundColor: ColorPalette.white,
  },
});
