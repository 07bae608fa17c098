/*
 * Draws the marks for a list and a grid as filled bars and squares, with a shared frame that picks
 * their colour by `isActive`.
 */
import type { ReactNode } from "react";
import Svg, { Rect } from "react-native-svg";
import { ColorPalette } from "@/ui/theme/ColorPalette";

type ViewIconProps = { size?: number; isActive?: boolean };

/**
 * The view box runs from -3 to 21, which leaves a margin of 3 around shapes drawn from 0 to 18.
 */
const ViewIcon = ({ size = 24, isActive = false, children }: ViewIconProps & { children: ReactNode }) => (
  <Svg
    width={size}
    height={size}
    viewBox="-3 -3 24 24"
    fill={isActive ? ColorPalette.primary5 : ColorPalette.gray4}
  >
    {children}
  </Svg>
);

export const IconList = (props: ViewIconProps) => (
  <ViewIcon {...props}>
    <Rect x={0} y={1} width={18} height={7} rx={2} />
    <Rect x={0} y={10} width={18} height={7} rx={2} />
  </ViewIcon>
);

/**
 * Squares of 8 at 0 and 10 leave a gap of 2 and end at 18.
 */
export const IconGrid = (props: ViewIconProps) => (
  <ViewIcon {...props}>
    {[0, 10].flatMap((x) =>
      [0, 10].map((y) => <Rect key={`${x}-${y}`} x={x} y={y} width={8} height={8} rx={2} />),
    )}
  </ViewIcon>
);
