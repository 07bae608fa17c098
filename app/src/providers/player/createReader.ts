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
    // A manifest without the chapters' times: there is no position to store.
    return undefined;
  }
};

/** Reads the audio's position and emits it to the libraries. Emits the end of a book once. */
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
    // The last second already counts as the end: a manifest's times may be a second longer than the recording.
    // Without such times, only `end` finishes the book.
    if (isThere && progress.totalTime > 0) finish();
    if (isThere || !hasFinished || !audio.isPlaying()) return;
    // The member has jumped back in a finished book.
    hasFinished = false;
    appEmitter.emit("resumeFromPlayer", {});
  };

  return {
    read,
    /** Call it when playback resumes. Resuming in a finished book's last second doesn't count as listening again. */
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
