import { Path } from "react-native-svg";
import { IconDrawing, type IconProps } from "./IconDrawing";

/** Fifteen seconds ahead. */
export const Forward15Icon = (props: IconProps) => (
  <IconDrawing {...props}>
    <Path d="M16 5.5A10.5 10.5 0 1 0 26 13M16 5.5L12.5 2.5M16 5.5L12.5 9" />
    <Path d="M11.5 13.5L13.5 12V20M21 12H17.5L17 15.5C19.5 14.5 21 15.8 21 17.4C21 19.2 19 20.5 17 19.4" />
  </IconDrawing>
);
