/*
 * Draws an open book inside a ring; `TabMark` chooses the colours, and its active fill applies to
 * both shapes.
 */
import { Circle, Path } from "react-native-svg";
import { TabMark, type TabMarkProps } from "./TabMark";

export const RDVNIconNew = (props: TabMarkProps) => (
  <TabMark {...props}>
    <Circle cx={16} cy={16} r={12.5} />
    <Path d="M16 12.3C13.8 10.8 11.2 10.5 8 10.7V20.6C11.2 20.4 13.8 20.8 16 22.4C18.2 20.8 20.8 20.4 24 20.6V10.7C20.8 10.5 18.2 10.8 16 12.3V22.4" />
  </TabMark>
);
