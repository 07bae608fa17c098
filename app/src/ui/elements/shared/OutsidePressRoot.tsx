/** Stand-in: closing the reaction menu on a press beside it. */

import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

/** Encloses the app, so that a press beside an open menu can be told from one inside it. */
export const OutsidePressRoot = ({ children }: { children?: ReactNode }) => (
  <View style={look.root}>{children}</View>
);

const look = StyleSheet.create({ root: { flex: 1 } });
