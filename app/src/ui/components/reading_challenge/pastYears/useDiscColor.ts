import { useEffect, useState } from "react";
import { Animated, processColor } from "react-native";
import { ColorPalette } from "@/ui/theme/ColorPalette";

interface Disc {
  /** From the club, which may send none or an invalid colour. */
  colorBg?: string;
  isComplete: boolean;
  isFading: boolean;
}

const locked = ColorPalette.rcChallengeCrusherBgLocked;

/** The colour behind a badge: grey until it is complete, then `colorBg`. It fades if the badge was just earned. */
export const useDiscColor = ({ colorBg, isComplete, isFading }: Disc) => {
  const [share] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!isComplete) return;
    Animated.timing(share, { toValue: 100, duration: isFading ? 170 : 0, useNativeDriver: false }).start();
  }, [share, isComplete, isFading]);
  const isColor = typeof colorBg === "string" && processColor(colorBg) != null;
  return share.interpolate({ inputRange: [0, 100], outputRange: [locked, isColor ? colorBg : locked] });
};
