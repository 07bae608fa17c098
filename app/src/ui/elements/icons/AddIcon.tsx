/*
 * Draws a plus in a circle. `getIconSize` turns the jacket size into the drawing's size, and the
 * remaining props go to `PlaceholderDrawing`.
 */
import { Circle, Path } from "react-native-svg";
import { getIconSize, JacketSizes } from "@/ui/elements/product/jacketSizes";
import { PlaceholderDrawing, type PlaceholderIconProps } from "./PlaceholderDrawing";

export const AddIcon = ({ size = JacketSizes.Large, ...place }: PlaceholderIconProps) => (
  <PlaceholderDrawing {...place} size={getIconSize(size)} grid={32} lineWidth={2}>
    <Circle cx={16} cy={16} r={14.33} />
    <Path d="M10.13 16H21.87M16 10.13V21.87" />
  </PlaceholderDrawing>
);
