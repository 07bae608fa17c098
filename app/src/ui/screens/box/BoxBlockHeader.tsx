import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Label2 } from "@/ui/elements/text";

/** The label of a block of the box, with an optional link at its right. */
export const BoxBlockHeader = ({ title, children }: { title: string; children?: ReactNode }) => (
  <View style={styles.row}>
    <Label2 accessibilityRole="header" custom={styles.title}>
      {title}
    </Label2>
    {children}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: 12 },
  title: { flexShrink: 1 },
});
