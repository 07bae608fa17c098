import { Path } from "react-native-svg";
import { IconDrawing, type IconProps } from "./IconDrawing";

/** The moon. */
export const SleepIcon = (props: IconProps) => (
  <IconDrawing {...props}>
    <Path d="M26 18.5A11 11 0 1 1 13.5 6A8.6 8.6 0 0 0 26 18.5Z" />
  </IconDrawing>
);
