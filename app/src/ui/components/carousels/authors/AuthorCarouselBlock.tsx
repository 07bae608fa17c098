import { useState } from "react";
import {
  Animated,
  Platform,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from "react-native";
import { useReducedMotion } from "@/platform/reducedMotion";
import type { AuthorCarouselCard } from "@/types";
import { H4 } from "@/ui/elements/text";
import { AnimatedBackdrop } from "./AnimatedBackdrop";
import { AuthorCard } from "./AuthorCard";
import { aroundCard, ITEM_SIZE } from "./itemSize";

/** How much lower a card stands beside the middle. */
const DROP = 48;

type AuthorCarouselBlockProps = { cards: AuthorCarouselCard[]; title: string };

/** The magazine's issues in a row, of which one rests in the middle, raised above its neighbours. */
export const AuthorCarouselBlock = ({ cards, title }: AuthorCarouselBlockProps) => {
  const { width } = useWindowDimensions();
  const isStill = useReducedMotion();
  const [scrollX] = useState(() => new Animated.Value(0));
  const [blockHeight, setBlockHeight] = useState(0);
  // Padding that lets the first and the last card stand in the middle too.
  const side = (width - ITEM_SIZE) / 2;

  return (
    <View>
      <AnimatedBackdrop cards={cards} scrollX={scrollX} blockHeight={blockHeight} />
      <H4 center headingLevel={2} top={32} bottom={24}>
        {title}
      </H4>
      <ScrollView
        horizontal
        // Focusable, since the cards hold no buttons: otherwise the arrow keys couldn't scroll the row.
        tabIndex={0}
        renderToHardwareTextureAndroid
        snapToInterval={ITEM_SIZE}
        snapToAlignment="start"
        decelerationRate={Platform.OS === "ios" ? 0 : 0.98}
        bounces={false}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => scrollX.setValue(nativeEvent.contentOffset.x)}
        onLayout={({ nativeEvent }) => setBlockHeight(nativeEvent.layout.height)}
        style={[look.snapping, { scrollPaddingLeft: side } as ViewStyle]}
        contentContainerStyle={{ paddingHorizontal: side }}
      >
        {cards.map(({ key, img, title: issue, authors }, index) => (
          <View key={key} style={look.slot}>
            <Animated.View
              style={!isStill && { transform: [{ translateY: aroundCard(scrollX, index, [DROP, 0, DROP]) }] }}
            >
              <AuthorCard img={img} title={issue} authors={authors} />
            </Animated.View>
          </View>
        ))}
      </ScrollView>
    </View>
  );
};

// Browsers ignore `snapToInterval`. There the row snaps to the slots by these styles.
const look = StyleSheet.create({
  snapping: { scrollSnapType: "x mandatory" } as ViewStyle,
  slot: {
    width: ITEM_SIZE,
    alignItems: "center",
    justifyContent: "center",
    paddingBottom: DROP,
    scrollSnapAlign: "start",
  } as ViewStyle,
});
