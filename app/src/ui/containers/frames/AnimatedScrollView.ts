import { Animated } from "react-native";
import { KeyboardScrollView } from "@/platform/keyboard";

/** For pages with a divider that fades in as they scroll: a plain scroll view can't animate its border. */
export const AnimatedScrollView = Animated.createAnimatedComponent(KeyboardScrollView);
