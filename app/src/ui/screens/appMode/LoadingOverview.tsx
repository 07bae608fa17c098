/*
 * Holds a cover the size of the window in place until `appLoaded` is first true. Two one-way flags
 * drive it: `isLeaving` starts the exit effect, and `hasLeft`, set when that animation has
 * finished, makes the component render nothing.
 */
import { useEffect, useState } from "react";
import { Animated, Easing, StyleSheet, useWindowDimensions, View } from "react-native";
import { useReducedMotion } from "@/platform/reducedMotion";
import { LogoVnq } from "@/ui/elements/shared/LogoVnq";
import { Spinner } from "@/ui/elements/shared/Spinner";
import { ColorPalette } from "@/ui/theme/ColorPalette";

/** Covers everything while the app loads, then slides up and doesn't come back. */
export const LoadingOverview = ({ appLoaded }: { appLoaded: boolean }) => {
  const { width, height } = useWindowDimensions();
  const [opacity] = useState(() => new Animated.Value(1));
  const [offset] = useState(() => new Animated.Value(0));
  // Starts as `appLoaded`, so a cover mounted after loading begins its exit at once.
  const [isLeaving, setIsLeaving] = useState(appLoaded);
  const [hasLeft, setHasLeft] = useState(false);
  // The exit goes on even if `appLoaded` turns false again meanwhile.
  if (appLoaded && !isLeaving) setIsLeaving(true);

  const isStill = useReducedMotion();

  // biome-ignore lint/correctness/useExhaustiveDependencies: rotating the phone must not restart the exit
  useEffect(() => {
    if (!isLeaving) return;
    // The slide ends last, at 300 + 700 = 1000 ms, 100 ms after the fade. With reduced motion the
    // offset stays 0 and only the fade is seen; otherwise a window 800 high moves the cover to
    // -900.
    const leave = Animated.parallel([
      Animated.timing(opacity, { toValue: 0, duration: 700, delay: 200, useNativeDriver: false }),
      Animated.timing(offset, {
        toValue: isStill ? 0 : -height - 100,
        duration: 700,
        delay: 300,
        easing: Easing.inOut(Easing.ease),
        useNativeDriver: false,
      }),
    ]);
    // Stopping the animation calls back with `finished` false, so unmounting midway doesn't set
    // `hasLeft`.
    leave.start(({ finished }) => finished && setHasLeft(true));
    return () => leave.stop();
  }, [isLeaving]);

  if (hasLeft) return null;
  return (
    <Animated.View
      pointerEvents={isLeaving ? "none" : "auto"}
      aria-hidden={isLeaving}
      style={[styles.overlay, { width, height, opacity, transform: [{ translateY: offset }] }]}
    >
      <View style={styles.logo}>
        <LogoVnq knockout />
      </View>
      <Spinner size="large" top={20} />
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  overlay: {
    position: "absolute",
    top: 0,
    left: 0,
    justifyContent: "center",
    backgroundColor: ColorPalette.primary5,
  },
  logo: { marginTop: 50, flexDirection: "row", justifyContent: "center" },
});
