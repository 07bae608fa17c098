/*
 * Shows a centered message in a grey box.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { P2Alt } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

type SimpleMessageBlockProps = {
  message: string;
  /**
   * Left out, the margins are 0 above and below and 20 at either side.
   */
  top?: number;
  bottom?: number;
  left?: number;
  right?: number;
  /**
   * Applied last, so it wins over the margins and the box's own padding and color.
   */
  custom?: StyleProp<ViewStyle>;
};

export const SimpleMessageBlock = ({
  message,
  top = 0,
  bottom = 0,
  left = 20,
  right = 20,
  custom,
}: SimpleMessageBlockProps) => (
  <View
    style={[
      styles.box,
      { marginTop: top, marginBottom: bottom, marginLeft: left, marginRight: right },
      custom,
    ]}
  >
    <P2Alt center>{message}</P2Alt>
  </View>
);

const styles = StyleSheet.create({
  box: { padding: 20, borderRadius: 8, backgroundColor: ColorPalette.gray1 },
});
