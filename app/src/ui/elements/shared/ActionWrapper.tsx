/*
 * Lays its children out in a centred row with the free space between them; `custom` comes last and
 * so can override the margins and the row itself.
 */
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

type Props = { children?: ReactNode; top?: number; bottom?: number; custom?: StyleProp<ViewStyle> };

/** A row of actions, spread across the width. */
export const ActionWrapper = ({ children, top = 0, bottom = 0, custom }: Props) => (
  <View style={[look.row, { marginTop: top, marginBottom: bottom }, custom]}>{children}</View>
);

const look = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
});
