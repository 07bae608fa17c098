import { Circle, Path } from "react-native-svg";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { IconDrawing, type IconProps } from "./IconDrawing";

/** The literary magazine's stamp: a quill. */
export const QuilletStamp = (props: Omit<IconProps, "color">) => (
  <IconDrawing size={56} {...props} color={ColorPalette.black} strokeSize={1.1}>
    <Circle cx={16} cy={16} r={15} fill={ColorPalette.quilletPrimary} stroke="none" />
    <Circle cx={16} cy={16} r={12.8} strokeWidth={0.6} />
    <Path d="M11 23C12 16 16 9.6 22.4 8.2C22.8 14 19.4 19 13 20.2" fill={ColorPalette.white} />
    <Path d="M9.6 24.4C11.6 19.6 14.6 15.6 18.6 12.4M15.6 19.2L15.2 15.6" />
  </IconDrawing>
);
