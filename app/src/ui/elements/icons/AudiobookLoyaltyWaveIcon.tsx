/*
 * Draws eight upright strokes of different lengths with round ends.
 */
import Svg, { Path } from "react-native-svg";
import { ColorPalette } from "@/ui/theme/ColorPalette";

/**
 * Other proportions than the 55 by 33 of the view box don't stretch the wave; it is fitted and
 * centred.
 */
type Props = { width?: number; height?: number; color?: string };

/** The mark of Hearbits: a sound wave. */
export const AudiobookLoyaltyWaveIcon = ({ width = 42, height = 28, color = ColorPalette.black }: Props) => (
  <Svg width={width} height={height} viewBox="0 0 55 33" stroke={color} strokeWidth={4} strokeLinecap="round">
    <Path d="M3 14V19M10 9V24M17 3V30M24 11V22M31 6V27M38 3V30M45 10V23M52 14V19" />
  </Svg>
);
