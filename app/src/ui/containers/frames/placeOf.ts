import type { View } from "react-native";
import { measurePosition } from "@/platform/position";

/** The page's header covers about as much of its top, and a bar of its foot. */
export const MARGIN = 110;

export const placeOf = (view: View | null) =>
  new Promise<{ top: number; bottom: number }>((resolve) => {
    measurePosition(view, (_left, top, _width, height) => resolve({ top, bottom: top + height }));
  });
