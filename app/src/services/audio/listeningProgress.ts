import type { AudioReading } from "@/platform/audio/types";
import type { ListeningProgress, PlaylistTrack } from "@/types";

const nowhere = { trackIndex: -1, trackName: "", position: 0, duration: 0, timeLeft: 0, totalTime: 0 };
export const notStarted: ListeningProgress = { status: "notStarted", ...nowhere };
export const finished: ListeningProgress = { status: "finished", ...nowhere };

/**
 * When the track starts and when the book ends, in whole seconds from the book's start. Undefined for a track without
 * times.
 */
export const bookTimes = (tracks: PlaylistTrack[], track: PlaylistTrack | undefined) => {
  const end = Number.parseInt(tracks.at(-1)?.endTime ?? "", 10);
  const start = Number.parseInt(track?.startTime ?? "", 10);
  return Number.isNaN(end) || Number.isNaN(start) ? undefined : { start, end };
};

/**
 * Converts the player's reading into the progress that the libraries store. Throws if a book's chapter has no start
 * time.
 */
export const getCurrentProgress = (reading: AudioReading | undefined): ListeningProgress => {
  if (!reading) throw new Error("No track playing");
  const { index, track, tracks, position, duration } = reading;
  const place = {
    status: "inProgress" as const,
    trackIndex: index,
    trackName: track.title,
    position,
    duration,
  };
  if (!tracks.at(-1)?.endTime) return { ...place, timeLeft: 0, totalTime: 0 };
  if (!track.startTime) throw new Error("No start time for track");
  const times = bookTimes(tracks, track);
  if (!times) throw new Error("Invalid time format");
  return { ...place, timeLeft: times.end - times.start - position, totalTime: times.end };
};

/** Whether nothing but the last second is left of the book or, without track times, of the last track. */
export const isAtEnd = (
  { trackIndex, position, duration, timeLeft, totalTime }: ListeningProgress,
  last: number,
) => trackIndex === last && (totalTime ? timeLeft < 1 : duration > 0 && duration - position < 1);
