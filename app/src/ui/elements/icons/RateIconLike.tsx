/*
 * Draws a thumb pointing up, filled yellow when active. `RateIconDislike` has the same outline
 * upside down, so a change of shape belongs in both.
 */
import { Path } from "react-native-svg";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { IconDrawing, type IconProps } from "./IconDrawing";

export const RateIconLike = ({ isActive = false, ...props }: IconProps & { isActive?: boolean }) => (
  <IconDrawing {...props} fill={isActive ? ColorPalette.yellow : "none"}>
    <Path d="M10.5 14L15.2 4.8C17.4 4.8 18.9 6.3 18.9 8.5V12.5H25.2C27 12.5 28.2 14.1 27.8 15.8L25.8 24.6C25.5 26 24.3 27 22.9 27H10.5Z" />
    <Path d="M10.5 14H4.5V27H10.5Z" />
  </IconDrawing>
);
