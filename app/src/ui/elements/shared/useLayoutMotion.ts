import { LayoutAnimation } from "react-native";
import { useReducedMotion } from "@/platform/reducedMotion";

/** Returns a function that animates the next change of the layout (on phones). */
export const useLayoutMotion = (motion = LayoutAnimation.Presets.easeInEaseOut) => {
  const isStill = useReducedMotion();
  return () => {
    if (!isStill) LayoutAnimation.configureNext(motion);
  };
};
