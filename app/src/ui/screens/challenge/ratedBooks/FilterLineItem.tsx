/*
 * Draws one choice of a radio group, with an optional icon, its text and a checkmark when active.
 * It holds no state: the parent passes isActive and has to change it in response to action.
 */
import type { ReactNode } from "react";
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Checkmark } from "@/ui/elements/icons/Checkmark";
import { P1Alt } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

type Props = {
  icon?: ReactNode;
  copy: string;
  customWrapperStyle?: StyleProp<ViewStyle>;
  action: () => void;
  isActive: boolean;
};

/**
 * The active state shows in three ways that must agree: aria-checked for screen readers, bold text
 * and the checkmark. Pressing the active line calls action again.
 */
export const FilterLineItem = ({ icon = null, copy, customWrapperStyle, action, isActive }: Props) => (
  <Pressable
    accessibilityRole="radio"
    accessibilityLabel={copy}
    aria-checked={isActive}
    onPress={action}
    style={[styles.line, customWrapperStyle]}
  >
    {icon}
    <View style={styles.copy}>
      <P1Alt bold={isActive}>{copy}</P1Alt>
    </View>
    {isActive && <Checkmark color={ColorPalette.primary5} />}
  </Pressable>
);

const styles = StyleSheet.create({
  line: { flexDirection: "row", alignItems: "center", gap: 8, minHeight: 52 },
  copy: { flex: 1 },
});
