import { useContext, useRef, useState } from "react";
import { FlatList, useWindowDimensions, View, type ViewToken } from "react-native";
import { litMagApi } from "@/api/litMagApi";
import { useAccount } from "@/providers/AccountProvider";
import { MerchExp118Context } from "@/providers/MerchExp118Provider";
import { logEvent } from "@/services/analytics/analyticsService";
import { tryRead } from "@/services/outcome";
import { useAsyncEffect } from "@/services/useAsyncEffect";
import type { LitMagCarouselCard } from "@/types";
import { PaginationDots } from "@/ui/elements/shared/PaginationDots";
import { AllBooksCarouselCard } from "./AllBooksCarouselCard";

/** A page counts as seen with half of it in view, and only once the member has moved the list. */
const seenAtHalf = { itemVisiblePercentThreshold: 50, waitForInteraction: true };

/** The magazine's cards, one to a page. */
export const AllBooksCarousel = () => {
  const { categoryFilter } = useContext(MerchExp118Context);
  const policyId = useAccount()?.account?.litMagPolicy?.id;
  const { width } = useWindowDimensions();
  const list = useRef<FlatList<LitMagCarouselCard>>(null);
  const [cards, setCards] = useState<LitMagCarouselCard[]>([]);
  const [activeIndex, setActiveIndex] = useState(0);
  // The list refuses a new handler while it lives.
  const [onSeen] = useState(() => ({ viewableItems: [first] }: { viewableItems: ViewToken[] }) => {
    if (first?.index == null) return;
    setActiveIndex(first.index);
    logEvent(`carousel_screen_${first.index + 1}`, { path: "addons" });
  });

  useAsyncEffect(async () => {
    const read = await tryRead("The magazine's cards could not be read", litMagApi.getLitMagAllBooksCarousel);
    return () => read && setCards(read);
  }, [policyId]);

  if (categoryFilter !== "hardcovers" || cards.length === 0) return null;
  return (
    <View style={{ marginTop: 24 }}>
      <FlatList
        ref={list}
        horizontal
        data={cards}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item }) => (
          <View style={{ width, flexGrow: 1 }}>
            <AllBooksCarouselCard card={item} />
          </View>
        )}
        getItemLayout={(_, index) => ({ length: width, offset: index * width, index })}
        initialNumToRender={5}
        maxToRenderPerBatch={1}
        windowSize={5}
        removeClippedSubviews
        pagingEnabled
        snapToInterval={width}
        decelerationRate="fast"
        bounces={false}
        showsHorizontalScrollIndicator={false}
        // A browser reports no start of a drag.
        onScroll={() => list.current?.recordInteraction()}
        viewabilityConfig={seenAtHalf}
        onViewableItemsChanged={onSeen}
      />
      <PaginationDots totalScreens={cards.length} activeIndex={activeIndex} top={16} />
    </View>
  );
};
