/*
 * Shows a title in one line and, if it is wider than its box, moves it left in an endless loop.
 * The text is drawn twice: a truncated one that gives the box its height, and a wide one on top
 * that reports the full length. Both measurements feed `runs`, which decides which of the two is
 * visible and whether the effect starts the animation.
 */
import { useEffect, useState } from "react";
import { Animated, Easing, type StyleProp, StyleSheet, Text, type TextStyle, View } from "react-native";
import { nativeDriver } from "@/platform/nativeDriver";
import { useReducedMotion } from "@/platform/reducedMotion";

type MarqueeProps = {
  children: string;
  style?: StyleProp<TextStyle>;
  /** Points for each second. */
  speed: number;
  /** Milliseconds before it first moves. */
  delay: number;
};

const GAP = 50;

/** One line of text, which scrolls if it is too long for its container. */
export const Marquee = ({ children, style, speed, delay }: MarqueeProps) => {
  const [room, setRoom] = useState(0);
  const [length, setLength] = useState(0);
  const [offset] = useState(() => new Animated.Value(0));
  const isStill = useReducedMotion();
  // Both widths are 0 until the first layout, so nothing moves before the box has been measured.
  const runs = !isStill && room > 0 && length > room;
  // After this distance the second copy lies exactly where the first began, so the jump back to 0
  // can't be seen. A text of 250 points moves by 300, which takes 3000 ms at a speed of 100.
  const way = length + GAP;

  useEffect(() => {
    if (!runs) return;
    const run = Animated.timing(offset, {
      toValue: -way,
      duration: (way / speed) * 1000,
      easing: Easing.linear,
      useNativeDriver: nativeDriver,
      isInteraction: false,
    });
    const running = Animated.loop(run);
    // The wait lies outside the loop, so it comes once and not before each round.
    const start = setTimeout(() => running.start(), delay);
    return () => {
      clearTimeout(start);
      running.stop();
      offset.setValue(0);
    };
  }, [runs, way, speed, delay, offset]);

  return (
    <View onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width)} style={styles.window}>
      <Text numberOfLines={1} style={[style, runs && styles.unseen]}>
        {children}
      </Text>
      {/* Wide enough for any title, so that its full length can be measured here. */}
      <Animated.View
        aria-hidden
        importantForAccessibility="no-hide-descendants"
        pointerEvents="none"
        style={[styles.line, { transform: [{ translateX: offset }] }, !runs && styles.unseen]}
      >
        <Text onLayout={({ nativeEvent }) => setLength(nativeEvent.layout.width)} style={style}>
          {children}
        </Text>
        {runs && <Text style={[style, { marginLeft: GAP }]}>{children}</Text>}
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  window: { overflow: "hidden" },
  unseen: { opacity: 0 },
  line: { position: "absolute", left: 0, top: 0, width: 10_000, flexDirection: "row" },
});
