import { Animated, StyleSheet, useWindowDimensions, View } from "react-native";
import { LinearGradient } from "@/platform/gradient";
import type { AuthorCarouselCard } from "@/types";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { clipped } from "@/ui/theme/clipped";
import { aroundCard } from "./itemSize";

type AnimatedBackdropProps = {
  cards: AuthorCarouselCard[];
  /** How far the row has been scrolled. */
  scrollX: Animated.Value;
  /** The row's height, 0 until it is known. */
  blockHeight: number;
};

/** The height of the title above the row and of the space below it. */
const HEIGHT_AROUND = 162;

/** The colour of the card in the middle, which fades into the next one's as the row moves. */
export const AnimatedBackdrop = ({ cards, scrollX, blockHeight }: AnimatedBackdropProps) => {
  const { width } = useWindowDimensions();
  const height = blockHeight ? blockHeight + HEIGHT_AROUND : undefined;
  return (
    <View pointerEvents="none" style={[look.backdrop, { width, height }]}>
      {cards.map(({ key, backgroundColor = ColorPalette.offWhite1 }, index) => (
        <Animated.View
          key={key}
          style={[look.layer, { width, height, opacity: aroundCard(scrollX, index, [0, 1, 0]) }]}
        >
          <LinearGradient
            colors={[backgroundColor, ColorPalette.offWhite1, ColorPalette.offWhite1]}
            style={StyleSheet.absoluteFill}
          />
        </Animated.View>
      ))}
    </View>
  );
};

const look = StyleSheet.create({
  backdrop: { position: "absolute", top: 0, left: 0, ...clipped },
  layer: { position: "absolute", top: 0, left: 0 },
});
