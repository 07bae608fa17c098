/*
 * Draws an open box with an arrow rising out of its top.
 */
import { Path } from "react-native-svg";
import { IconDrawing, type IconProps } from "./IconDrawing";

export const ShareIcon = (props: IconProps) => (
  <IconDrawing {...props}>
    <Path d="M10 13H7V27H25V13H22" />
    <Path d="M16 20V4M10.5 9.5L16 4L21.5 9.5" />
  </IconDrawing>
);
