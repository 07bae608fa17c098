import { Animated } from "react-native";
import { Image } from "@/platform/image";

/** As `CachedImage`, with animated values in its style. */
export const CachedAnimatedImage = Animated.createAnimatedComponent(Image);
