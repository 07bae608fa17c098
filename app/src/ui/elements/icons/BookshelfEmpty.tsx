/*
 * Draws a shelf line with two upright outlines and one slanting stroke above it.
 */
import { Path } from "react-native-svg";
import { IconDrawing, type IconProps } from "./IconDrawing";

export const BookshelfEmpty = (props: IconProps) => (
  <IconDrawing {...props}>
    <Path d="M4 26H28" />
    <Path d="M7 26V8H12V26" />
    <Path d="M12 26V12H17V26" />
    <Path d="M19.2 13L23.6 11.8L27.4 25.4" />
  </IconDrawing>
);
