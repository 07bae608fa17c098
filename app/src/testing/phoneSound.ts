import type { AudioLockScreenOptions, AudioMetadata, AudioMode, AudioStatus } from "expo-audio";
import { useEffect } from "react";
import { AppState, Platform } from "react-native";

type Button = "play" | "pause" | "toggle" | "forward" | "backward";

/** Seconds between two status updates during playback. */
const REPORT = 0.5;
const LENGTH = 1500;
const isAndroid = Platform.OS === "android";
/** The real function, which tests with fake timers may replace. */
const { setImmediate: soon } = globalThis;

/** The audio mode that a film leaves behind once it has ended or was paused. */
const filmMode: Partial<AudioMode> = { interruptionMode: "mixWithOthers" };

const state = {
  mode: undefined as Partial<AudioMode> | undefined,
  isInCall: false,
  /** Whether another app's music, silenced by the first start, has resumed. */
  hasWokenOthers: false,
  shown: undefined as
    | { player: Player; metadata?: AudioMetadata; options?: AudioLockScreenOptions; hasNoButtons?: boolean }
    | undefined,
  /** The length in seconds of the recording at an address, or at a path on the device. Undefined if there is none. */
  lengthOf: (_place: string): number | undefined => LENGTH,
};
let players: Player[] = [];

