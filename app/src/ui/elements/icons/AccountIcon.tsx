/*
 * Draws a head above rounded shoulders with a straight lower edge, inside `TabMark`.
 */
import { Circle, Path } from "react-native-svg";
import { TabMark, type TabMarkProps } from "./TabMark";

export const AccountIcon = (props: TabMarkProps) => (
  <TabMark {...props}>
    <Circle cx={16} cy={10.5} r={5.5} />
    <Path d="M5 27.5C5 22 10 19.5 16 19.5S27 22 27 27.5Z" />
  </TabMark>
);
