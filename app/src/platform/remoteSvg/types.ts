import type { StyleProp, ViewStyle } from "react-native";

export type RemoteSvgProps = {
  uri: string;
  /** Points, with or without the unit "px", or a share of the parent. */
  width: string | number;
  height: string | number;
  style?: StyleProp<ViewStyle>;
};
