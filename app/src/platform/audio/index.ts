/*
 * Builds the phones' one audio player on the native sound.
 */
import { createAudio } from "./createAudio";
import { createSound } from "./sound";

export type { Audio, AudioCapability, AudioOptions, AudioSetUp, PlaybackService } from "./types";

export const audio = createAudio(createSound);
