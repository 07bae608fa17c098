/*
 * Lays out strings as rows, each with an optional bullet in front.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { H5 } from "@/ui/elements/text";

type BulletListProps = {
  /**
   * An array even for a single row, since the rows come from `map`.
   */
  children: string[];
  top?: number;
  bottom?: number;
  fontSize?: number;
  useBullet?: boolean;
  /** Style of each row. */
  custom?: StyleProp<ViewStyle>;
};

/**
 * The bullet is 6 points larger than the text, so 22 beside the default 16.
 */
export const BulletList = ({
  children,
  top = 0,
  bottom = 0,
  fontSize = 16,
  useBullet = true,
  custom,
}: BulletListProps) => (
  <View style={{ marginTop: top, marginBottom: bottom }}>
    {children.map((text, index) => (
      <View key={index} style={[styles.row, custom]}>
        {useBullet && <H5 custom={{ fontSize: fontSize + 6 }}>•</H5>}
        <H5 custom={[styles.text, { fontSize }]}>{text}</H5>
      </View>
    ))}
  </View>
);

/**
 * `flexShrink` lets a long text wrap beside its bullet instead of running out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 8, marginBottom: 10 },
  text: { flexShrink: 1 },
});
