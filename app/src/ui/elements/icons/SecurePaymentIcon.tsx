/*
 * Draws a solid body and a shackle, whose path is the closed outline of a thin band, so that it
 * can be filled.
 */
import Svg, { Path, Rect } from "react-native-svg";
import { paletteColor } from "@/ui/theme/paletteColor";

/** A padlock. */
export const SecurePaymentIcon = ({ color = "gray5", size = 16 }: { color?: string; size?: number }) => {
  const ink = paletteColor(color);
  // `||` also turns a size of 0 into 16, which the parameter's default would not do.
  return (
    <Svg
      width={size || 16}
      height={size || 16}
      viewBox="0 0 16 16"
      fill={ink}
      stroke={ink}
      strokeWidth={0.5}
      strokeLinejoin="round"
    >
      <Rect x={3} y={7.3} width={10} height={7.7} rx={0.7} />
      <Path d="M4.07 7.3V4.93A3.93 3.93 0 0 1 11.93 4.93V7.3H11.21V4.91A3.21 3.21 0 0 0 4.79 4.91V7.3Z" />
    </Svg>
  );
};
