import { VideoAirPlayButton } from "expo-video";
import { Platform } from "react-native";
import type { AudioRouteButtonProps } from "./types";

/** On other phones the system's own controls choose the loudspeaker. */
export const hasAudioRoutes = Platform.OS === "ios";

/** Opens the system's list of headphones and loudspeakers by itself. */
export const AudioRouteButton = ({ tint, activeTint, size, onOpen }: AudioRouteButtonProps) => (
  <VideoAirPlayButton
    tint={tint}
    activeTint={activeTint}
    prioritizeVideoDevices={false}
    onBeginPresentingRoutes={onOpen}
    style={{ width: size, height: size }}
  />
);
