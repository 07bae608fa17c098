/*
 * Draws an arrow pointing right, handing its props to `IconDrawing`.
 */
import { Path } from "react-native-svg";
import { IconDrawing, type IconProps } from "./IconDrawing";

export const ArrowForward = (props: IconProps) => (
  <IconDrawing {...props}>
    <Path d="M5 16H27M18 7L27 16L18 25" />
  </IconDrawing>
);
