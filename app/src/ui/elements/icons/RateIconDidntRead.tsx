/*
 * Draws a closed book with a cross on its cover; `isActive` fills the book grey, while the cross
 * and the page line stay unfilled.
 */
import { Path } from "react-native-svg";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { IconDrawing, type IconProps } from "./IconDrawing";

export const RateIconDidntRead = ({ isActive = false, ...props }: IconProps & { isActive?: boolean }) => (
  <IconDrawing {...props} fill={isActive ? ColorPalette.gray3 : "none"}>
    <Path d="M7 7C7 5.3 8.3 4 10 4H25V28H10C8.3 28 7 26.7 7 25Z" />
    <Path d="M7 25C7 23.3 8.3 22 10 22H25M13 10L19 16M19 10L13 16" fill="none" />
  </IconDrawing>
);
