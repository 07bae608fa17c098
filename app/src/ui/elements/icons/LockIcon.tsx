/*
 * Draws a padlock inside a ring on a 36 by 36 grid, over a half-transparent scribble that comes
 * first so that the lock's lines lie on top.
 */
import { Circle, Path, Rect } from "react-native-svg";
import { JacketSizes, LockIconSizes } from "@/ui/elements/product/jacketSizes";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { PlaceholderDrawing, type PlaceholderIconProps } from "./PlaceholderDrawing";

/**
 * `size` names a jacket size, not points: `LockIconSizes` turns it into the width that
 * `PlaceholderDrawing` takes.
 */
export const LockIcon = ({ size = JacketSizes.XLarge, ...place }: PlaceholderIconProps) => (
  <PlaceholderDrawing {...place} size={LockIconSizes[size]} grid={36} lineWidth={1}>
    <Path
      d="M12.9 18.6L23.1 18.9L12.9 21.6L23.1 22.2L12.9 24.6L23.1 25"
      stroke={ColorPalette.gray2}
      strokeWidth={4.6875}
      opacity={0.5}
    />
    <Circle cx={18} cy={18} r={16.25} />
    <Rect x={10.5} y={16.125} width={15} height={11.25} rx={1.875} />
    <Path d="M13.3125 16.125V12.375A4.6875 4.6875 0 0 1 22.6875 12.375V16.125" />
    <Circle cx={18} cy={20.8125} r={1.40625} />
    <Path d="M18 22.7188V23.5938" />
  </PlaceholderDrawing>
);
