/*
 * Draws a bar whose coloured part grows in width, at an even pace, to the given percentage. An
 * animated value holds the current width in points; an effect starts a new run whenever the target
 * or the timing changes.
 */
import { useEffect, useState } from "react";
import { Animated, Easing, View } from "react-native";
import { useReducedMotion } from "@/platform/reducedMotion";
import { ColorPalette } from "@/ui/theme/ColorPalette";

type ProgressBarProps = {
  percentComplete?: number;
  duration?: number;
  delay?: number;
  /** Its height. */
  size?: number;
  width?: number;
  radius?: number;
  color?: string;
  backgroundColor?: string;
  borderWidth?: number;
  top?: number;
  bottom?: number;
  left?: number;
  right?: number;
};

/** A bar that fills from the left. */
export const ProgressBar = ({
  percentComplete = 50,
  duration = 1000,
  delay = 0,
  size = 3,
  width = 70,
  radius = 3,
  color = ColorPalette.primary5,
  backgroundColor = ColorPalette.gray2,
  borderWidth = 0,
  top = 0,
  bottom = 0,
  left = 0,
  right = 0,
}: ProgressBarProps) => {
  // Created once by the initializer and kept for the component's life, so a new percentage
  // continues from the width already reached and not from 0.
  const [fill] = useState(() => new Animated.Value(0));
  const isStill = useReducedMotion();

  useEffect(() => {
    // The target is in points: 50 per cent of a width of 70 is 35. Percentages above 100 aren't
    // limited here; the frame clips the excess. Reduced motion sets the duration to 0 but keeps
    // the delay. The native driver can't animate `width`, so it must stay off.
    const filling = Animated.timing(fill, {
      toValue: (width * percentComplete) / 100,
      duration: isStill ? 0 : duration,
      delay,
      easing: Easing.linear,
      useNativeDriver: false,
    });
    filling.start();
    // Stops the old run before the next begins, and at unmounting.
    return () => filling.stop();
  }, [fill, width, percentComplete, duration, delay, isStill]);

  const frame = { width, height: size, borderRadius: radius, borderWidth, borderColor: color };
  const margins = { marginTop: top, marginBottom: bottom, marginLeft: left, marginRight: right };
  return (
    <View style={[frame, margins, { backgroundColor, overflow: "hidden" }]}>
      <Animated.View
        testID="progressFill"
        style={{
          width: fill,
          height: "100%",
          backgroundColor: color,
          borderTopLeftRadius: radius,
          borderBottomLeftRadius: radius,
        }}
      />
    </View>
  );
};
