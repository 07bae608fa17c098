import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { H2 } from "@/ui/elements/text";

/** A month without a box: what became of it, and when the next one is due. */
export const NextMonth = ({ label, children }: { label?: string; children: ReactNode }) => (
  <View style={look.column}>
    <H2 center accessibilityRole="header">
      See you in {label ?? "a month"}
    </H2>
    {children}
  </View>
);

const look = StyleSheet.create({
  column: { flex: 1, alignItems: "center", justifyContent: "center", gap: 8, padding: 20 },
});
