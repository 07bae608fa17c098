/*
 * Fills its parent with one large button that holds a film's picture. `isLoaded` links the parts:
 * until the picture reports that it has loaded, iOS shows a pulsing grey layer, and afterwards the
 * round play icon appears. A press counts from the start, because the whole area is the button and
 * the icon is only drawn on it.
 */
import { useEffect, useState } from "react";
import { Animated, Platform, StyleSheet, TouchableOpacity, View } from "react-native";
import { VideoPlayIcon } from "@/ui/elements/icons/VideoPlayIcon";
import { CachedImage } from "@/ui/elements/shared/CachedImage";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { dropShadow } from "@/ui/theme/dropShadow";

/** A pulsing placeholder for a picture that is still loading. */
const Shimmer = () => {
  // The initialiser function creates the animated value once, and state keeps the same one across
  // renders.
  const [beat] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // The native driver can't animate colours.
    const timing = Animated.timing(beat, {
      toValue: 2,
      duration: 3000,
      useNativeDriver: false,
      isInteraction: false,
    });
    // The loop starts again at 0 after reaching 2. Both ends have the same grey, so the restart
    // doesn't show.
    const pulse = Animated.loop(timing);
    pulse.start();
    return () => pulse.stop();
  }, [beat]);
  const backgroundColor = beat.interpolate({
    inputRange: [0, 1, 2],
    outputRange: ["#F0F0F0", "#DCDEE0", "#F0F0F0"],
  });
  return <Animated.View style={[StyleSheet.absoluteFill, { backgroundColor }]} />;
};

type VideoPosterProps = { uri: string; onPress: () => void };

/** A film's poster. The play button appears once the picture has loaded. */
export const VideoPoster = ({ uri, onPress }: VideoPosterProps) => {
  // Set by `onLoad` alone, so a picture that doesn't load leaves the icon out but the button
  // working.
  const [isLoaded, setIsLoaded] = useState(false);
  return (
    <TouchableOpacity
      activeOpacity={0.98}
      accessibilityRole="button"
      accessibilityLabel="Play video"
      onPress={onPress}
      style={look.fill}
    >
      {Platform.OS === "ios" && !isLoaded && <Shimmer />}
      <CachedImage source={{ uri }} contentFit="cover" onLoad={() => setIsLoaded(true)} style={look.fill} />
      {isLoaded && (
        <View pointerEvents="none" style={look.centre}>
          <View style={look.button}>
            <VideoPlayIcon size={28} left={6} />
          </View>
        </View>
      )}
    </TouchableOpacity>
  );
};

const look = StyleSheet.create({
  fill: { width: "100%", height: "100%" },
  centre: { ...StyleSheet.absoluteFill, alignItems: "center", justifyContent: "center" },
  button: {
    ...dropShadow(ColorPalette.gray1Shadow, { x: 2, y: 2, blur: 8, opacity: 0.8 }),
    width: 56,
    height: 56,
    borderRadius: 28,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: ColorPalette.white,
  },
});
