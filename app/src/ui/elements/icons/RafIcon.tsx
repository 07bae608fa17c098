/*
 * Draws the same hand twice inside `LineIcon`, the second time mirrored, with two short sparks
 * above.
 */
import { G, Path } from "react-native-svg";
import { LineIcon, type LineIconProps } from "./LineIcon";

/** Two raised hands in a high five. */
export const RafIcon = (props: LineIconProps) => (
  <LineIcon {...props}>
    <Path d="M6.6 0.9L7.1 2.1" />
    <Path d="M9.4 0.9L8.9 2.1" />
    <G transform="translate(2.6 3.1) rotate(14)">
      <Hand />
    </G>
    <G transform="translate(13.4 3.1) scale(-1 1) rotate(14)">
      <Hand />
    </G>
  </LineIcon>
);

/**
 * One hand in its own coordinates. The two offsets, 2.6 and 13.4, add up to 16, which keeps the
 * pair symmetric about x = 8.
 */
const Hand = () => (
  <>
    <Path d="M1.6 12V9.6L-0.9 6.6C-1.5 5.7 -0.5 4.9 0.2 5.6L1 6.5V1.9C1 0.9 2.4 0.9 2.4 1.9V1.1C2.4 0.1 3.8 0.1 3.8 1.1V1.7C3.8 0.7 5.2 0.7 5.2 1.7V8.4C5.2 9.2 4.9 9.7 4.6 10.2V12" />
    <Path d="M2.4 1.9V5" />
    <Path d="M3.8 1.7V5" />
    <Path d="M1 6.5L1.6 7.2" />
  </>
);
