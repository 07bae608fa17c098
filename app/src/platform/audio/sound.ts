import { type AudioPlayer, type AudioStatus, createAudioPlayer, setAudioModeAsync } from "expo-audio";
import type { Sound, SoundEvents } from "./types";

const addressOf = (file: string) => (file.startsWith("/") ? `file://${file}` : file);

/**
 * The lock screen's buttons act on the player below by themselves and come back as changes of its state. It has
 * play, pause, position and jumps, and no buttons for another track.
 */
export const createSound = (events: SoundEvents): Sound => {
  let player: AudioPlayer | undefined;
  let speed = 1;
  let isReady = false;
  let isWanted = false;
  let wasPlaying = false;
  let onStatus: ((status: AudioStatus) => void) | undefined;

  const follow = (status: AudioStatus) => {
    onStatus?.(status);
    if (!isReady) return;
    if (status.error) events.failed();
    else if (status.didJustFinish) events.ended();
    else if (!status.isBuffering && status.playing !== wasPlaying) events.playing(status.playing);
    if (!status.isBuffering) wasPlaying = status.playing;
  };

  const held = () => {
    if (player) return player;
    player = createAudioPlayer(null, { keepAudioSessionActive: true });
    player.addListener("playbackStatusUpdate", follow);
    return player;
  };

  const arrived = () =>
    new Promise<void>((resolve, reject) => {
      onStatus = ({ error }) => {
        if (error) reject(new Error(error));
        // The status may still be that of the file before.
        else if (held().isLoaded) resolve();
      };
    });

  return {
    open: () =>
      setAudioModeAsync({
        playsInSilentMode: true,
        shouldPlayInBackground: true,
        interruptionMode: "doNotMix",
        allowsRecording: false,
        shouldRouteThroughEarpiece: false,
      }),
    load: async (track, position) => {
      isReady = false;
      isWanted = false;
      wasPlaying = false;
      held().pause();
      held().replace({ uri: addressOf(track.url) });
      await arrived();
      onStatus = undefined;
      if (position) await held().seekTo(position);
      held().setPlaybackRate(speed, "high");
      isReady = true;
      if (isWanted) held().play();
    },
    unload: () => {
      isReady = false;
      isWanted = false;
      player?.pause();
      player?.clearLockScreenControls();
      player?.replace(null);
    },
    play: () => {
      isWanted = true;
      if (isReady) held().play();
    },
    pause: () => {
      isWanted = false;
      player?.pause();
    },
    seekTo: (position) => held().seekTo(position),
    setSpeed: (next) => {
      speed = next;
      player?.setPlaybackRate(next, "high");
    },
    read: () => ({ position: player?.currentTime ?? 0, duration: player?.duration || 0 }),
    show: ({ title, artist, album, artwork }) =>
      held().setActiveForLockScreen(
        true,
        { title, artist, albumTitle: album, artworkUrl: artwork && addressOf(artwork) },
        { showSeekBackward: true, showSeekForward: true },
      ),
    control: () => {},
  };
};
