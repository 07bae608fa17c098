import type { PlayerState, Playlist } from "@/types";

export const firstState: PlayerState = {
  currentPlaylist: null,
  currentTrack: null,
  progress: { duration: 0, position: 0, buffered: 0 },
  isPlaying: false,
  playingSpeed: { option: "1x", value: 1 },
  sleepTimer: undefined,
  showExpandedAudioPlayer: false,
  showAudioPlayerDrawer: false,
};

/** Keeps the `progress` object while its numbers are the same. Otherwise the player would render at every reading. */
export const changeState = (before: PlayerState, patch: Partial<PlayerState>): PlayerState => {
  const after = { ...before, ...patch };
  const { position, duration } = before.progress;
  if (after.progress.position === position && after.progress.duration === duration) {
    after.progress = before.progress;
  }
  const fields = Object.keys(after) as (keyof PlayerState)[];
  return fields.some((field) => after[field] !== before[field]) ? after : before;
};

/**
 * Whether the player has changed from podcasts to audiobooks, or back. A closed player counts as one with audiobooks.
 */
export const kindChange = (before: Playlist | null, after: Playlist | null) => ({
  changedToAudiobookPlaylist: !!before?.podcastType && !after?.podcastType,
  changedToPodcastPlaylist: !before?.podcastType && !!after?.podcastType,
});
