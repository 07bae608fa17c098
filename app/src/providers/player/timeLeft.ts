import { setTimeDisplay } from "@/services/audio/audioFormat";
import { bookTimes } from "@/services/audio/listeningProgress";
import type { PlayerState } from "@/types";

/** The time left in the whole book at the current speed. Empty for recordings without chapters. */
export const totalTimeLeft = (state: PlayerState, position: number, raw: boolean) => {
  const { currentPlaylist, currentTrack, playingSpeed } = state;
  const tracks = currentPlaylist?.tracks ?? [];
  const times = currentTrack ? bookTimes(tracks, tracks[currentTrack.id]) : undefined;
  if (!times?.end) return "";
  const left = times.end - times.start - position;
  return raw ? `${left}--!!--${times.end}` : `${setTimeDisplay(left / playingSpeed.value)} left`;
};

export const chapterTimeLeft = ({ progress }: PlayerState) =>
  `${setTimeDisplay(progress.duration - progress.position)} left`;
