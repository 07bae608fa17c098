/*
 * Draws a wordmark as a single vector path and presents it to screen readers as one labelled
 * image. The outlines are closed one by one, so they can be joined into one string and share one
 * fill. They stand in a constant below the component, which works because the component reads it
 * only when it renders, after the module has loaded.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import Svg, { Path } from "react-native-svg";
import { ColorPalette } from "@/ui/theme/ColorPalette";

/**
 * `knockout` swaps the black fill for off-white; `custom` styles the surrounding view and doesn't
 * scale the drawing.
 */
type Props = { knockout?: boolean; custom?: StyleProp<ViewStyle> };

/**
 * The view box has the same measures as the drawing, so one unit of the path is one unit of
 * layout. Keep the ratio of 187 to 24 when resizing, or empty space appears on two sides.
 */
export const LogoVnq = ({ knockout = false, custom }: Props) => (
  <View style={custom} accessible accessibilityRole="image" accessibilityLabel="Readvane">
    <Svg width={187} height={24} viewBox="0 0 187 24" fill="none">
      <Path d={letterforms} fill={knockout ? ColorPalette.offWhite1 : ColorPalette.black} />
    </Svg>
  </View>
);

/** Stencilled capitals: one outline a stroke, from left to right. */
const letterforms = [
  "M0 0H4.6C4.05 5 4.05 19 4.6 24H0C0.55 19 0.55 5 0 0Z",
  "M5.7 0H11.6C16.8 0 19.4 2.7 19.4 6.5C19.4 10.4 16.6 13.1 11.6 13.1H5.7L5.7 11.4H10C13.2 11.4 14.4 9.5 14.4 6.5C14.4 3.6 13.2 1.7 10 1.7H5.7Z",
  "M8.9 14.4H14L20.9 24H15.2Z",
  "M24 0H28.6C28.05 5 28.05 17 28.3 22.3H34.2C37 22.3 38.9 21.2 40 18.2L40 24H24C24.55 19 24.55 5 24 0Z",
  "M29.7 0H39.4L39.4 5.2C38.2 2.6 36.4 1.7 33.6 1.7H29.7Z",
  "M29.7 11.1H37L37 12.8H29.7Z",
  "M51.7 0H53.6L44.6 24H42.4Z",
  "M54.8 0H56.3L66.4 24H60.8L53.1 4.6Z",
  "M49.1 16.2H56.2L56.9 17.9H48.5Z",
  "M69.6 0H74.2C73.65 5 73.65 19 74.2 24H69.6C70.15 19 70.15 5 69.6 0Z",
  "M75.3 0H80C87.4 0 91.8 4.7 91.8 12C91.8 19.3 87.4 24 80 24H75.3L75.3 22.3H79C84.4 22.3 86.6 18.6 86.6 12C86.6 5.4 84.4 1.7 79 1.7H75.3Z",
  "M93.6 0H99.2L106.9 19.4L105.2 24H103.7Z",
  "M115.4 0H117.6L108.3 24H106.4Z",
  "M126.9 0H128.8L119.8 24H117.6Z",
  "M130 0H131.5L141.6 24H136L128.3 4.6Z",
  "M124.3 16.2H131.4L132.1 17.9H123.7Z",
  "M144.8 0H150.4L167.2 24H163L146.8 3.4L146.8 24H144.8Z",
  "M165.2 0H167.2L167.2 21.6L165.2 18.8Z",
  "M171 0H175.6C175.05 5 175.05 17 175.3 22.3H181.2C184 22.3 185.9 21.2 187 18.2L187 24H171C171.55 19 171.55 5 171 0Z",
  "M176.7 0H186.4L186.4 5.2C185.2 2.6 183.4 1.7 180.6 1.7H176.7Z",
  "M176.7 11.1H184L184 12.8H176.7Z",
].join("");
