/*
 * Draws three dots in a column from fill alone: `strokeSize` is 0 and follows the spread, so a
 * caller's weight has no effect.
 */
import { Circle } from "react-native-svg";
import { paletteColor } from "@/ui/theme/paletteColor";
import { IconDrawing, type IconProps } from "./IconDrawing";

export const ThreeDots = ({ color = "black", ...props }: IconProps) => (
  <IconDrawing {...props} color={color} fill={paletteColor(color)} strokeSize={0}>
    <Circle cx={16} cy={6} r={2.5} />
    <Circle cx={16} cy={16} r={2.5} />
    <Circle cx={16} cy={26} r={2.5} />
  </IconDrawing>
);
