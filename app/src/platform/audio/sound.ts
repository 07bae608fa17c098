import { isEqual } from "es-toolkit/predicate/isEqual";
import {
  type AudioMetadata,
  type AudioPlayer,
  type AudioStatus,
  createAudioPlayer,
  setAudioModeAsync,
} from "expo-audio";
import { Platform } from "react-native";
import { fileAddress } from "@/platform/files/fileAddress";
import { filmRelease } from "@/platform/video/filmRelease";
import { logger } from "@/services/logger";
import type { Sound, SoundEvents } from "./types";

const addressOf = (file: string) => (file.startsWith("/") ? fileAddress(file) : file);

/** Seconds. */
const JUMP = 15;

const lockScreen = {
  showSeekBackward: true,
  showSeekForward: true,
  seekBackwardIntervalSeconds: JUMP,
  seekForwardIntervalSeconds: JUMP,
  // A file whose length is not known yet would be taken for a broadcast, without a position.
  isLiveStream: false,
};

let hasSession = false;

/**
 * Takes the audio session: other apps fall silent, also after the player was closed, and the lock screen shows what
 * plays.
 */
const takeSession = async () => {
  // Android keeps the session through films. Setting it again would switch a phone call to the loudspeaker.
  if (hasSession && Platform.OS === "android") return;
  try {
    await setAudioModeAsync({
      playsInSilentMode: true,
      shouldPlayInBackground: true,
      interruptionMode: "doNotMixPersistent",
      allowsRecording: false,
      shouldRouteThroughEarpiece: false,
    });
    hasSession = true;
  } catch (error) {
    logger.warn("The sound plays in the mode that it found", error);
  }
};

/** Phones round the speed that they are given, so that an exact comparison would never match. */
const isOther = (speed: number, heard: number) => Math.abs(speed - heard) > 0.01;

/**
 * The lock screen's buttons act on the native player directly, and the app learns of them by status updates. There are
 * buttons for play, pause, position and jumps, and none for another track.
 */
