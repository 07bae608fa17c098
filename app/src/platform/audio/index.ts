import { setAudioModeAsync } from "expo-audio";
import { createAudio } from "./createAudio";

export type { Audio, AudioCapability, AudioOptions, AudioSetUp, PlaybackService } from "./types";

export const audio = createAudio(() =>
  setAudioModeAsync({
    playsInSilentMode: true,
    shouldPlayInBackground: true,
    interruptionMode: "doNotMix",
    allowsRecording: false,
    shouldRouteThroughEarpiece: false,
  }),
);
