import { Path } from "react-native-svg";
import { IconDrawing, type IconProps } from "./IconDrawing";

/** A wave of sound. */
export const HearbitsIcon = (props: IconProps) => (
  <IconDrawing {...props}>
    <Path d="M5 13V19M10.5 9V23M16 5V27M21.5 9V23M27 13V19" />
  </IconDrawing>
);
