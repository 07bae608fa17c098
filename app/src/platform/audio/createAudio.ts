import { logger } from "@/services/logger";
import type { Audio, PlaybackService } from "./types";

/** The part that phones and browsers share; `openSession` readies the system for playback. */
export const createAudio = (openSession: () => Promise<void>): Audio => {
  let createService: (() => PlaybackService) | undefined;
  let started = false;
  return {
    registerPlaybackService: (factory) => {
      createService = factory;
    },
    setUp: async () => {
      if (started) return;
      started = true;
      try {
        await openSession();
        await createService?.()();
      } catch (e) {
        logger.warn("The audio player could not be set up", e);
      }
    },
    setOptions: async () => {},
    reset: async () => {},
    destroy: async () => {
      started = false;
    },
    stop: async () => {},
  };
};
