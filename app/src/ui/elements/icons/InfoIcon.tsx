/*
 * Draws a ring around a dot and a stem, in the caller's size and colour.
 */
import { Circle, Path } from "react-native-svg";
import { IconDrawing, type IconProps } from "./IconDrawing";

export const InfoIcon = (props: IconProps) => (
  <IconDrawing {...props}>
    <Circle cx={16} cy={16} r={12.5} />
    <Path d="M16 15V22.5M16 9.8V10" />
  </IconDrawing>
);
