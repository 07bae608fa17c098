/*
 * Draws a count and its total in a small bordered tag, with colours chosen by `style`.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { P3 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

/**
 * These keys are also the values that `style` accepts, as its type is derived from them, so adding
 * an entry here allows a new one.
 */
const colours = {
  "open-response": { border: ColorPalette.gray4, text: ColorPalette.gray5 },
  hearbits: { border: ColorPalette.colorEarnings5, text: ColorPalette.black },
  "reading-challenge": { border: ColorPalette.gray2, text: ColorPalette.black },
};

type CounterProps = {
  count: number;
  total?: number;
  style?: keyof typeof colours;
  /**
   * Applied last, so it can override the tag's look, including the border colour.
   */
  custom?: StyleProp<ViewStyle>;
};

/** A count and its total, such as "2/5". */
export const Counter = ({ count, total, style = "open-response", custom }: CounterProps) => (
  <View style={[look.tag, { borderColor: colours[style].border }, custom]}>
    <P3 custom={{ color: colours[style].text }}>{`${count}/${total}`}</P3>
  </View>
);

const look = StyleSheet.create({
  tag: {
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderWidth: 1,
    borderRadius: 4,
    backgroundColor: ColorPalette.white,
  },
});
