import { use } from "react";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";

/** The bottom padding of a bar at the screen's bottom: `least`, or more if the phone's navigation bar lies there. */
export const useFootEdge = (least: number) => {
  const inset = use(SafeAreaInsetsContext)?.bottom ?? 0;
  return inset ? Math.max(least, inset + 4) : least;
};
