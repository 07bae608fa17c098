/*
 * Draws a solid triangle, resolving the colour here for the fill while `IconDrawing` resolves it
 * for the line.
 */
import { Path } from "react-native-svg";
import { paletteColor } from "@/ui/theme/paletteColor";
import { IconDrawing, type IconProps } from "./IconDrawing";

export const PlayIcon = ({ color = "black", ...props }: IconProps) => (
  <IconDrawing {...props} color={color} fill={paletteColor(color)}>
    <Path d="M8 5L26 16L8 27Z" />
  </IconDrawing>
);
