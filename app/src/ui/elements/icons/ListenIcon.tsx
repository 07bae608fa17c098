/*
 * Draws headphones; the band refuses `TabMark`'s fill, so an active mark colours the two ear cups
 * alone.
 */
import { Path, Rect } from "react-native-svg";
import { TabMark, type TabMarkProps } from "./TabMark";

export const ListenIcon = (props: TabMarkProps) => (
  <TabMark {...props}>
    <Path d="M5 21V16.5C5 10.1 9.9 5 16 5S27 10.1 27 16.5V21" fill="none" />
    <Rect x={5} y={18} width={5.5} height={9} rx={2} />
    <Rect x={21.5} y={18} width={5.5} height={9} rx={2} />
  </TabMark>
);
