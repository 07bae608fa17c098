import Svg, { Path, Rect } from "react-native-svg";
import { ColorPalette } from "@/ui/theme/ColorPalette";

type ViewIconProps = { color: string };

export const ListIcon = ({ color }: ViewIconProps) => (
  <Svg width={18} height={18} viewBox="0 0 18 18" fill={color}>
    <Rect x={0} y={1} width={18} height={7} rx={2} />
    <Rect x={0} y={10} width={18} height={7} rx={2} />
  </Svg>
);

export const GridIcon = ({ color }: ViewIconProps) => (
  <Svg width={18} height={18} viewBox="0 0 18 18" fill={color}>
    {[0, 10].flatMap((x) =>
      [0, 10].map((y) => <Rect key={`${x}-${y}`} x={x} y={y} width={8} height={8} rx={2} />),
    )}
  </Svg>
);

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