export const createSound = (events: SoundEvents): Sound => {
  /** Exists from the first file until `unload`. As long as it does, other apps stay silent. */
  let player: AudioPlayer | undefined;
  let secondsAhead = 0;
  let speed = 1;
  /** The newest load: its identity, its promise, and whether it has finished. */
  let loading: object | undefined;
  let arriving: Promise<void> | undefined;
  let isReady = false;
  let isWanted = false;
  let wasPlaying = false;
  /**
   * Seconds: the position of the last status update or seek, by which `follow` notices that the lock screen has moved a
   * paused sound. A file that is still loading begins there.
   */
  let place = 0;
  /** `play` was called, and it isn't known yet whether the system allows it. */
  let isStarting = false;
  let shown: AudioMetadata | undefined;
  let onStatus: ((status: AudioStatus) => void) | undefined;

  /** During a phone call Android refuses to play, and sends no event for it. */
  const checkStart = () => {
    if (!isStarting || !player?.isLoaded) return;
    isStarting = false;
    if (Platform.OS === "android" && !player.playing) events.refused();
  };

  const follow = (status: AudioStatus) => {
    onStatus?.(status);
    if (!isReady || !player) return;
    checkStart();
    // Buffering is no pause. But the lock screen can pause a sound while it buffers.
    const isWaiting = status.isBuffering && status.timeControlStatus !== "paused";
    const hasTurned = !isWaiting && status.playing !== wasPlaying;
    const hasMoved = status.playing || Math.abs(status.currentTime - place) > 1;
    if (hasTurned) wasPlaying = status.playing;
    if (status.error) return events.failed(place);
    place = status.currentTime;
    if (status.didJustFinish) {
      // Otherwise Android would play on by itself after a seek back into the file.
      player.pause();
      events.ended();
    } else if (hasTurned) events.playing(status.playing);
    else if (hasMoved) events.ticked();
    // After a phone call iPhones resume at normal speed.
    if (status.playing && isOther(speed, status.playbackRate)) player?.setPlaybackRate(speed, "high");
  };

  const held = () => {
    if (player) return player;
    // With 0 an iPhone chooses the buffer itself. With a large one it may delay the start until the buffer is full.
    const preferredForwardBufferDuration = Platform.OS === "android" ? secondsAhead : 0;
    player = createAudioPlayer(null, { keepAudioSessionActive: true, preferredForwardBufferDuration });
    player.addListener("playbackStatusUpdate", follow);
    return player;
  };

  const arrived = (current: AudioPlayer) =>
    new Promise<void>((resolve, reject) => {
      onStatus = ({ error }) => {
        if (error) reject(new Error(error));
        // The status may still be that of the file before.
        else if (current.isLoaded) resolve();
      };
    });

  const start = async () => {
    // Set before each start: on iPhones a video leaves the audio session in a mode in which other apps play at the same
    // time.
    await takeSession();
    if (!player || !isReady || !isWanted) return;
    isStarting = true;
    player.play();
    checkStart();
  };

  const bring = async (uri: string) => {
    const mine = {};
    loading = mine;
    isReady = false;
    isWanted = false;
    isStarting = false;
    wasPlaying = false;
    const current = held();
    // Otherwise a player that is playing would go on with the new file's start, before the seek below.
    current.pause();
    current.replace({ uri });
    await arrived(current);
    if (loading !== mine) return;
    onStatus = undefined;
    // Repeats the seek if the member has moved the position meanwhile.
    for (let at = 0; at !== place; ) {
      at = place;
      await current.seekTo(at, 0, 0);
      if (loading !== mine) return;
    }
    current.setPlaybackRate(speed, "high");
    isReady = true;
    if (isWanted) await start();
  };

  filmRelease.subscribe(async () => {
    if (Platform.OS !== "ios" || !player) return;
    // A film that has ended or was paused leaves the session in a mode in which the lock screen stays empty.
    await takeSession();
    // When a film's player closes, iPhones remove the lock screen's buttons, also those of the audio player.
    if (player && shown) player.setActiveForLockScreen(true, shown, lockScreen);
  });

  return {
    fetchAhead: (seconds) => {
      secondsAhead = seconds;
    },
    load: ({ url }, position) => {
      place = position;
      arriving = bring(addressOf(url));
      return arriving;
    },
    unload: () => {
      const closed = player;
      player = undefined;
      loading = undefined;
      arriving = undefined;
      onStatus = undefined;
      shown = undefined;
      isReady = false;
      isWanted = false;
      if (!closed) return;
      closed.pause();
      closed.clearLockScreenControls();
      closed.remove();
      // Until it is released, a headset's button could start the closed player again.
      closed.release();
    },
    play: () => {
      isWanted = true;
      if (isReady) void start();
    },
    pause: () => {
      isWanted = false;
      isStarting = false;
      // A player that is buffering sends no status when it is paused. With `wasPlaying` still true, a later start from
      // the lock screen would go unnoticed.
      wasPlaying = false;
      player?.pause();
    },
    seekTo: async (position) => {
      place = position;
      await (isReady ? player?.seekTo(position, 0, 0) : arriving);
    },
    setSpeed: (next) => {
      speed = next;
      player?.setPlaybackRate(next, "high");
    },
    read: () => {
      if (!player) return { position: 0, duration: 0 };
      return isReady
        ? { position: player.currentTime, duration: player.duration || 0 }
        : { position: place, duration: 0 };
    },
    show: ({ title, artist, album, artwork }) => {
      const names = { title, artist, albumTitle: album, artworkUrl: artwork && addressOf(artwork) };
      const before = shown;
      shown = names;
      if (!before) held().setActiveForLockScreen(true, names, lockScreen);
      else if (!isEqual(before, names)) held().updateLockScreenMetadata(names);
    },
    control: () => {},
  };
};
