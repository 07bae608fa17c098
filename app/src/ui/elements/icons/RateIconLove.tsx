/*
 * Draws a heart as one closed path from its lower point; `isActive` fills it pink, and the line
 * keeps the caller's colour.
 */
import { Path } from "react-native-svg";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { IconDrawing, type IconProps } from "./IconDrawing";

export const RateIconLove = ({ isActive = false, ...props }: IconProps & { isActive?: boolean }) => (
  <IconDrawing {...props} fill={isActive ? ColorPalette.pink : "none"}>
    <Path d="M16 27C7 21 4 16.6 4 12.2C4 8.4 6.9 5.7 10.3 5.7C12.7 5.7 14.9 7 16 9.2C17.1 7 19.3 5.7 21.7 5.7C25.1 5.7 28 8.4 28 12.2C28 16.6 25 21 16 27Z" />
  </IconDrawing>
);
