import { Circle, Path } from "react-native-svg";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { IconDrawing, type IconProps } from "./IconDrawing";

/** The club's stamp: an open book under a weather vane's arrow. */
export const LogoStamp = (props: Omit<IconProps, "color">) => (
  <IconDrawing size={56} {...props} color={ColorPalette.white} strokeSize={1.1}>
    <Circle cx={16} cy={16} r={15} fill={ColorPalette.primary5} stroke="none" />
    <Circle cx={16} cy={16} r={12.8} strokeWidth={0.6} />
    <Path d="M16 14.6C14 13.2 11.6 12.9 8.6 13.1V21.7C11.6 21.5 14 21.8 16 23.2C18 21.8 20.4 21.5 23.4 21.7V13.1C20.4 12.9 18 13.2 16 14.6V23.2M11.8 9H20.2M18 7L20.2 9L18 11" />
  </IconDrawing>
);
