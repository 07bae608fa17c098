import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import Svg from "react-native-svg";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { paletteColor } from "@/ui/theme/paletteColor";

export type IconProps = {
  /** Edge of the square; `width` and `height` win over it. */
  size?: number;
  width?: number;
  height?: number;
  /** A palette token or a colour value. */
  color?: string;
  /** Stroke width on the drawing's 32 by 32 grid. */
  strokeSize?: number;
  top?: number;
  bottom?: number;
  left?: number;
  right?: number;
  style?: StyleProp<ViewStyle>;
};

type Props = IconProps & { fill?: string; children: ReactNode };

/** The grid on which the whole icon set is drawn: 32 by 32, round line ends and corners, one line weight. */
export const IconDrawing = ({
  size = 24,
  width = size,
  height = size,
  color = ColorPalette.black,
  strokeSize = lineWeight(Math.min(width, height)),
  top,
  bottom,
  left,
  right,
  style,
  fill = "none",
  children,
}: Props) => (
  <Svg
    width={width}
    height={height}
    viewBox="0 0 32 32"
    fill={fill}
    stroke={paletteColor(color)}
    strokeWidth={strokeSize}
    strokeLinecap="round"
    strokeLinejoin="round"
    style={[{ marginTop: top, marginBottom: bottom, marginLeft: left, marginRight: right }, style]}
  >
    {children}
  </Svg>
);

/** The line's weight in points grows far slower than the drawing, so small and large icons sit well together. */
const lineWeight = (size: number) => ((0.9 + size * 0.02) * 32) / size;
