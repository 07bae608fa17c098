/*
 * Draws two crossing diagonals, handing its props to `IconDrawing`.
 */
import { Path } from "react-native-svg";
import { IconDrawing, type IconProps } from "./IconDrawing";

export const CloseX = (props: IconProps) => (
  <IconDrawing {...props}>
    <Path d="M7 7L25 25M25 7L7 25" />
  </IconDrawing>
);
