import type { ReactNode } from "react";
import { Animated, StyleSheet } from "react-native";
import type { Celebration } from "./useCelebration";

interface Props {
  isHeader: boolean;
  width: number;
  height: number;
  marginBottom: number;
  celebration: Celebration;
  /** Bursts from behind the badge. */
  overlay: ReactNode;
  children: ReactNode;
}

/** Animates a round badge: the badge bounces, and `overlay` bursts from behind it. */
export const BadgeStage = (props: Props) => {
  const { isHeader, width, height, marginBottom, celebration, overlay, children } = props;
  const { bounce, top, scale, opacity } = celebration;
  const size = isHeader ? styles.header : { width, height, marginBottom };
  return (
    <Animated.View style={[styles.box, size, { transform: [{ scale: bounce }] }]}>
      <Animated.View
        style={[styles.overlay, { top, opacity, transform: [{ scale }] }]}
        pointerEvents="none"
        testID="burst"
      >
        {overlay}
      </Animated.View>
      {children}
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  box: { alignItems: "center" },
  header: { width: 120, height: 120, marginBottom: 20 },
  // Browsers paint positioned elements above the others: without `zIndex` this would cover the badge.
  overlay: { position: "absolute", left: 10, zIndex: -1 },
});
