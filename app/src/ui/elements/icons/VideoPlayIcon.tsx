import { Path } from "react-native-svg";
import { IconDrawing, type IconProps } from "./IconDrawing";

/** A triangle that leaves room at its right, where its point would look too heavy. */
export const VideoPlayIcon = (props: IconProps) => (
  <IconDrawing {...props} fill={props.color ?? "black"}>
    <Path d="M3 5L22 16L3 27Z" />
  </IconDrawing>
);
