import { useVideoPlayer, VideoView, type VideoViewProps } from "expo-video";
import { type ComponentType, useEffect, useEffectEvent, useState } from "react";
import { StyleSheet, View } from "react-native";
import { Image } from "@/platform/image";
import { filmRelease } from "./filmRelease";
import type { VideoProps } from "./types";

// The types of the package's browser version ask for another kind of `player`.
const Film = VideoView as ComponentType<VideoViewProps>;

/** Seconds. */
const buffer = { minBufferForPlayback: 2.5, preferredForwardBufferDuration: 50 };

/** Plays a film at once, with the system's own controls, and sounds even where the phone is set to silent. */
export const Video = ({ uri, poster, onPlay, onEnd }: VideoProps) => {
  const [hasPicture, setHasPicture] = useState(false);
  const player = useVideoPlayer(uri, (created) => {
    created.bufferOptions = buffer;
    created.play();
  });
  const end = useEffectEvent(onEnd);
  const play = useEffectEvent(onPlay);
  useEffect(() => {
    const subscriptions = [
      player.addListener("playToEnd", () => end()),
      player.addListener("playingChange", ({ isPlaying }) => isPlaying && play()),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, [player]);
  useEffect(() => filmRelease.announce, []);

  return (
    <View style={look.film}>
      <Film
        player={player}
        nativeControls
        contentFit="cover"
        onFirstFrameRender={() => setHasPicture(true)}
        style={look.film}
      />
      {!hasPicture && (
        <View pointerEvents="none" style={StyleSheet.absoluteFill}>
          <Image source={{ uri: poster }} contentFit="cover" style={look.film} />
        </View>
      )}
    </View>
  );
};

const look = StyleSheet.create({ film: { width: "100%", height: "100%" } });
