import { useState } from "react";
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  useWindowDimensions,
  View,
} from "react-native";
import { logEvent } from "@/services/analytics/analyticsService";
import type { LitMagCarouselCard } from "@/types";
import { PaginationDots } from "@/ui/elements/shared/progress/PaginationDots";
import { AllBooksCarouselCard } from "./AllBooksCarouselCard";

/** The magazine's cards, one to a page. */
export const AllBooksCarousel = ({ cards }: { cards: LitMagCarouselCard[] }) => {
  const { width } = useWindowDimensions();
  /** Undefined until the member has scrolled. */
  const [seenIndex, setSeenIndex] = useState<number>();

  /** Logs a page as seen once half of it is in view. */
  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const seen = Math.min(cards.length - 1, Math.max(0, Math.round(nativeEvent.contentOffset.x / width)));
    if (seen === seenIndex) return;
    setSeenIndex(seen);
    logEvent(`carousel_screen_${seen + 1}`, { path: "addons" });
  };

  if (cards.length === 0) return null;
  return (
    <View style={{ marginTop: 24 }}>
      {/* Not a `FlatList`: its cells would not all get the height of the tallest card. */}
      <ScrollView
        horizontal
        pagingEnabled
        snapToInterval={width}
        decelerationRate="fast"
        bounces={false}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={follow}
      >
        {cards.map((card, index) => (
          <View key={`${index}-${card.type}`} style={{ width, flexGrow: 1 }}>
            <AllBooksCarouselCard card={card} />
          </View>
        ))}
      </ScrollView>
      <PaginationDots totalScreens={cards.length} activeIndex={seenIndex ?? 0} top={16} />
    </View>
  );
};
