/*
 * Draws a list of three rows, each a dot and a line, the last line shorter.
 */
import { Path } from "react-native-svg";
import { IconDrawing, type IconProps } from "./IconDrawing";

export const ChaptersIcon = (props: IconProps) => (
  <IconDrawing {...props}>
    <Path d="M5 8H6M5 16H6M5 24H6M11 8H27M11 16H27M11 24H21" />
  </IconDrawing>
);
