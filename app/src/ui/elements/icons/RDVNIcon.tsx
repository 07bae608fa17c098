/*
 * Draws an open book under an arrow; the second path refuses the fill, or an active arrowhead
 * would become a solid triangle.
 */
import { Path } from "react-native-svg";
import { TabMark, type TabMarkProps } from "./TabMark";

export const RDVNIcon = (props: TabMarkProps) => (
  <TabMark {...props}>
    <Path d="M16 12.5C13 10.3 8.8 9.8 4 10.2V25.6C8.8 25.2 13 25.8 16 28C19 25.8 23.2 25.2 28 25.6V10.2C23.2 9.8 19 10.3 16 12.5Z" />
    <Path d="M16 12.5V28M9 4.5H23M19.5 1.8L23 4.5L19.5 7.2" fill="none" />
  </TabMark>
);
