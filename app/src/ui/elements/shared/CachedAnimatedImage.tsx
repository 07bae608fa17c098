import { Image } from "expo-image";
import { Animated } from "react-native";

/** As `CachedImage`, with animated values in its style. */
export const CachedAnimatedImage = Animated.createAnimatedComponent(Image);
