/*
 * Keeps the shared playback state in step with the device's audio, the libraries and the stored
 * speeds. Operations change the state through `set` and give `audio` its orders. In the other
 * direction, the audio's events come in through `follow`, the reader takes a position, and its
 * callback writes track and progress back into the state. Events on `appEmitter` tell the rest of
 * the app about stops, pauses and changes of playlist. Until `follow` is called, neither audio
 * events nor a sign-out reach the state.
 */
import type { Audio } from "@/platform/audio/types";
import { createShared } from "@/platform/createShared";
import { lifecycle } from "@/platform/lifecycle";
import { signedInMember } from "@/services/account/signedInMember";
import { logEvent } from "@/services/analytics/analyticsService";
import { appEmitter } from "@/services/appEmitter";
import { TimedCallback } from "@/services/audio/TimedCallback";
import { stored } from "@/services/storedValues";
import type { PlayerOperations, PlayerState, Playlist, SpeedOption } from "@/types";
import { createReader } from "./createReader";
import { changeState, firstState, kindChange } from "./playerState";
import { chapterTimeLeft, totalTimeLeft } from "./timeLeft";

/**
 * How often the position is read. Each time renders the player, which nobody sees while the app is in the background.
 */
const READ_MS = 400;
const READ_HIDDEN_MS = 20_000;

/** Calls `onLeave` when a member signs out. A visitor who signs in can go on listening. */
const followMember = (onLeave: () => void) => {
  let member = signedInMember.id();
  return signedInMember.subscribe(() => {
    // `member` still holds the id from before this notification. Going from 7 to undefined, or
    // straight from 7 to 8, calls `onLeave`; going from undefined to 7 doesn't.
    if (member !== undefined) onLeave();
    member = signedInMember.id();
  });
};

