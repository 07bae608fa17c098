/*
 * Draws an arrow pointing down, handing its props to `IconDrawing`.
 */
import { Path } from "react-native-svg";
import { IconDrawing, type IconProps } from "./IconDrawing";

export const ArrowDown = (props: IconProps) => (
  <IconDrawing {...props}>
    <Path d="M16 5V27M7 18L16 27L25 18" />
  </IconDrawing>
);
