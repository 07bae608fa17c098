/*
 * Slides a wide gradient over its container in an endless loop of waiting, moving left, waiting
 * and moving back. With reduced motion, or without `moves`, the loop doesn't start.
 */
import { useEffect, useState } from "react";
import { Animated, StyleSheet, useWindowDimensions } from "react-native";
import { LinearGradient } from "@/platform/gradient";
import { nativeDriver } from "@/platform/nativeDriver";
import { useReducedMotion } from "@/platform/reducedMotion";

const [gold, shine, pale] = ["#D8BC72", "#F7EAC6", "#E4CF98"] as const;
const colors = [gold, gold, shine, pale, gold, gold, gold] as const;
/**
 * One stop for each colour, so both lists must keep the same length. The shine lies in the left
 * half; from 0.5 on the gradient is plain gold, which comes into view as the sheen slides left.
 */
const stops = [0, 0.1, 0.35, 0.45, 0.5, 0.5, 1] as const;

/** A golden gradient, twice as wide as its container, that slides back and forth. */
export const GoldSheen = ({ moves }: { moves: boolean }) => {
  const { width } = useWindowDimensions();
  // Fixed at the first render: a window 390 wide gives 346, and a later resize doesn't change it.
  const [distance] = useState(width - 44);
  const [offset] = useState(() => new Animated.Value(0));
  const isStill = useReducedMotion();

  useEffect(() => {
    if (isStill || !moves) return;
    const to = (toValue: number) =>
      Animated.timing(offset, { toValue, duration: 1000, delay: 2000, useNativeDriver: nativeDriver });
    // Each leg waits 2 seconds and moves for 1, so a full round takes 6 seconds.
    const animateDropdownHeader = Animated.loop(Animated.sequence([to(-distance), to(0)]));
    animateDropdownHeader.start();
    // Without this the endless loop would go on after unmounting or a change of `moves`.
    return () => animateDropdownHeader.stop();
  }, [isStill, moves, offset, distance]);

  return (
    <Animated.View style={[styles.sheen, { transform: [{ translateX: offset }] }]}>
      <LinearGradient
        colors={colors}
        locations={stops}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={StyleSheet.absoluteFill}
      />
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  sheen: { position: "absolute", left: 0, top: 0, bottom: 0, width: "200%", minHeight: 50 },
});
