/*
 * Draws the outline of a heart. `sizes` follows the spread props, so a caller can't replace these
 * four.
 */
import { Path } from "react-native-svg";
import { LineIcon, type LineIconProps } from "./LineIcon";

export const HeartIcon = (props: LineIconProps) => (
  <LineIcon {...props} sizes={[16, 24, 32, 48]}>
    <Path d="M8 14.2C3.4 10.9 1.4 8.5 1.4 5.9C1.4 3.8 3 2.2 5 2.2C6.3 2.2 7.4 2.9 8 4C8.6 2.9 9.7 2.2 11 2.2C13 2.2 14.6 3.8 14.6 5.9C14.6 8.5 12.6 10.9 8 14.2Z" />
  </LineIcon>
);
