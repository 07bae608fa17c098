/*
 * Draws a square inside a ring, both centred on 16 and left in outline.
 */
import { Circle, Rect } from "react-native-svg";
import { IconDrawing, type IconProps } from "./IconDrawing";

export const StopIconWCircle = (props: IconProps) => (
  <IconDrawing {...props}>
    <Circle cx={16} cy={16} r={12.5} />
    <Rect x={11.5} y={11.5} width={9} height={9} />
  </IconDrawing>
);
