import type { ViewStyle } from "react-native";

/** The width of a field in its row. Two "half" fields share a row equally. */
export type FieldSize = "full" | "half";

// A browser would give all fields of a column the same height if they could shrink below their content.
export const fieldSizeStyles: Record<FieldSize, ViewStyle> = {
  full: { flex: 1, minHeight: "auto" },
  half: { flex: 2, minHeight: "auto" },
};
