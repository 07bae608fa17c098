import { G, Path } from "react-native-svg";
import { LineIcon, type LineIconProps } from "./LineIcon";

/** Three people, the middle one in front. */
export const CommunityIcon = (props: LineIconProps) => (
  <LineIcon {...props}>
    <G strokeLinejoin="miter" strokeMiterlimit={10}>
      <Path d="M3.9 6.2A2 2 0 1 0 3.9 2.2A2 2 0 1 0 3.9 6.2Z" />
      <Path d="M12.1 6.2A2 2 0 1 0 12.1 2.2A2 2 0 1 0 12.1 6.2Z" />
      <Path d="M0.8 11.6C0.8 9.1 2 7.6 3.9 7.6S7 9.1 7 11.6Z" />
      <Path d="M9 11.6C9 9.1 10.2 7.6 12.1 7.6S15.2 9.1 15.2 11.6Z" />
      <Path d="M8 9.2A2.2 2.2 0 1 0 8 4.8A2.2 2.2 0 1 0 8 9.2Z" />
      <Path d="M4.4 14.8C4.4 12.2 5.8 10.6 8 10.6S11.6 12.2 11.6 14.8Z" />
    </G>
  </LineIcon>
);
