/*
 * Draws a radio circle with its label as one pressable row. The parent owns the choice: a press
 * only reports it, and the circle fills when `isActive` comes back true.
 */
import type { ReactNode } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { P1Alt } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

/**
 * The argument is always true, since pressing a picked option again doesn't unpick it.
 */
type RadioButtonProps = { action: (isPicked: true) => void; isActive: boolean; children?: ReactNode };

export const RadioButton = ({ action, isActive, children }: RadioButtonProps) => (
  <Pressable
    accessibilityRole="radio"
    aria-checked={isActive}
    hitSlop={12}
    onPress={() => action(true)}
    style={styles.row}
  >
    <View style={[styles.circle, isActive && styles.activeCircle]} />
    <P1Alt custom={styles.label}>{children}</P1Alt>
  </Pressable>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 8 },
  circle: { width: 20, height: 20, borderRadius: 10, borderWidth: 1, borderColor: ColorPalette.gray2 },
  activeCircle: { borderWidth: 6, borderColor: ColorPalette.primary5 },
  label: { flexShrink: 1 },
});
