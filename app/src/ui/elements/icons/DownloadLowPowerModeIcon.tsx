/*
 * Draws an arrow pointing down inside a dashed circle.
 */
import Svg, { Circle, Path } from "react-native-svg";
import { ColorPalette } from "@/ui/theme/ColorPalette";

type Props = { size?: number; color?: string };

/**
 * The stroke scales with the size: at 30 it is 1.125 × 30 / 24, about 1.4 wide.
 */
export const DownloadLowPowerModeIcon = ({ size = 30, color = ColorPalette.gray2 }: Props) => (
  <Svg
    width={size}
    height={size}
    viewBox="0 0 24 24"
    fill="none"
    stroke={color}
    strokeWidth={1.125}
    strokeLinecap="round"
    strokeLinejoin="round"
  >
    <Circle cx={12} cy={12} r={11.0625} strokeDasharray={[2.25, 2.25]} strokeDashoffset={1.125} />
    <Path d="M12 15.9375V8.0625M15.75 12.75L12 16.5L8.25 12.75" />
  </Svg>
);
