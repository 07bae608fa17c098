/*
 * Shows three small bars that stretch and shrink without end, each with its own delay and pace so
 * that they don't move in step. With reduced motion they stand still.
 */
import { useEffect, useState } from "react";
import { Animated, StyleSheet, View } from "react-native";
import { nativeDriver } from "@/platform/nativeDriver";
import { useReducedMotion } from "@/platform/reducedMotion";
import { ColorPalette } from "@/ui/theme/ColorPalette";

/**
 * The delays also serve as React keys, so they must differ.
 */
const bars = [
  { delay: 200, duration: 1000 },
  { delay: 100, duration: 600 },
  { delay: 150, duration: 800 },
];

/** Marks what is playing. */
export const AudioWaveIcon = () => (
  <View style={styles.row}>
    {bars.map((bar) => (
      <Bar key={bar.delay} {...bar} />
    ))}
  </View>
);

const Bar = ({ delay, duration }: (typeof bars)[number]) => {
  // Kept in state so that one animated value lasts through all renders.
  const [scaleY] = useState(() => new Animated.Value(1));
  const isStill = useReducedMotion();
  useEffect(() => {
    if (isStill) return;
    const swing = (toValue: number) =>
      Animated.timing(scaleY, { toValue, duration, useNativeDriver: nativeDriver, isInteraction: false });
    const swinging = Animated.loop(Animated.sequence([swing(2), swing(1)]));
    const start = setTimeout(() => swinging.start(), delay);
    // The bar may go before its delay is over, so both the timer and the loop have to be stopped.
    return () => {
      clearTimeout(start);
      swinging.stop();
    };
  }, [scaleY, delay, duration, isStill]);
  return <Animated.View style={[styles.bar, { transform: [{ scaleY }] }]} />;
};

/**
 * A bar 5 high at scale 2 just fills the row's height of 10.
 */
const styles = StyleSheet.create({
  row: { width: 8, height: 10, flexDirection: "row", justifyContent: "space-between", alignItems: "center" },
  bar: { width: 2, height: 5, borderRadius: 1, backgroundColor: ColorPalette.primary5 },
});
