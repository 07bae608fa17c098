/*
 * Draws a filled circle with a white letter shape over it, both laid out in a 56 by 56 box that
 * the SVG scales to `size`.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import Svg, { Circle, Path } from "react-native-svg";
import { ColorPalette } from "@/ui/theme/ColorPalette";

/**
 * A `size` of 28 halves the circle and the letters alike. `fillColor` also shows through the
 * letter's hole, which `evenodd` leaves unpainted.
 */
type RdvnCoinProps = { size?: number; fillColor?: string; wrapperStyle?: StyleProp<ViewStyle> };

/** The club's monogram on a coin. */
export const RdvnCoin = ({ size = 56, fillColor = ColorPalette.primary5, wrapperStyle }: RdvnCoinProps) => (
  <View style={wrapperStyle}>
    <Svg width={size} height={size} viewBox="0 0 56 56" fill="none">
      <Circle cx={28} cy={28} r={28} fill={fillColor} />
      <Path
        fill="white"
        fillRule="evenodd"
        d="M12.25 21.6C13.2 17.6 17 15.8 21.6 15.8H30C35.6 15.8 38.6 18 38.6 21.6C38.6 25.8 35 28.6 29.6 29.2C31.4 33.2 33.6 37.2 37.6 37.2C40 37.2 41.8 36 43 34.2L43.75 34.8C42.2 38.2 39.4 40.2 35.6 40.2C30.2 40.2 27.6 35 25.4 29.6H23.3L21 39.2H16.8L22.2 17.4C17.8 17.4 14.6 18.8 13.2 22ZM26.3 17.4L23.8 28H27.6C32 28 34.4 25.6 34.4 21.8C34.4 18.8 32.6 17.4 29.4 17.4Z"
      />
    </Svg>
  </View>
);
