/*
 * Draws an outlined bin from a single path, black and 24 wide unless told otherwise.
 */
import Svg, { Path } from "react-native-svg";
import { ColorPalette } from "@/ui/theme/ColorPalette";

/**
 * The path keeps its 24-unit grid whatever the `size`: at 48 the lines are twice as thick too.
 */
type RemoveIconProps = { color?: string; size?: number };

export const RemoveIcon = ({ color = ColorPalette.black, size = 24 }: RemoveIconProps) => (
  <Svg
    width={size}
    height={size}
    viewBox="0 0 24 24"
    fill="none"
    stroke={color}
    strokeWidth={1.5}
    strokeLinecap="round"
    strokeLinejoin="round"
  >
    <Path d="M4 6.5H20M9 6.5V4H15V6.5M6 6.5L7 20H17L18 6.5M10 10.5V16M14 10.5V16" />
  </Svg>
);
