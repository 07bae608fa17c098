import { Circle, Path } from "react-native-svg";
import { IconDrawing, type IconProps } from "./IconDrawing";

/** A download that waits for the connection. */
export const DownloadPausedIcon = (props: IconProps) => (
  <IconDrawing {...props}>
    <Circle cx={16} cy={16} r={12.5} />
    <Path d="M13 11V21M19 11V21" />
  </IconDrawing>
);
