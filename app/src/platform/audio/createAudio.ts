import { logger } from "@/services/logger";
import type { PlaylistTrack } from "@/types";
import type { Audio, AudioEvents, AudioPlace, PlaybackService, Sound, SoundEvents } from "./types";

/** After this long a recording that hasn't loaded counts as failed. Otherwise the player would wait for ever. */
const PATIENCE_MS = 30_000;

const arrival = async (loading: Promise<void>) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const patience = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error("The recording has not arrived")), PATIENCE_MS);
  });
  try {
    await Promise.race([loading, patience]);
  } finally {
    clearTimeout(timer);
  }
};

interface Move {
  isWithinTrack: boolean;
  /** The track reached its end during the seek, which stops the sound: `play` has to be called again. */
  hasEnded: boolean;
}

/** The queue of tracks, for phones and browsers alike. The platform's own player has only one file at a time. */
export const createAudio = (createSound: (events: SoundEvents) => Sound): Audio => {
  let createService: (() => PlaybackService) | undefined;
  let isSetUp = false;
  let queue: PlaylistTrack[] = [];
  let index = 0;
  /** Whether the queue is meant to play. Already true while the file still loads. */
  let isPlaying = false;
  let isEnded = false;
  /** Where playback failed. The next `play` loads the file anew and goes on from there. */
  let broken: AudioPlace | undefined;
  /** The newest load or seek, until it has finished. */
  let move: Move | undefined;
  const listeners = new Set<Partial<AudioEvents>>();

  const tell = (report: (events: Partial<AudioEvents>) => void) => {
    for (const listener of [...listeners]) report(listener);
  };

  const setPlaying = (next: boolean) => {
    if (next === isPlaying) return;
    isPlaying = next;
    tell(({ playing }) => playing?.(next));
  };

  /** Runs a load or a seek. Only the newest one counts: an older one yields undefined, and its error is ignored. */
  const moving = async (isSeek: boolean, go: () => Promise<void>) => {
    // A seek while a track loads counts as part of that load.
    const isWithinTrack = isSeek && move?.isWithinTrack !== false;
    const mine: Move = { isWithinTrack, hasEnded: isWithinTrack && !!move?.hasEnded };
    move = mine;
    isEnded = false;
    try {
      await go();
    } catch (error) {
      if (move !== mine) return undefined;
      move = undefined;
      throw error;
    }
    if (move !== mine) return undefined;
    move = undefined;
    tell(({ moved }) => moved?.());
    return mine;
  };

  const place = async (at: AudioPlace) => {
    const track = queue[at.index];
    if (!track) return;
    index = at.index;
    broken = undefined;
    try {
      await moving(false, () => {
        const loaded = sound.load(track, at.position);
        // Called before the file has loaded: browsers allow sound only right after a press.
        if (isPlaying) sound.play();
        return arrival(loaded);
      });
    } catch (error) {
      broken = at;
      setPlaying(false);
      throw error;
    }
  };

  const skipTo = (next: number) => place({ index: next, position: 0 });

  const hasNext = () => index + 1 < queue.length;

  const goOn = () =>
    skipTo(index + 1).catch((error) => logger.warn("The next track could not be played", error));

  const end = () => {
    isEnded = true;
    tell(({ ended }) => ended?.());
    setPlaying(false);
  };

  const isBeforeEnd = () => {
    const { position, duration } = sound.read();
    return position + 1 < duration;
  };

  const sound = createSound({
    playing: (next) => {
      if (move && !move.isWithinTrack) return;
      // On Android a headset's button starts the native player directly, which reloads a failed file and begins the
      // last track anew.
      if (next) broken = undefined;
      if (next && isBeforeEnd()) isEnded = false;
      if (!isEnded) setPlaying(next);
    },
    ended: () => {
      if (move) move.hasEnded = true;
      else if (hasNext()) void goOn();
      else end();
    },
    ticked: () => tell(({ ticked }) => ticked?.()),
    refused: () => setPlaying(false),
    failed: (position) => {
      if (broken || !queue.length || (move && !move.isWithinTrack)) return;
      move = undefined;
      broken = { index, position };
      setPlaying(false);
    },
  });

  const seekTo = async (position: number) => {
    if (!queue.length) return;
    const { duration } = sound.read();
    const isToEnd = duration > 0 && position >= duration;
    // A seek to the very end wouldn't start the next track: phones may stop there, and browsers begin the track anew.
    if (isToEnd && hasNext()) return goOn();
    const within = Math.max(0, duration ? Math.min(position, duration) : position);
    const at = { index, position: within };
    if (broken) {
      broken = at;
      return;
    }
    try {
      const done = await moving(true, () => arrival(sound.seekTo(within)));
      if (done && isToEnd) {
        sound.pause();
        end();
      } else if (done?.hasEnded && isPlaying) sound.play();
    } catch {
      broken = at;
      setPlaying(false);
    }
  };

  const reset = async () => {
    queue = [];
    index = 0;
    move = undefined;
    broken = undefined;
    isEnded = false;
    sound.unload();
    setPlaying(false);
  };

  return {
    registerPlaybackService: (factory) => {
      createService = factory;
    },
    setUp: async ({ maxBuffer }) => {
      if (isSetUp) return;
      isSetUp = true;
      sound.fetchAhead(maxBuffer);
      try {
        await createService?.()();
      } catch (e) {
        logger.warn("The audio player could not be set up", e);
      }
    },
    setOptions: async () => {},
    load: (tracks, from = { index: 0, position: 0 }) => {
      queue = tracks;
      isPlaying = true;
      return place(tracks[from.index] ? from : { index: 0, position: 0 });
    },
    play: async () => {
      if (!queue.length) return;
      setPlaying(true);
      if (isEnded) await skipTo(0);
      else if (broken) await place(broken);
      else sound.play();
    },
    pause: () => {
      sound.pause();
      setPlaying(false);
    },
    seekTo,
    jumpBy: (seconds) => seekTo((broken ?? sound.read()).position + seconds),
    skipTo,
    skipToNext: () => skipTo(index + 1),
    skipToPrevious: () => skipTo(index - 1),
    setSpeed: sound.setSpeed,
    isPlaying: () => isPlaying,
    read: () => {
      const track = queue[index];
      if (!track || move || broken) return undefined;
      return { ...sound.read(), index, track, tracks: queue };
    },
    listen: (events) => {
      listeners.add(events);
      return () => void listeners.delete(events);
    },
    show: sound.show,
    control: sound.control,
    reset,
    destroy: async () => {
      await reset();
      isSetUp = false;
    },
    stop: reset,
  };
};
