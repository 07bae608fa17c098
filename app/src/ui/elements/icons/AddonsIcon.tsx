/*
 * Draws two upright blocks with a common base at y 27 and a third leaning towards them.
 */
import { Path, Rect } from "react-native-svg";
import { TabMark, type TabMarkProps } from "./TabMark";

export const AddonsIcon = (props: TabMarkProps) => (
  <TabMark {...props}>
    <Rect x={4} y={5} width={7} height={22} rx={1.5} />
    <Rect x={11} y={9} width={6.5} height={18} rx={1.5} />
    <Path d="M19.2 10.9L24.2 9.5L28.6 25.3L23.6 26.7Z" />
  </TabMark>
);
