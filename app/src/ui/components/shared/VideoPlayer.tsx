import { useIsFocused } from "@react-navigation/native";
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { audio } from "@/platform/audio";
import { lifecycle } from "@/platform/lifecycle";
import { Video } from "@/platform/video";
import { logEvent } from "@/services/analytics/analyticsService";
import { settings } from "@/settings";
import type { DHCard } from "@/types";
import { InViewPort } from "@/ui/components/shared/InViewPort";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { VideoPoster } from "./VideoPoster";

type VideoPlayerProps = {
  data: Partial<Pick<DHCard, "id" | "position" | "video" | "placeholder" | "ratio">> & {
    /** Where the film is shown, when that is not the home feed. */
    page?: string;
  };
  homePageId?: number;
  /** The width of the paddings around the player, which is as wide as the rest of the window. */
  paddingModifier?: number;
};

/** Milliseconds until the poster replaces the last picture of a finished film. */
const AFTER_END = 1400;

/** Shows a poster until it is pressed, then plays the film. The poster returns when the film ends or is out of view. */
export const VideoPlayer = ({ data, homePageId, paddingModifier = 0 }: VideoPlayerProps) => {
  const { width: windowWidth } = useWindowDimensions();
  const [isPlaying, setIsPlaying] = useState(false);
  const ending = useRef<ReturnType<typeof setTimeout>>(undefined);
  // On phones `InViewPort` doesn't notice that another page covers this one, and the film would play on.
  const isInFront = useIsFocused();
  if (isPlaying && !isInFront) setIsPlaying(false);

  const stop = () => {
    clearTimeout(ending.current);
    setIsPlaying(false);
  };

  const end = useEffectEvent(stop);
  useEffect(() => {
    const giveWay = () => {
      if (audio.isPlaying()) end();
    };
    const unsubscribe = lifecycle.subscribe((state) => {
      if (state === "background") end();
    });
    const unlisten = audio.listen({ playing: giveWay, moved: giveWay });
    return () => {
      unsubscribe();
      unlisten();
      clearTimeout(ending.current);
    };
  }, []);

  const play = () => {
    if (audio.isPlaying()) audio.pause();
    clearTimeout(ending.current);
    setIsPlaying(true);
    void logEvent("clicked_play_video", {
      homePageId: data.page || homePageId,
      homePageCardId: data.id,
      homePageCardPosition: data.position,
    });
  };

  const width = windowWidth - paddingModifier;
  const [high, wide] = data.ratio?.[0] && data.ratio[1] ? data.ratio : [4, 3];
  const poster = settings.staticAssetHost + (data.placeholder ?? "");
  return (
    <InViewPort disabled={!isPlaying} onChange={(isInView) => !isInView && stop()}>
      <View style={[look.frame, { width, height: (width * high) / wide }]}>
        {isPlaying ? (
          <Video
            uri={settings.staticAssetHost + data.video}
            poster={poster}
            onPlay={() => clearTimeout(ending.current)}
            onEnd={() => {
              clearTimeout(ending.current);
              ending.current = setTimeout(() => setIsPlaying(false), AFTER_END);
            }}
          />
        ) : (
          <VideoPoster uri={poster} onPress={play} />
        )}
      </View>
    </InViewPort>
  );
};

const look = StyleSheet.create({
  frame: { alignSelf: "center", overflow: "hidden", backgroundColor: ColorPalette.pureBlack },
});
