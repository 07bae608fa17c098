import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import Svg from "react-native-svg";
import { ColorPalette } from "@/ui/theme/ColorPalette";

export type LineIconSize = 16 | 24 | 32 | 48;

export type LineIconProps = {
  size?: LineIconSize;
  strokeColor?: string;
  fillColor?: string;
  wrapperStyle?: StyleProp<ViewStyle>;
};

/** Lines do not grow with the drawing: each size has its own weight. */
const weights: Record<LineIconSize, number> = { 16: 0.8, 24: 1.1, 32: 1.3, 48: 1.6 };

type Props = LineIconProps & { sizes?: LineIconSize[]; children: ReactNode };

/** The frame of the four line icons, drawn on a 16 by 16 grid. At other sizes than theirs they draw nothing. */
export const LineIcon = ({
  size = 16,
  strokeColor = ColorPalette.black,
  fillColor = ColorPalette.white,
  wrapperStyle,
  sizes = [16, 24, 32],
  children,
}: Props) =>
  sizes.includes(size) ? (
    <View style={wrapperStyle}>
      <Svg
        width={size}
        height={size}
        viewBox="0 0 16 16"
        fill={fillColor}
        stroke={strokeColor}
        strokeWidth={(weights[size] * 16) / size}
        strokeLinecap="round"
        strokeLinejoin="round"
      >
        {children}
      </Svg>
    </View>
  ) : null;
