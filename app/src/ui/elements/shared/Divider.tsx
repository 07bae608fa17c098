import { View } from "react-native";
import { ColorPalette } from "@/ui/theme/ColorPalette";

type DividerProps = {
  color?: string;
  paddingTop?: number;
  top?: number;
  bottom?: number;
  left?: number;
  right?: number;
};

export const Divider = ({
  color = ColorPalette.gray2,
  paddingTop = 20,
  top = 20,
  bottom = 20,
  left = 20,
  right = 20,
}: DividerProps) => (
  <View
    style={{
      borderTopWidth: 1,
      borderTopColor: color,
      paddingTop,
      marginTop: top,
      marginBottom: bottom,
      marginLeft: left,
      marginRight: right,
    }}
  />
);
