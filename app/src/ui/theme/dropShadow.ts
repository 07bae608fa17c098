import type { ViewStyle } from "react-native";

/** One shadow for phones and browsers. `color` is a six-digit palette colour, the measures are points. */
export const dropShadow = (
  color: string,
  { x = 0, y = 0, blur = 0, opacity = 1 }: { x?: number; y?: number; blur?: number; opacity?: number },
): Pick<ViewStyle, "boxShadow"> => {
  const alpha = Math.round(opacity * 255)
    .toString(16)
    .padStart(2, "0");
  return { boxShadow: `${x}px ${y}px ${blur}px 0px ${color}${alpha}` };
};
