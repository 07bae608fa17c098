/*
 * Draws a tick in a filled circle. The tick's points are given on a grid of 16 units and scaled to
 * the size, but the stroke width comes from a table, since it grows more slowly than the icon.
 */
import { View } from "react-native";
import Svg, { Circle, Path } from "react-native-svg";
import { ColorPalette } from "@/ui/theme/ColorPalette";

const strokeWidths = { 16: 0.8, 24: 1.1, 32: 1.3 };

type CheckCircleIconProps = { size?: number; fillColor?: string; strokeColor?: string };

export const CheckCircleIcon = ({
  size = 24,
  fillColor = ColorPalette.gray3,
  strokeColor = ColorPalette.white,
}: CheckCircleIconProps) => {
  const strokeWidth = strokeWidths[size as keyof typeof strokeWidths];
  // A size outside the table has no stroke width, and an empty view without dimensions takes the
  // icon's place.
  if (!strokeWidth) return <View />;
  // At size 32 the grid doubles, so the point 12.4231, 5.125 becomes 24.8462, 10.25.
  const at = (x: number, y: number) => `${(x * size) / 16} ${(y * size) / 16}`;
  return (
    <View style={{ width: size, height: size }}>
      <Svg width={size} height={size} viewBox={`0 0 ${size} ${size}`} fill="none">
        <Circle cx={size / 2} cy={size / 2} r={size / 2} fill={fillColor} />
        <Path
          d={`M${at(3.5769, 7.77884)}L${at(6.67305, 10.875)}L${at(12.4231, 5.125)}`}
          stroke={strokeColor}
          strokeWidth={strokeWidth}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </Svg>
    </View>
  );
};
