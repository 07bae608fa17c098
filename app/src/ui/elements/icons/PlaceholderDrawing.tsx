import type { ReactNode } from "react";
import Svg from "react-native-svg";
import type { JacketSize } from "@/ui/elements/product/jacketSizes";
import { ColorPalette } from "@/ui/theme/ColorPalette";

export type PlaceholderIconProps = {
  color?: string;
  size?: JacketSize;
  top?: number;
  right?: number;
  bottom?: number;
  left?: number;
};

type PlaceholderDrawingProps = Omit<PlaceholderIconProps, "size"> & {
  /** The width and height on the screen, and of the grid that the lines are drawn on. */
  size: number;
  grid: number;
  lineWidth: number;
  children: ReactNode;
};

/** The frame of the icons that stand in an empty place for a book. */
export const PlaceholderDrawing = ({
  color = ColorPalette.gray4,
  size,
  grid,
  lineWidth,
  top = 0,
  right = 0,
  bottom = 0,
  left = 0,
  children,
}: PlaceholderDrawingProps) => (
  <Svg
    width={size}
    height={size}
    viewBox={`0 0 ${grid} ${grid}`}
    fill="none"
    stroke={color}
    strokeWidth={lineWidth}
    strokeLinecap="round"
    strokeLinejoin="round"
    style={[{ marginTop: top, marginRight: right, marginBottom: bottom, marginLeft: left }]}
  >
    {children}
  </Svg>
);
