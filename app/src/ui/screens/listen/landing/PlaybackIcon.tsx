/*
 * Draws a white circle with a wave in it during playback and a triangle otherwise.
 */
import { StyleSheet, View } from "react-native";
import Svg, { Path } from "react-native-svg";
import { AudioWaveIcon } from "@/ui/elements/icons/AudioWaveIcon";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { dropShadow } from "@/ui/theme/dropShadow";

/**
 * The size is the circle's diameter: 32 gives a radius of 16, which makes the square round, and a
 * triangle drawing 16 wide. AudioWaveIcon isn't given the size, so it doesn't follow a change.
 */
type PlaybackIconProps = { isPlaying?: boolean; size?: number };

/** Drawn on a cover. It is no button: the cover is. */
export const PlaybackIcon = ({ isPlaying = false, size = 32 }: PlaybackIconProps) => (
  <View style={[styles.circle, { width: size, height: size, borderRadius: size / 2 }]}>
    {isPlaying ? (
      <AudioWaveIcon />
    ) : (
      <Svg width={size / 2} height={size / 2} viewBox="0 0 16 16">
        <Path d="M4 2L14 8L4 14Z" fill={ColorPalette.primary5} />
      </Svg>
    )}
  </View>
);

const styles = StyleSheet.create({
  circle: {
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: ColorPalette.white,
    ...dropShadow(ColorPalette.gray1Shadow, { x: 1, y: 1, blur: 4, opacity: 0.3 }),
  },
});
