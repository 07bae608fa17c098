import { use } from "react";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";

/** The room that a bar at the screen's foot leaves under it, at least: a phone's own buttons may lie there. */
export const useFootEdge = (least: number) => {
  const inset = use(SafeAreaInsetsContext)?.bottom ?? 0;
  return inset ? Math.max(least, inset + 4) : least;
};
