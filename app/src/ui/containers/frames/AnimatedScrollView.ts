import { Animated } from "react-native";
import { KeyboardScrollView } from "@/platform/keyboard";

/** What a page with a rule that fades scrolls in. */
export const AnimatedScrollView = Animated.createAnimatedComponent(KeyboardScrollView);
