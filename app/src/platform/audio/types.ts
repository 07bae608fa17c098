import type { PlaylistTrack } from "@/types";

export type AudioCapability =
  "play" | "pause" | "stop" | "seekTo" | "jumpForward" | "jumpBackward" | "skipToNext" | "skipToPrevious";

/** Times in seconds. */
export interface AudioSetUp {
  minBuffer: number;
  maxBuffer: number;
  waitForBuffer: boolean;
}

export interface AudioOptions {
  forwardJumpInterval: number;
  backwardJumpInterval: number;
  alwaysPauseOnInterruption: boolean;
  stopWithApp: boolean;
  android: { appKilledPlaybackBehavior: "continue-playback" };
  capabilities: AudioCapability[];
  compactCapabilities: AudioCapability[];
  notificationCapabilities: AudioCapability[];
  /** A packaged picture, as `require` gives it. */
  icon: number;
  color: string;
  notificationChannelId: string;
}

/** Runs once at the player's setup, and connects the remote controls to the player. */
export type PlaybackService = () => Promise<void> | void;

/** The buttons of the lock screen, the notification and the headset. */
export interface RemoteControls {
  play: () => void;
  pause: () => void;
  next: () => void;
  previous: () => void;
  stop: () => void;
  jumpBackward: () => void;
  jumpForward: () => void;
  seek: (position: number) => void;
}

/** What the lock screen shows. */
export interface NowPlaying {
  title: string;
  artist: string;
  album: string;
  /** The picture's URL. */
  artwork?: string;
}

/** A place in the queue. */
export interface AudioPlace {
  index: number;
  /** Seconds. */
  position: number;
}

export interface AudioReading extends AudioPlace {
  /** Seconds; 0 while it is not known. */
  duration: number;
  track: PlaylistTrack;
  tracks: PlaylistTrack[];
}

export interface AudioEvents {
  /** Playback starts or stops, whether by the app, a remote control or a phone call. Buffering doesn't count. */
  playing: (isPlaying: boolean) => void;
  /** The queue has moved to another track or position, which `read` returns. */
  moved: () => void;
  /**
   * Called often during playback, also with the screen off, when timers don't run; while paused, when the position
   * changes.
   */
  ticked: () => void;
  /** The last track has been heard to its end. */
  ended: () => void;
}

/** The platform's player, for one file at a time. */
export interface Sound {
  /** How many seconds of a streamed recording to buffer ahead, so that a tunnel doesn't interrupt it. */
  fetchAhead: (seconds: number) => void;
  /** Replaces the previous file. Settles once the new one is ready to play from the position. */
  load: (track: PlaylistTrack, position: number) => Promise<void>;
  unload: () => void;
  /** May be called before the file is there. */
  play: () => void;
  pause: () => void;
  seekTo: (position: number) => Promise<void>;
  setSpeed: (speed: number) => void;
  read: () => { position: number; duration: number };
  show: (nowPlaying: NowPlaying) => void;
  control: (controls: RemoteControls) => void;
}

export interface SoundEvents {
  ended: () => void;
  ticked: () => void;
  /** The system has stopped the sound, or has let it go on. */
  playing: (isPlaying: boolean) => void;
  /** The system doesn't allow the sound to start: browsers do so without a press, Android during a phone call. */
  refused: () => void;
  /** The file failed to load or to play on, at this position in seconds. */
  failed: (position: number) => void;
}

/** The one player of the app: a queue of tracks that plays from its first to its last. */
export interface Audio {
  /** The factory is called once, when the player is set up. */
  registerPlaybackService: (factory: () => PlaybackService) => void;
  setUp: (setUp: AudioSetUp) => Promise<void>;
  setOptions: (options: AudioOptions) => Promise<void>;
  /** Replaces the queue and plays it from the place. `read` yields nothing until the track has loaded. */
  load: (tracks: PlaylistTrack[], from?: AudioPlace) => Promise<void>;
  /** After the end of the queue, starts it from the beginning. */
  play: () => Promise<void>;
  pause: () => void;
  seekTo: (position: number) => Promise<void>;
  /** Negative seconds jump back. */
  jumpBy: (seconds: number) => Promise<void>;
  skipTo: (index: number) => Promise<void>;
  skipToNext: () => Promise<void>;
  skipToPrevious: () => Promise<void>;
  setSpeed: (speed: number) => void;
  isPlaying: () => boolean;
  /** Undefined while nothing is loaded, during a load or seek, and after a failure. */
  read: () => AudioReading | undefined;
  /** Returns the unsubscribe function. */
  listen: (events: Partial<AudioEvents>) => () => void;
  show: (nowPlaying: NowPlaying) => void;
  control: (controls: RemoteControls) => void;
  reset: () => Promise<void>;
  destroy: () => Promise<void>;
  stop: () => Promise<void>;
}
