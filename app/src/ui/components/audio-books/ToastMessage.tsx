/*
 * Moves and fades a bar between two resting states, picked by `showIt`. Two animated values carry
 * the motion, and an effect starts a new run whenever the flag or the motion setting changes. The
 * children are mounted when the toast is called and removed only when the way out has finished.
 */
import { type ReactNode, useEffect, useState } from "react";
import { Animated, StyleSheet } from "react-native";
import { nativeDriver } from "@/platform/nativeDriver";
import { useReducedMotion } from "@/platform/reducedMotion";
import { LiveRegion } from "@/ui/elements/shared/LiveRegion";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { dropShadow } from "@/ui/theme/dropShadow";

type ToastMessageProps = { showIt: boolean; children?: ReactNode };

/**
 * `top` is a vertical shift of a bar that is laid out at 0: hidden it sits 20 above that, shown
 * 100 below.
 */
const HIDDEN = { opacity: 0.01, top: -20 };
const SHOWN = { opacity: 1, top: 100 };

/** A short notice that comes down from the top edge. */
export const ToastMessage = ({ showIt, children }: ToastMessageProps) => {
  // Starts hidden even if `showIt` is true at once, so such a toast still comes in.
  const [opacity] = useState(() => new Animated.Value(HIDDEN.opacity));
  const [top] = useState(() => new Animated.Value(HIDDEN.top));
  const isStill = useReducedMotion();
  // Keeps the text until the toast has moved out.
  const [hasWords, setHasWords] = useState(showIt);
  // Set while rendering, so that the words are there before the bar starts to move.
  if (showIt && !hasWords) setHasWords(true);

  useEffect(() => {
    const target = showIt ? SHOWN : HIDDEN;
    const move = (value: Animated.Value, toValue: number, duration: number) =>
      Animated.timing(value, { toValue, duration, useNativeDriver: nativeDriver });
    // With reduced motion the shift takes no time and only the fade is left.
    const moving = Animated.parallel([
      move(opacity, target.opacity, 300),
      move(top, target.top, isStill ? 0 : showIt ? 600 : 300),
    ]);
    // A run that is stopped reports `finished` as false. A toast called back on its way out
    // therefore keeps its words.
    moving.start(({ finished }) => finished && !showIt && setHasWords(false));
    return () => moving.stop();
  }, [showIt, opacity, top, isStill]);

  return (
    <LiveRegion
      pointerEvents={showIt ? "auto" : "none"}
      style={[styles.bar, { opacity, transform: [{ translateY: top }] }]}
    >
      {hasWords && children}
    </LiveRegion>
  );
};

const styles = StyleSheet.create({
  bar: {
    position: "absolute",
    top: 0,
    left: "5%",
    width: "90%",
    minHeight: 40,
    paddingHorizontal: 12,
    paddingVertical: 8,
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 8,
    backgroundColor: ColorPalette.gray1,
    ...dropShadow(ColorPalette.gray1Shadow, { x: 2, y: 2, blur: 8, opacity: 0.2 }),
  },
});
