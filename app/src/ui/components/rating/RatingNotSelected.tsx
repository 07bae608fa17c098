import { type StyleProp, View, type ViewStyle } from "react-native";
import Svg, { Path } from "react-native-svg";
import { ColorPalette } from "@/ui/theme/ColorPalette";

type RatingNotSelectedProps = { size?: number; customWrapperStyles?: StyleProp<ViewStyle> };

/** A closed book with a check mark: the member may have read it and has not rated it. */
export const RatingNotSelected = ({ size = 24, customWrapperStyles }: RatingNotSelectedProps) => (
  <View style={customWrapperStyles}>
    <Svg
      width={size}
      height={size}
      viewBox="0 0 24 24"
      fill="none"
      stroke={ColorPalette.black}
      strokeWidth={1.5}
    >
      <Path d="M5 1.5H20V22.5H5A1 1 0 0 1 4 21.5V2.5A1 1 0 0 1 5 1.5Z" />
      <Path d="M8.5 12.2L11 14.7L15.8 9.5" strokeLinecap="round" strokeLinejoin="round" />
    </Svg>
  </View>
);
