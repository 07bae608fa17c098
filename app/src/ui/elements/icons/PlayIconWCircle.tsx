/*
 * Draws a triangle inside a ring, both in outline, as `IconDrawing` fills nothing by default.
 */
import { Circle, Path } from "react-native-svg";
import { IconDrawing, type IconProps } from "./IconDrawing";

export const PlayIconWCircle = (props: IconProps) => (
  <IconDrawing {...props}>
    <Circle cx={16} cy={16} r={12.5} />
    <Path d="M13 10.5L21.5 16L13 21.5Z" />
  </IconDrawing>
);
