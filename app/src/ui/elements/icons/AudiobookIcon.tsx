/*
 * Draws headphones in a padded round box whose margins and extra styles come from the caller.
 * `fill` wins over `color`, and gray is used when neither is given.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import Svg, { Path, Rect } from "react-native-svg";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { paletteColor } from "@/ui/theme/paletteColor";

type AudiobookIconProps = {
  /**
   * The size of the drawing alone. The padding of 4 on each side makes the box 8 larger, so 36
   * gives 44.
   */
  size?: number;
  /** A palette token or a colour value. `Button` passes its colour as `color`. */
  fill?: string;
  color?: string;
  /**
   * Used as it is, without `paletteColor`, so it has to be a colour value.
   */
  backgroundColor?: string;
  top?: number;
  bottom?: number;
  left?: number;
  right?: number;
  /**
   * Applied last, so it can override the padding, the rounding and the margins.
   */
  custom?: StyleProp<ViewStyle>;
};

/** Headphones on a disc. */
export const AudiobookIcon = ({
  size = 36,
  color = ColorPalette.gray5,
  fill = color,
  backgroundColor,
  top = 0,
  bottom = 0,
  left = 0,
  right = 0,
  custom,
}: AudiobookIconProps) => (
  <View
    style={[
      { padding: 4, borderRadius: size * 2, backgroundColor },
      { marginTop: top, marginBottom: bottom, marginLeft: left, marginRight: right },
      custom,
    ]}
  >
    <Svg width={size} height={size} viewBox="0 0 32 32" fill={paletteColor(fill)}>
      <Path d="M3 20V17C3 9.5 8.8 4 16 4S29 9.5 29 17V20H26V17C26 11.2 21.6 7 16 7S6 11.2 6 17V20Z" />
      <Rect x={5} y={17} width={6} height={12} rx={3} />
      <Rect x={21} y={17} width={6} height={12} rx={3} />
    </Svg>
  </View>
);
