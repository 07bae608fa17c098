import { Path } from "react-native-svg";
import { IconDrawing, type IconProps } from "./IconDrawing";

/** Points down; up while what it opens is expanded. */
export const ArrowDropdown = ({ isExpanded = false, ...props }: IconProps & { isExpanded?: boolean }) => (
  <IconDrawing {...props}>
    <Path d={isExpanded ? "M7 20.5L16 11.5L25 20.5" : "M7 11.5L16 20.5L25 11.5"} />
  </IconDrawing>
);
