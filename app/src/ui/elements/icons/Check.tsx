/*
 * Draws a tick as a single stroke with round ends and corners.
 */
import Svg, { Path } from "react-native-svg";
import { ColorPalette } from "@/ui/theme/ColorPalette";

/**
 * The default size equals the view box, so the stroke is then exactly 2 wide.
 */
type CheckProps = { width?: number; height?: number; color?: string };

/** The tick of a chosen box. */
export const Check = ({ width = 14, height = 10, color = ColorPalette.white }: CheckProps) => (
  <Svg width={width} height={height} viewBox="0 0 14 10" fill="none">
    <Path d="M1 5L5 9L13 1" stroke={color} strokeWidth={2} strokeLinecap="round" strokeLinejoin="round" />
  </Svg>
);
