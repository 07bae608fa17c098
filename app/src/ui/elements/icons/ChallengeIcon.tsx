/*
 * Draws a tick on a medal. The ribbon comes first so that the disc lies over its upper ends.
 */
import { Circle, Path } from "react-native-svg";
import { TabMark, type TabMarkProps } from "./TabMark";

export const ChallengeIcon = (props: TabMarkProps) => (
  <TabMark {...props}>
    <Path d="M10.5 18.5L8.5 28.5L16 24.5L23.5 28.5L21.5 18.5" />
    <Circle cx={16} cy={12} r={8.5} />
    <Path d="M12.2 12.2L15 15L20 9.6" fill="none" />
  </TabMark>
);
