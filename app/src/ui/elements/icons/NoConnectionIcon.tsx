import Svg, { Path } from "react-native-svg";
import { ColorPalette } from "@/ui/theme/ColorPalette";

/** A pulled plug, in the manner of the Readicons. Those come from the club, which is out of reach here. */
export const NoConnectionIcon = ({ size = 80 }: { size?: number }) => (
  <Svg
    width={size}
    height={size}
    viewBox="0 0 64 64"
    fill="none"
    stroke={ColorPalette.black}
    strokeWidth={2.8}
    strokeLinecap="round"
    strokeLinejoin="round"
  >
    <Path d="M11 36C4 36 4 44 8 47C13 51 12 56 6 57" />
    <Path d="M26 30H33M26 42H33" />
    <Path
      d="M14 24H21C25 24 27 27 27 31V41C27 45 25 48 21 48H14C12 48 11 47 11 45V27C11 25 12 24 14 24Z"
      fill={ColorPalette.colorEarnings5}
    />
    <Path d="M55 36C61 36 61 27 57 23C53 19 54 12 60 9" />
    <Path
      d="M52 24H46C42 24 40 27 40 31V41C40 45 42 48 46 48H52C54 48 55 47 55 45V27C55 25 54 24 52 24Z"
      fill={ColorPalette.colorBadgeRepeatAuthor}
    />
    <Path d="M34 9V17M24 12L28 19M44 12L40 19" />
  </Svg>
);
