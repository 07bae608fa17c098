import type { View } from "react-native";

/** Measures a view's size, and its position relative to the app's upper left corner. */
export type MeasurePosition = (
  view: View | null,
  tell: (x: number, y: number, width: number, height: number) => void,
) => void;
