/*
 * Draws three centred lines, each shorter than the one above.
 */
import { Path } from "react-native-svg";
import { IconDrawing, type IconProps } from "./IconDrawing";

export const FilterIcon = (props: IconProps) => (
  <IconDrawing {...props}>
    <Path d="M4 9H28M9 16H23M13.5 23H18.5" />
  </IconDrawing>
);
