import { Circle, Path } from "react-native-svg";
import { TabMark, type TabMarkProps } from "./TabMark";

export const RDVNIconNew = (props: TabMarkProps) => (
  <TabMark {...props}>
    <Circle cx={16} cy={16} r={12.5} />
    <Path d="M16 14.6C14 13.2 11.6 12.9 8.6 13.1V21.7C11.6 21.5 14 21.8 16 23.2C18 21.8 20.4 21.5 23.4 21.7V13.1C20.4 12.9 18 13.2 16 14.6V23.2M11.8 9H20.2M18 7L20.2 9L18 11" />
  </TabMark>
);
