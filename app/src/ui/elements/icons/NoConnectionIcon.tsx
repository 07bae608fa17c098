import { Path } from "react-native-svg";
import { IconDrawing, type IconProps } from "./IconDrawing";

/** An open book whose pages send out waves that a stroke cuts off. */
export const NoConnectionIcon = (props: IconProps) => (
  <IconDrawing {...props}>
    <Path d="M16 28C13.5 26 10 25.5 5 25.5V15C10 15 13.5 15.6 16 17.6C18.5 15.6 22 15 27 15V25.5C22 25.5 18.5 26 16 28ZM16 17.6V28" />
    <Path d="M12.4 11.2C14.4 9.4 17.6 9.4 19.6 11.2M9 7.4C13 3.8 19 3.8 23 7.4" />
    <Path d="M24 2L10 13.4" />
  </IconDrawing>
);
