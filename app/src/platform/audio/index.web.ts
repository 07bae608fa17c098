import { createAudio } from "./createAudio";

export type { Audio, AudioCapability, AudioOptions, AudioSetUp, PlaybackService } from "./types";

/** A browser needs no session before the first sound. */
export const audio = createAudio(async () => {});
