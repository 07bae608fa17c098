/*
 * Draws a bin with its lid, handle and two grooves as one path.
 */
import { Path } from "react-native-svg";
import { IconDrawing, type IconProps } from "./IconDrawing";

export const TrashCan = (props: IconProps) => (
  <IconDrawing {...props}>
    <Path d="M5 8.5H27M12 8.5V5H20V8.5M8 8.5L9.5 27H22.5L24 8.5M13.5 13V22.5M18.5 13V22.5" />
  </IconDrawing>
);
