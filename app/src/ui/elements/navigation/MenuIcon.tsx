/*
 * Draws three round-ended bars, the middle one half as long as the others (8 against 16 units),
 * scaled from a 24-unit square to the given size.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import Svg, { Path } from "react-native-svg";

type MenuIconProps = { width?: number; height?: number; color: string; style?: StyleProp<ViewStyle> };

export const MenuIcon = ({ width = 24, height = 24, color, style }: MenuIconProps) => (
  <View style={style}>
    <Svg width={width} height={height} viewBox="0 0 24 24" fill="none">
      <Path
        d="M4 5.6h16M4 12h8M4 18.4h16"
        stroke={color}
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  </View>
);