/** The native side parses a file's address as a URL: its path ends at a `#` or `?`. */
const placeOf = (uri: string) =>
  uri.startsWith("file://") ? decodeURIComponent(uri.slice("file://".length).split(/[?#]/)[0]!) : uri;

/**
 * A player that behaves like the native modules of expo-audio 58. It handles the lock screen's buttons itself, and only
 * reports the result in events.
 */
class Player {
  isLoaded = false;
  playing = false;
  currentTime = 0;
  duration = 0;
  /** The speed that was set. `playbackRate` is the speed at which it plays. */
  speed = 1;
  playbackRate = 1;
  place = "";
  /** Whether it keeps other apps silent, which it does from the first start on. */
  holdsSound = false;
  /** Whether Android plays a file as soon as it has loaded. Stays true after the end of a file. */
  private goesOn = false;
  /** Started during a phone call. Android plays it afterwards. */
  private isDelayed = false;
  private hasFailed = false;
  private isReleased = false;
  private listeners = new Set<(status: AudioStatus) => void>();

  addListener(_event: string, listener: (status: AudioStatus) => void) {
    this.listeners.add(listener);
    return { remove: () => void this.listeners.delete(listener) };
  }

  report(more: Partial<AudioStatus> = {}) {
    const { isLoaded, playing, currentTime, duration } = this;
    const playbackRate = playing ? this.playbackRate : this.speed;
    const status = { isLoaded, playing, currentTime, duration, playbackRate, isBuffering: false, ...more };
    for (const listener of [...this.listeners]) listener(status as AudioStatus);
  }

  private use() {
    if (this.isReleased) throw new Error("The shared object was already released");
  }

  replace(source: { uri: string } | null) {
    this.use();
    Object.assign(this, { isLoaded: false, hasFailed: false, currentTime: 0, duration: 0, place: "" });
    if (!source) return;
    const { uri } = source;
    const goesOn = this.playing || this.goesOn;
    queueMicrotask(() => {
      const place = placeOf(uri);
      const duration = state.lengthOf(place);
      if (duration === undefined) return this.report({ error: "The file couldn’t be opened" } as object);
      Object.assign(this, { isLoaded: true, duration, place });
      this.report();
      if (goesOn) this.start();
    });
  }

  start(speed = this.speed) {
    // During a phone call Android refuses to play, and sends no event.
    this.isDelayed = state.isInCall && isAndroid;
    if (this.isDelayed) return;
    this.holdsSound = true;
    this.playbackRate = speed;
    this.goesOn = isAndroid && !this.isLoaded;
    if (this.goesOn) return;
    this.playing = true;
    this.report();
  }

  /** Playback fails in the middle. iPhones lose the position, too. */
  breakOff() {
    this.hasFailed = true;
    Object.assign(this, { playing: false, isLoaded: false, currentTime: isAndroid ? this.currentTime : 0 });
    this.report({ error: "The connection was lost" } as object);
    this.report();
  }

  /**
   * The play button of the lock screen or a headset. On Android it also recovers from a failure, and starts a finished
   * file over.
   */
  pressPlay() {
    if (this.hasFailed && !isAndroid) return;
    if (this.hasFailed) Object.assign(this, { hasFailed: false, isLoaded: true });
    const isAtEnd = this.currentTime === this.duration;
    if (isAndroid && isAtEnd) this.currentTime = 0;
    this.start();
    if (!isAndroid && isAtEnd) this.go(0);
  }

  endCall() {
    if (this.isDelayed) this.start();
  }

  play() {
    this.use();
    this.start();
  }

  pause() {
    this.use();
    this.goesOn = false;
    this.isDelayed = false;
    if (!this.playing) return;
    this.playing = false;
    this.report();
  }

  async seekTo(seconds: number) {
    this.use();
    this.currentTime = Math.min(Math.max(0, seconds), this.duration);
    if (!isAndroid) {
      // A seek to the end of a playing file may report the end before `seekTo` has settled.
      if (this.playing) this.go(0);
      else this.report();
      return;
    }
    // Android buffers again after a seek, and `seekTo` settles before that is done.
    this.goesOn ||= this.playing;
    this.report({ isBuffering: true });
    Object.assign(this, { isLoaded: false, playing: false });
    soon(() => {
      this.isLoaded = true;
      if (this.currentTime === this.duration) this.report({ didJustFinish: true });
      else if (this.goesOn) this.start();
      else this.report();
    });
  }

  setPlaybackRate(speed: number) {
    this.use();
    this.speed = speed;
    if (this.playing) this.playbackRate = speed;
  }

  setActiveForLockScreen(isActive: boolean, metadata?: AudioMetadata, options?: AudioLockScreenOptions) {
    this.use();
    state.shown = isActive ? { player: this, metadata, options } : undefined;
  }

  updateLockScreenMetadata(metadata: AudioMetadata) {
    this.use();
    if (state.shown?.player === this) state.shown = { ...state.shown, metadata, hasNoButtons: false };
  }

  clearLockScreenControls() {
    this.use();
    if (state.shown?.player === this) state.shown = undefined;
  }

  remove() {
    this.use();
    if (this.holdsSound) state.hasWokenOthers = state.mode?.interruptionMode === "doNotMix";
    this.holdsSound = false;
    players = players.filter((player) => player !== this);
  }

  release() {
    this.isReleased = true;
    this.listeners.clear();
  }

  /** Plays on for so many seconds. */
  go(seconds: number) {
    if (!this.playing) return;
    this.currentTime = Math.min(this.currentTime + seconds * this.playbackRate, this.duration);
    if (this.currentTime < this.duration) return this.report();
    this.playing = false;
    this.goesOn = isAndroid;
    this.report({ didJustFinish: true });
  }
}

export const createAudioPlayer = () => {
  const player = new Player();
  players.push(player);
  return player;
};

export const setAudioModeAsync = async (mode: Partial<AudioMode>) => {
  state.mode = mode;
};

const film = { addListener: () => ({ remove: () => {} }) };

/**
 * A film's player, with its effects on audio alone: on iPhones it changes the audio mode, and removes the lock screen's
 * buttons when it closes.
 */
export const useVideoPlayer = () => {
  useEffect(() => {
    if (isAndroid) return;
    state.mode = filmMode;
    return () =>
      void soon(() => {
        if (state.shown) state.shown.hasNoButtons = true;
      });
  }, []);
  return film;
};

/** Lets pending promises settle. Fake timers must leave `setImmediate` alone. */
const settle = async () => {
  for (let turn = 0; turn < 3; turn += 1) await new Promise((resolve) => setImmediate(resolve));
};

/** What happens to the phone while the app runs. Needs fake timers that leave `setImmediate` and promises alone. */
export const sound = {
  holds: (lengthOf: typeof state.lengthOf) => {
    state.lengthOf = lengthOf;
  },
  /** The player that sounds. */
  sounding: () => players.find(({ playing }) => playing),
  /** Whether other apps have to be silent. */
  holdsSound: () => players.some(({ holdsSound }) => holdsSound),
  hasWokenOthers: () => state.hasWokenOthers,
  /** The lock screen stays empty for an app that plays along with others. */
  lockScreen: () => (state.mode?.interruptionMode?.startsWith("doNotMix") ? state.shown : undefined),
  /** In the background the clock and playback go on, but no timer runs. */
  pass: async (seconds: number) => {
    for (let left = seconds; left > 0; left -= REPORT) {
      if (AppState.currentState === "background") jest.setSystemTime(Date.now() + REPORT * 1000);
      else jest.advanceTimersByTime(REPORT * 1000);
      for (const player of [...players]) player.go(REPORT);
      await settle();
    }
  },
  /** A button of the lock screen or the headset. */
  press: async (button: Button) => {
    const { player, options, hasNoButtons } = sound.lockScreen() ?? {};
    if (!player || hasNoButtons) throw new Error("The lock screen has no controls");
    const { seekForwardIntervalSeconds = 10, seekBackwardIntervalSeconds = 10 } = options ?? {};
    if (button === "forward") await player.seekTo(player.currentTime + seekForwardIntervalSeconds);
    else if (button === "backward") await player.seekTo(player.currentTime - seekBackwardIntervalSeconds);
    else if (button === "pause" || (button === "toggle" && player.playing)) player.pause();
    else player.pressPlay();
    await settle();
  },
  /** The recording that is playing can't be loaded any further. */
  breakOff: async () => {
    sound.sounding()?.breakOff();
    await settle();
  },
  /** A phone call comes in, and ends. Afterwards iPhones resume at normal speed. */
  call: async (during: () => Promise<void>) => {
    state.isInCall = true;
    const interrupted = players.filter(({ playing }) => playing);
    for (const player of interrupted) player.pause();
    await during().finally(() => {
      state.isInCall = false;
    });
    for (const player of interrupted) player.start(isAndroid ? undefined : 1);
    for (const player of players) player.endCall();
    await settle();
  },
};
