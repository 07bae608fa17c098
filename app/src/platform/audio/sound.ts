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

/** Others fall silent and stay so once the player is closed, and the lock screen shows what plays. */
const takeSession = async () => {
  // Android keeps it through films, and each time it is set a phone call goes over to the loudspeaker.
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

/** Phones keep a speed less exactly than it was given. */
const isOther = (speed: number, heard: number) => Math.abs(speed - heard) > 0.01;

/**
 * The lock screen's buttons act on the player below by themselves and come back as changes of its state. It has
 * play, pause, position and jumps, and no buttons for another track.
 */
export const createSound = (events: SoundEvents): Sound => {
  /** From the first file until the sound is closed: as long as there is one, other apps stay silent. */
  let player: AudioPlayer | undefined;
  let secondsAhead = 0;
  let speed = 1;
  /** The newest file asked for, when it will be there, and whether it is. */
  let loading: object | undefined;
  let arriving: Promise<void> | undefined;
  let isReady = false;
  let isWanted = false;
  let wasPlaying = false;
  /**
   * Where the last report or the member has left it, in seconds. The lock screen moves a paused sound, too. A file that
   * is on its way begins there.
   */
  let place = 0;
  /** Told to play, and not known yet to do so. */
  let isStarting = false;
  let shown: AudioMetadata | undefined;
  let onStatus: ((status: AudioStatus) => void) | undefined;

  /** During a call Android lets nothing sound, and tells it in no event. */
  const checkStart = () => {
    if (!isStarting || !player?.isLoaded) return;
    isStarting = false;
    if (Platform.OS === "android" && !player.playing) events.refused();
  };

  const follow = (status: AudioStatus) => {
    onStatus?.(status);
    if (!isReady || !player) return;
    checkStart();
    // The lock screen can pause what waits for data, too.
    const isWaiting = status.isBuffering && status.timeControlStatus !== "paused";
    const hasTurned = !isWaiting && status.playing !== wasPlaying;
    const hasMoved = status.playing || Math.abs(status.currentTime - place) > 1;
    if (hasTurned) wasPlaying = status.playing;
    if (status.error) return events.failed(place);
    place = status.currentTime;
    if (status.didJustFinish) {
      // Android would play on by itself after a way back into the file.
      player.pause();
      events.ended();
    } else if (hasTurned) events.playing(status.playing);
    else if (hasMoved) events.ticked();
    // After a call the iPhone goes on at normal speed.
    if (status.playing && isOther(speed, status.playbackRate)) player?.setPlaybackRate(speed, "high");
  };

  const held = () => {
    if (player) return player;
    // An iPhone that shall fetch much may wait for it: it knows best by itself.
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
    // Each time: on iPhones a film leaves a mode behind in which others sound along.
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
    // What plays while it is replaced would play on, at the start of the new file.
    current.pause();
    current.replace({ uri });
    await arrived(current);
    if (loading !== mine) return;
    onStatus = undefined;
    // The member may move the place as long as the file is on its way.
    for (let at = 0; at !== place; ) {
      at = place;
      await current.seekTo(at, 0, 0);
      if (loading !== mine) return;
    }
    current.setPlaybackRate(speed, "high");
    isReady = true;
    if (isWanted) await start();
  };

  filmRelease.subscribe(() => {
    // An iPhone takes the buttons of the lock screen away with the film's player.
    if (Platform.OS === "ios" && player && shown) player.setActiveForLockScreen(true, shown, lockScreen);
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
      // Until then a headset's button would still start it.
      closed.release();
    },
    play: () => {
      isWanted = true;
      if (isReady) void start();
    },
    pause: () => {
      isWanted = false;
      isStarting = false;
      // What waits for data tells of no pause, and may go on at the lock screen's button.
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
