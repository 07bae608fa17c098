/*
 * Gives an icon or other child a square touch area, 40 points wide unless told otherwise, with the
 * child centred; the label is required because an icon has no text for a screen reader.
 */
import type { ReactNode } from "react";
import { StyleSheet, TouchableOpacity } from "react-native";

type ControlButtonProps = {
  accessibilityLabel: string;
  onPress: () => void;
  size?: number;
  children: ReactNode;
};

export const ControlButton = ({ accessibilityLabel, onPress, size = 40, children }: ControlButtonProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={accessibilityLabel}
    onPress={onPress}
    style={[styles.button, { width: size, height: size }]}
  >
    {children}
  </TouchableOpacity>
);

const styles = StyleSheet.create({ button: { alignItems: "center", justifyContent: "center" } });
