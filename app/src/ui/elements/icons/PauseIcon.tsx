/*
 * Draws two thick bars; a caller's `strokeSize` replaces the 5.
 */
import { Path } from "react-native-svg";
import { IconDrawing, type IconProps } from "./IconDrawing";

export const PauseIcon = (props: IconProps) => (
  <IconDrawing strokeSize={5} {...props}>
    <Path d="M10 6V26M22 6V26" />
  </IconDrawing>
);
