import { G, Path } from "react-native-svg";
import { LineIcon, type LineIconProps } from "./LineIcon";

/** A studio microphone in its cradle. */
export const PodcastIcon = (props: LineIconProps) => (
  <LineIcon {...props}>
    <Path d="M5.4 3.8C5.4 2.4 6.6 1.2 8 1.2S10.6 2.4 10.6 3.8V7.4C10.6 8.8 9.4 10 8 10S5.4 8.8 5.4 7.4Z" />
    <Path d="M5.4 3.7H7" />
    <Path d="M9 3.7H10.6" />
    <Path d="M5.4 5.3H7" />
    <Path d="M9 5.3H10.6" />
    <Path d="M5.4 7H10.6" />
    <Path d="M3 6.8V7.4C3 10.1 5.2 12.2 8 12.2S13 10.1 13 7.4V6.8" fill="none" />
    <G strokeLinejoin="miter" strokeMiterlimit={10}>
      <Path d="M8 12.2V14.8" />
      <Path d="M5.2 14.8H10.8" />
    </G>
  </LineIcon>
);
