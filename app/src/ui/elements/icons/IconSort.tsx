/*
 * Draws a down arrow beside three rules of falling length (8.5, 4.5 and 2.5 grid units), in a view
 * that carries the caller's style.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import Svg, { Path } from "react-native-svg";
import { ColorPalette } from "@/ui/theme/ColorPalette";

type IconSortProps = {
  width?: number;
  height?: number;
  color?: string;
  strokeWidth?: number | string;
  wrapperStyle?: StyleProp<ViewStyle>;
};

/**
 * `color` goes to the stroke as given, so it must be a colour value, not a palette token.
 */
export const IconSort = ({
  width = 18,
  height = 16,
  color = ColorPalette.black,
  strokeWidth = "1.5",
  wrapperStyle,
}: IconSortProps) => (
  <View style={wrapperStyle}>
    <Svg
      width={width}
      height={height}
      viewBox="0 0 19 17"
      fill="none"
      stroke={color}
      strokeWidth={strokeWidth}
      strokeLinecap="round"
      strokeLinejoin="round"
    >
      <Path d="M1 13L4 16L7 13M4 0.75V15.25M9.75 1.25H18.25M9.75 5.25H14.25M9.75 9.25H12.25" />
    </Svg>
  </View>
);
