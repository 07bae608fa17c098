import type { View } from "react-native";

/** Tells where a view stands, counted from the app's upper left corner. */
export type MeasurePosition = (
  view: View | null,
  tell: (x: number, y: number, width: number, height: number) => void,
) => void;
