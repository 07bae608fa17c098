import type { View } from "react-native";
import { measurePosition } from "@/platform/position";

/** About the height of the header that covers a page's top, and of a bar that covers its foot. */
export const MARGIN = 110;

export const placeOf = (view: View | null) =>
  new Promise<{ top: number; bottom: number }>((resolve) => {
    measurePosition(view, (_left, top, _width, height) => resolve({ top, bottom: top + height }));
  });