/** The app's only player. `audio` plays the sound on the device. */
export const createPlayer = (audio: Audio) => {
  const state = createShared(firstState);
  let isHidden = false;
  // Zero makes the first tick due at once, as the time since then exceeds both intervals.
  let readAt = 0;

  const set = (patch: Partial<PlayerState>) => {
    const next = changeState(state.get(), patch);
    // `changeState` returns the same object when no field differs, so an unchanged state isn't set
    // again.
    if (next !== state.get()) state.set(next);
  };

  const setCurrentPlaylist = (currentPlaylist: Playlist | null) => {
    // Must come before `set`, which overwrites the playlist to compare with.
    const change = kindChange(state.get().currentPlaylist, currentPlaylist);
    set({ currentPlaylist });
    if (change.changedToAudiobookPlaylist || change.changedToPodcastPlaylist) {
      appEmitter.emit("playlistChangeFromPlayer", change);
    }
  };

  const applySpeed = (playingSpeed: SpeedOption) => {
    set({ playingSpeed });
    audio.setSpeed(playingSpeed.value);
  };

  const showNames = () => {
    const { currentPlaylist, currentTrack } = state.get();
    if (!currentPlaylist || !currentTrack) return;
    const { bookTitle } = currentPlaylist;
    const artwork = currentTrack.artwork || currentPlaylist.cover;
    audio.show({ title: currentTrack.title, artist: bookTitle, album: bookTitle, artwork });
  };

  const { read, resume, begin, end } = createReader(audio, ({ track }, { position, duration }) => {
    readAt = Date.now();
    // Compared before `set` replaces the current track, and by identity: another object counts as
    // the next track even if its fields are equal.
    const isNext = track !== state.get().currentTrack;
    set({ currentTrack: track, progress: { position, duration, buffered: 0 } });
    if (isNext) showNames();
  });

  const playPlaylist: PlayerOperations["playPlaylist"] = async (playlist, from) => {
    setCurrentPlaylist(playlist);
    // Forgets that the last book was finished. Without this, the new book could not emit its own
    // end.
    begin(!!playlist.podcastType);
    // An index outside the playlist falls back to the first track, and an empty playlist gives
    // null.
    const currentTrack = playlist.tracks[from?.index ?? 0] ?? playlist.tracks[0] ?? null;
    const progress = { position: from?.position ?? 0, duration: 0, buffered: 0 };
    // Awaited only at the end, so that the new track and its names show while the sound is still
    // loading.
    const loading = audio.load(playlist.tracks, from);
    set({ currentTrack, progress, isPlaying: audio.isPlaying() });
    showNames();
    await loading;
  };

  const operations: PlayerOperations = {
    playPlaylist,
    playTRLK: async (playlist) => {
      // Marks the episode that was playing as stopped.
      appEmitter.emit("stopFromPlayer", {});
      await playPlaylist(playlist);
      void logEvent("played_trlk", { id: playlist.id });
    },
    closeAudioPlayer: async () => {
      // Emits the last position while the playlist is still in the state. The libraries get it
      // before the stop.
      read();
      appEmitter.emit("stopFromPlayer", {});
      setCurrentPlaylist(null);
      set({
        currentTrack: null,
        progress: firstState.progress,
        showExpandedAudioPlayer: false,
        showAudioPlayerDrawer: false,
      });
      await audio.reset();
    },
    handleAppStateChange: (appState) => {
      if (appState !== "background" && appState !== "active") return;
      isHidden = appState === "background";
      // Coming back, the member would otherwise see a position up to 20 seconds old.
      read();
    },
    setSpeed: (speed) => {
      applySpeed(speed);
      const bookId = state.get().currentPlaylist?.id;
      if (bookId === undefined) return;
      const remember = async () => {
        const earlier = (await stored.playingSpeeds.read()) ?? [];
        // Appends without removing the book's earlier entry. `updateSpeedOnFocus` therefore has to
        // take the last one.
        await stored.playingSpeeds.write([...earlier, { bookId, speed: String(speed.value) }]);
      };
      // `stored` logs its own errors. The speed applies even if it couldn't be stored.
      remember().catch(() => {});
    },
    setSleep: (sleepTimer) => {
      if (sleepTimer.type === "reset") TimedCallback.cancelSleepTimer();
      else {
        TimedCallback.setSleepTimer(sleepTimer.value, () => {
          // May run only when the member resumes the book, long after the timer ran out. `isPlaying` is still false
          // then, and the book must play on.
          if (state.get().isPlaying) audio.pause();
          set({ sleepTimer: undefined });
        });
      }
      set({ sleepTimer });
    },
    getTotalTimeRemaining: (position = 0, raw = false) => totalTimeLeft(state.get(), position, raw),
    getChapterTimeLeft: () => chapterTimeLeft(state.get()),
    togglePlayback: async () => {
      if (audio.isPlaying()) audio.pause();
      else await audio.play();
    },
    skipToTrack: audio.skipTo,
    seekTo: audio.seekTo,
    jumpBy: audio.jumpBy,
    handleClickTrack: (eventName, action) => {
      const { bookTitle, id } = state.get().currentPlaylist ?? {};
      void logEvent(eventName, { productTitle: bookTitle, productId: id });
      action?.();
    },
    updateSpeedOnFocus: async () => {
      const playlist = state.get().currentPlaylist;
      if (!playlist) return;
      const speeds = await stored.playingSpeeds.read();
      // The member may have changed books during the read, and the speed found would belong to the
      // old one.
      if (!speeds || state.get().currentPlaylist?.id !== playlist.id) return;
      // With the entries "1" and then "1.5" for this book, the result is 1.5, shown as "1.5x". A
      // book without an entry goes back to 1.
      const speed = speeds.findLast(({ bookId }) => bookId === playlist.id)?.speed ?? "1";
      applySpeed({ option: `${speed}x`, value: Number(speed) });
    },
    updateDuration: async () => showNames(),
    setCurrentPlaylist,
    // The default is worked out at each call, so calling it without a value toggles the player.
    setExpandAudioPlayer: (value = !state.get().showExpandedAudioPlayer) =>
      set({ showExpandedAudioPlayer: value }),
    setExpandAudioPlayerDrawer: (value = !state.get().showAudioPlayerDrawer) =>
      set({ showAudioPlayerDrawer: value }),
  };

  return {
    get: state.get,
    subscribe: state.subscribe,
    operations,
    /** Keeps the state up to date with the audio's events. Returns the function that ends it. */
    follow: () => {
      isHidden = lifecycle.current() === "background";
      const stops = [
        audio.listen({
          playing: (isPlaying) => {
            // Comes first so that, on a pause, the last position goes out before
            // `pauseFromPlayer`.
            read();
            set({ isPlaying });
            if (isPlaying) resume();
            else appEmitter.emit("pauseFromPlayer", {});
          },
          // Uses the audio's ticks as a timer: JavaScript timers don't run on an Android phone whose screen is off.
          ticked: () => {
            // With the app visible, a tick 250 ms after the last reading only checks the sleep
            // timer, and one after 450 ms reads. Reading checks the timer too, so neither branch
            // misses it.
            const isDue = !audio.isPlaying() || Date.now() - readAt >= (isHidden ? READ_HIDDEN_MS : READ_MS);
            if (isDue) read();
            else TimedCallback.check();
          },
          moved: read,
          ended: end,
        }),
        lifecycle.subscribe(operations.handleAppStateChange),
        followMember(() => void operations.closeAudioPlayer()),
      ];
      return () => {
        for (const stop of stops) stop();
      };
    },
  };
};
