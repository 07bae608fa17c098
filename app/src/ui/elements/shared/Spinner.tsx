/*
 * Shows a ring with one side in a second colour, turning for as long as it is mounted. One
 * animated value runs from 0 to 1 over and over, and the render maps it to an angle.
 */
import { useEffect, useState } from "react";
import { Animated, Easing, StyleSheet, View } from "react-native";
import { ColorPalette } from "@/ui/theme/ColorPalette";

const baseSizes = { largeTBR: 32, large: 30, small: 24, medium: 19, mini: 16, miniTBR: 16 };

export type SpinnerSize = keyof typeof baseSizes;

type Props = {
  size?: SpinnerSize;
  top?: number;
  bottom?: number;
  inverted?: boolean;
  primaryColor?: string;
  secondaryColor?: string;
};

export const Spinner = ({
  size = "small",
  top = 0,
  bottom = 0,
  inverted = false,
  primaryColor = ColorPalette.primary5,
  secondaryColor = ColorPalette.white,
}: Props) => {
  // The state initialiser makes the value once, so a re-render neither replaces it nor restarts
  // the turn.
  const [progress] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const turning = Animated.loop(
      Animated.timing(progress, {
        toValue: 1,
        duration: 800,
        easing: Easing.ease,
        useNativeDriver: false,
        isInteraction: false,
      }),
    );
    turning.start();
    // Without this the endless loop would go on after the spinner is gone.
    return () => turning.stop();
  }, [progress]);

  // For `small`, the base of 24 gives a stroke of 3 and an outer size of 30, because the border
  // lies inside the width and height. The 10 serves a size that isn't in the table.
  const base = baseSizes[size] ?? 10;
  const ringWidth = base / 8;
  const outer = base + 2 * ringWidth;
  const [ring, quarter] = inverted ? [secondaryColor, primaryColor] : [primaryColor, secondaryColor];

  return (
    <View style={[look.holder, { marginTop: top, marginBottom: bottom }]}>
      <Animated.View
        accessible
        accessibilityRole="progressbar"
        accessibilityLabel="Loading"
        style={[
          look.ring,
          {
            width: outer,
            height: outer,
            borderRadius: outer / 2,
            borderWidth: ringWidth,
            borderColor: ring,
            borderBottomColor: quarter,
            transform: [
              { rotate: progress.interpolate({ inputRange: [0, 1], outputRange: ["0deg", "360deg"] }) },
            ],
          },
        ]}
      />
    </View>
  );
};

const look = StyleSheet.create({
  holder: { alignItems: "center", justifyContent: "center" },
  ring: { backgroundColor: "#00000000" },
});
