/*
 * Hands the presses on remote controls to the audio layer; a stop goes to the player instead, so
 * that the player itself closes.
 */
import { audio } from "@/platform/audio";
import { logger } from "@/services/logger";
import { player } from "./player";

/** Seconds. */
const JUMP = 15;

/**
 * Nobody waits for these promises, so a failure is logged here instead of becoming an unhandled
 * rejection.
 */
const unheard = (action: Promise<void>) => {
  action.catch((error) => logger.warn("A remote control could not act", error));
};

/** Answers the remote controls of the lock screen, the media notification and the headset. */
export const PlaybackService = async () => {
  audio.control({
    play: () => unheard(audio.play()),
    pause: audio.pause,
    next: () => unheard(audio.skipToNext()),
    previous: () => unheard(audio.skipToPrevious()),
    stop: () => unheard(player.operations.closeAudioPlayer()),
    jumpBackward: () => unheard(audio.jumpBy(-JUMP)),
    jumpForward: () => unheard(audio.jumpBy(JUMP)),
    seek: (position) => unheard(audio.seekTo(position)),
  });
};
