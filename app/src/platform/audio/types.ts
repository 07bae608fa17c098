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

/** Listens to the player's remote controls for as long as the service runs. */
export type PlaybackService = () => Promise<void> | void;

export interface Audio {
  /** The factory is called once, when the player is set up. */
  registerPlaybackService: (factory: () => PlaybackService) => void;
  setUp: (setUp: AudioSetUp) => Promise<void>;
  setOptions: (options: AudioOptions) => Promise<void>;
  reset: () => Promise<void>;
  destroy: () => Promise<void>;
  stop: () => Promise<void>;
}
