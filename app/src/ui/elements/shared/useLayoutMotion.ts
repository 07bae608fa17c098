import { LayoutAnimation } from "react-native";
import { useReducedMotion } from "@/platform/reducedMotion";

/** Yields the call that lets the next change of the layout slide into place (on phones). */
export const useLayoutMotion = (motion = LayoutAnimation.Presets.easeInEaseOut) => {
  const isStill = useReducedMotion();
  return () => {
    if (!isStill) LayoutAnimation.configureNext(motion);
  };
};
