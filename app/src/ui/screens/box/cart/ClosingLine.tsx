/*
 * Wraps a line and, when isLeaving turns true, runs one value from 1 to 0 that drives height, top
 * margin and opacity together. The height is measured while the line is open, since the animation
 * needs a number to start from. It takes LEAVE_MS from useLeavingLines, so both work with the same
 * time.
 */
import { type ReactNode, useEffect, useState } from "react";
import { Animated } from "react-native";
import { useReducedMotion } from "@/platform/reducedMotion";
import { LEAVE_MS } from "./useLeavingLines";

type ClosingLineProps = {
  isLeaving: boolean;
  /** The space above the line, which closes with it. */
  gap?: number;
  children: ReactNode;
};

/** A line of the cart that fades and closes up once it has left the box. */
export const ClosingLine = ({ isLeaving, gap = 0, children }: ClosingLineProps) => {
  const [openness] = useState(() => new Animated.Value(1));
  const [height, setHeight] = useState(0);
  const isStill = useReducedMotion();

  useEffect(() => {
    if (!isLeaving) return;
    // The native driver can't animate height or margins, so this runs in JavaScript.
    const closing = Animated.timing(openness, { toValue: 0, duration: LEAVE_MS, useNativeDriver: false });
    closing.start();
    // Opens the line again if it comes back before or after closing.
    return () => {
      closing.stop();
      openness.setValue(1);
    };
  }, [isLeaving, openness]);

  if (isLeaving && isStill) return null;
  const between = (closed: number, open: number) =>
    openness.interpolate({ inputRange: [0, 1], outputRange: [closed, open] });
  return (
    <Animated.View
      aria-hidden={isLeaving}
      pointerEvents={isLeaving ? "none" : "auto"}
      onLayout={({ nativeEvent }) => {
        // Measuring during the closing would feed the shrinking height back into the animation.
        if (!isLeaving) setHeight(nativeEvent.layout.height);
      }}
      style={
        isLeaving && {
          overflow: "hidden",
          height: between(0, height),
          marginTop: between(-gap, 0),
          opacity: openness,
        }
      }
    >
      {children}
    </Animated.View>
  );
};
