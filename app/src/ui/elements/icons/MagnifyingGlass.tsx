/*
 * Draws a ring with a short handle towards the lower right, on a 16 by 16 grid.
 */
import Svg, { Circle, Path } from "react-native-svg";
import { type ColorName, ColorPalette } from "@/ui/theme/ColorPalette";

/**
 * `color` is a key of the palette, so a raw colour value does not fit.
 */
type MagnifyingGlassProps = { size?: number; color?: ColorName };

export const MagnifyingGlass = ({ size = 16, color = "gray4" }: MagnifyingGlassProps) => (
  <Svg
    width={size}
    height={size}
    viewBox="0 0 16 16"
    fill="none"
    stroke={ColorPalette[color]}
    strokeWidth={1.5}
    strokeLinecap="round"
    strokeLinejoin="round"
  >
    <Circle cx={7} cy={7} r={4.25} />
    <Path d="M10.0607 10.5L13.2426 13.682" />
  </Svg>
);
