/*
 * Draws a tick as one line, handing its props to `IconDrawing`.
 */
import { Path } from "react-native-svg";
import { IconDrawing, type IconProps } from "./IconDrawing";

export const Checkmark = (props: IconProps) => (
  <IconDrawing {...props}>
    <Path d="M6 17L13 24L26 9" />
  </IconDrawing>
);
