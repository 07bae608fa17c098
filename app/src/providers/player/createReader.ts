import type { Audio, AudioReading } from "@/platform/audio/types";
import { appEmitter } from "@/services/appEmitter";
import { getCurrentProgress, isAtEnd } from "@/services/audio/listeningProgress";
import { TimedCallback } from "@/services/audio/TimedCallback";
import type { ListeningProgress } from "@/types";

type OnReading = (reading: AudioReading, progress: ListeningProgress) => void;

const progressOf = (reading: AudioReading) => {
  try {
    return getCurrentProgress(reading);
  } catch {
    // A manifest without times: there is no place to remember.
    return undefined;
  }
};

/** Reads where the sound stands and tells the libraries, once also that the end was reached. */
export const createReader = (audio: Audio, onReading: OnReading) => {
  let hasFinished = false;
  let isPodcast = false;

  const finish = () => {
    if (hasFinished || isPodcast) return;
    hasFinished = true;
    appEmitter.emit("finishFromPlayer", {});
  };

  const read = () => {
    TimedCallback.check();
    const reading = audio.read();
    const progress = reading && progressOf(reading);
    if (!progress) return;
    onReading(reading, progress);
    appEmitter.emit("progressFromPlayer", { progress });
    const isThere = isAtEnd(progress, reading.tracks.length - 1);
    // A manifest may count a second more than there is to hear. Without its times only the end itself tells.
    if (isThere && progress.totalTime > 0) finish();
    if (isThere || !hasFinished || !audio.isPlaying()) return;
    // The member has gone back into what they had heard to its end.
    hasFinished = false;
    appEmitter.emit("resumeFromPlayer", {});
  };

  return {
    read,
    /** The sound goes on. In a finished book's last second that makes it no book that is being heard again. */
    resume: () => {
      if (!hasFinished) appEmitter.emit("resumeFromPlayer", {});
    },
    /** At the end of the queue. */
    end: () => {
      read();
      finish();
    },
    begin: (podcast: boolean) => {
      hasFinished = false;
      isPodcast = podcast;
    },
  };
};
