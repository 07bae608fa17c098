/*
 * Draws a thumb pointing down, filled blue when active. Its paths are those of `RateIconLike`
 * turned over: y = 14 there is 32 - 14 = 18 here.
 */
import { Path } from "react-native-svg";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { IconDrawing, type IconProps } from "./IconDrawing";

export const RateIconDislike = ({ isActive = false, ...props }: IconProps & { isActive?: boolean }) => (
  <IconDrawing {...props} fill={isActive ? ColorPalette.blue : "none"}>
    <Path d="M10.5 18L15.2 27.2C17.4 27.2 18.9 25.7 18.9 23.5V19.5H25.2C27 19.5 28.2 17.9 27.8 16.2L25.8 7.4C25.5 6 24.3 5 22.9 5H10.5Z" />
    <Path d="M10.5 18H4.5V5H10.5Z" />
  </IconDrawing>
);
