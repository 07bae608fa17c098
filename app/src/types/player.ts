/** One entry of the player's queue. */
export interface PlaylistTrack {
  id: number;
  /** A file on the device, or an address. */
  url: string;
  title: string;
  artist: string;
  artwork?: string;
  /** Where a book's chapter starts and ends in the whole book, and its length: whole seconds as text. */
  startTime?: string;
  endTime?: string;
  chapterTime?: string;
  isSectionHeader?: boolean;
  indentLevel?: number;
  isPlayable?: boolean;
  pitchAlgorithm?: string;
}

export type PodcastType = "TRLK" | "RDLK";

/** What the player plays: a purchased book, the preview of one, or, with a `podcastType`, an episode. */
export interface Playlist {
  /** A book and its preview share the id of their digital asset; an episode has its `podEpId`. */
  id: number | string;
  pdpId?: number;
  bookTitle: string;
  cover: string;
  backgroundImage?: string;
  tracks: PlaylistTrack[];
  isPreview?: boolean;
  isFreeAudiobook?: boolean;
  isSelection?: boolean;
  isTRLK?: boolean;
  podcastType?: PodcastType;
  /** Bytes. */
  audiobookSize?: number;
}

/** Seconds of the active track. */
export interface PlayerProgress {
  duration: number;
  position: number;
  buffered: number;
}

/** How far a member got. All times in seconds. */
export interface ListeningProgress {
  status: "notStarted" | "inProgress" | "finished";
  /** -1 when there is none. */
  trackIndex: number;
  trackName: string;
  position: number;
  /** Of the active track. */
  duration: number;
  /** Of the whole book, at normal speed; 0 without track times. */
  timeLeft: number;
  totalTime: number;
}

export interface SpeedOption {
  option: string;
  value: number;
}

export interface SleepOption {
  option: string;
  /** Minutes. */
  value: number;
  /** Cancels the timer. */
  type?: "reset";
}

/** What the player tells the libraries of audiobooks and podcasts. */
export interface PlayerEvent {
  progressFromPlayer: { progress: ListeningProgress };
  stopFromPlayer: Record<string, never>;
  finishFromPlayer: Record<string, never>;
  pauseFromPlayer: Record<string, never>;
  resumeFromPlayer: Record<string, never>;
  playlistChangeFromPlayer: { changedToAudiobookPlaylist: boolean; changedToPodcastPlaylist: boolean };
}

export interface PlayerState {
  currentPlaylist: Playlist | null;
  currentTrack: PlaylistTrack | null;
  progress: PlayerProgress;
  /** Playback is on, also while it still buffers. */
  isPlaying: boolean;
  playingSpeed: SpeedOption;
  /** The option chosen last; absent before one is and after the timer has fired. */
  sleepTimer?: SleepOption;
  showExpandedAudioPlayer: boolean;
  showAudioPlayerDrawer: boolean;
}

export interface PlayerOperations {
  /** Plays from the given place, or from the start. Every playlist starts here. */
  playPlaylist: (playlist: Playlist, from?: { index: number; position: number }) => Promise<void>;
  playTRLK: (playlist: Playlist) => Promise<void>;
  closeAudioPlayer: () => Promise<void>;
  handleAppStateChange: (appState: string) => void;
  setSpeed: (speed: SpeedOption) => void;
  setSleep: (sleep: SleepOption) => void;
  /** "01h 02m 05s left" at the speed in force; with `raw` the seconds left, "--!!--" and the book's length. */
  getTotalTimeRemaining: (position?: number, raw?: boolean) => string;
  getChapterTimeLeft: () => string;
  togglePlayback: () => Promise<void>;
  /** Goes to another chapter of the current playlist. */
  skipToTrack: (index: number) => Promise<void>;
  /** Seconds of the active track. */
  seekTo: (position: number) => Promise<void>;
  /** Seconds back or ahead. */
  jumpBy: (seconds: number) => Promise<void>;
  handleClickTrack: (eventName: string, action?: () => void) => void;
  updateSpeedOnFocus: () => Promise<void>;
  /** Updates the names and the cover on the lock screen. */
  updateDuration: () => Promise<void>;
  /** Neither starts nor stops playback. */
  setCurrentPlaylist: (playlist: Playlist | null) => void;
  /** Without a value the flag is toggled. */
  setExpandAudioPlayer: (value?: boolean) => void;
  setExpandAudioPlayerDrawer: (value?: boolean) => void;
}

/** What `usePlayer` yields. */
export type PlayerContextValue = PlayerState & PlayerOperations;
