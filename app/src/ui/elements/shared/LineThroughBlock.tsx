/*
 * Strikes a price out with a thin view laid across the text, and gives screen readers "Was" before
 * the price, since the line itself can't be heard.
 */
import { StyleSheet, Text, View } from "react-native";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { styles as textStyles } from "@/ui/theme/textStyles";

/**
 * The keys are the permitted values of `size`; "p" stands for the `p1` style.
 */
const sizes = { p2Alt: textStyles.p2Alt, p1Alt: textStyles.p1Alt, p: textStyles.p1 };

interface LineThroughBlockProps {
  text: string;
  size?: keyof typeof sizes;
  right?: number;
}

/** A former price, struck through. */
export const LineThroughBlock = ({ text, size = "p2Alt", right = 0 }: LineThroughBlockProps) => (
  <View style={{ marginRight: right }}>
    <Text accessibilityLabel={`Was ${text}`} style={[sizes[size], styles.text]}>
      {text}
    </Text>
    <View style={styles.rule} />
  </View>
);

/**
 * The line ends at the middle of the box: in one 20 high it covers 9 to 10.
 */
const styles = StyleSheet.create({
  text: { color: ColorPalette.gray4, textAlign: "right" },
  rule: {
    position: "absolute",
    left: 0,
    right: 0,
    top: "50%",
    height: 1,
    marginTop: -1,
    backgroundColor: ColorPalette.gray4,
  },
});
