import { files, type OpenFile } from "@/platform/files";
import type { NowPlaying, RemoteControls, Sound, SoundEvents } from "./types";

/** Waits for the event; fails when the file does. */
const happens = (element: HTMLMediaElement, event: string) => {
  const listening = new AbortController();
  const { signal } = listening;
  return new Promise<void>((resolve, reject) => {
    const fail = () => reject(new Error(element.error?.message || "The recording can't be played"));
    element.addEventListener(event, () => resolve(), { signal });
    element.addEventListener("error", fail, { signal });
  }).finally(() => listening.abort());
};

/** Shows where the sound stands on the system's own controls. */
const showPosition = ({ duration, currentTime, playbackRate }: HTMLMediaElement) => {
  if (!Number.isFinite(duration) || !duration) return;
  const position = Math.min(currentTime, duration);
  navigator.mediaSession?.setPositionState({ duration, position, playbackRate });
};

const isOnDevice = (file: string) => file.startsWith("/");

/** Keeps one file on the device open at a time. If two are requested, the later request wins. */
const createHolder = () => {
  let held: OpenFile | undefined;
  let asked: object | undefined;
  const close = () => {
    asked = undefined;
    held?.close();
    held = undefined;
  };
  return {
    close,
    open: async (file: string) => {
      close();
      const mine = {};
      asked = mine;
      const opened = await files.open(file);
      if (asked === mine) {
        held = opened;
        return opened.address;
      }
      opened.close();
      throw new Error("Another file was asked for");
    },
  };
};

const artworkHolder = createHolder();

const showNames = ({ title, artist, album, artwork }: NowPlaying) => {
  const session = navigator.mediaSession;
  if (!session) return;
  const show = (src?: string) => {
    const pictures = src ? [{ src }] : [];
    session.metadata = new MediaMetadata({ title, artist, album, artwork: pictures });
  };
  artworkHolder.close();
  if (!artwork || !isOnDevice(artwork)) return show(artwork);
  show();
  artworkHolder.open(artwork).then(show, () => {});
};

const control = (controls: RemoteControls) => {
  const handlers: [MediaSessionAction, (details: MediaSessionActionDetails) => void][] = [
    ["play", controls.play],
    ["pause", controls.pause],
    ["stop", controls.stop],
    ["nexttrack", controls.next],
    ["previoustrack", controls.previous],
    ["seekbackward", controls.jumpBackward],
    ["seekforward", controls.jumpForward],
    ["seekto", ({ seekTime }) => controls.seek(seekTime ?? 0)],
  ];
  for (const [action, handler] of handlers) {
    try {
      navigator.mediaSession?.setActionHandler(action, handler);
    } catch {
      // This browser doesn't support the action.
    }
  }
};

/**
 * One audio element for the life of the page: once a press has started it, browsers let it play later files by itself.
 */
export const createSound = (events: SoundEvents): Sound => {
  const element = new window.Audio();
  element.preload = "auto";
  const recording = createHolder();
  /** Whether the file that is being opened shall sound at once. */
  let isWanted = false;

  const unload = () => {
    isWanted = false;
    element.pause();
    element.removeAttribute("src");
    element.load();
    recording.close();
  };

  const play = () => {
    isWanted = true;
    element.play().catch((error) => {
      // `play` also fails when a pause or another file interrupts it. That is no refusal.
      if (error.name === "NotAllowedError") events.refused();
    });
  };

  /** Opening takes a moment, in which the file before must not be heard. */
  const openOnDevice = async (file: string) => {
    unload();
    return recording.open(file);
  };

  const report = () => {
    if (!element.ended) events.playing(!element.paused);
  };
  element.addEventListener("play", report);
  element.addEventListener("pause", report);
  element.addEventListener("ended", events.ended);
  element.addEventListener("timeupdate", events.ticked);
  element.addEventListener("error", () => element.getAttribute("src") && events.failed(element.currentTime));
  for (const change of ["playing", "seeked", "ratechange"]) {
    element.addEventListener(change, () => showPosition(element));
  }

  return {
    fetchAhead: () => {},
    load: async (track, position) => {
      const wasOpened = isOnDevice(track.url);
      const address = wasOpened ? await openOnDevice(track.url) : track.url;
      if (!wasOpened) recording.close();
      const ready = happens(element, "loadedmetadata");
      element.src = address;
      // While the file still loads, this sets where it begins.
      element.currentTime = position;
      if (wasOpened && isWanted) play();
      await ready;
      if (element.seeking) await happens(element, "seeked");
    },
    unload: () => {
      unload();
      artworkHolder.close();
      if (navigator.mediaSession) navigator.mediaSession.metadata = null;
    },
    play,
    pause: () => {
      isWanted = false;
      element.pause();
    },
    seekTo: async (position) => {
      // While the file still loads, this sets where it begins, and no `seeked` event follows.
      const ready = element.readyState ? undefined : happens(element, "loadedmetadata");
      element.currentTime = position;
      await ready;
      if (element.seeking) await happens(element, "seeked");
    },
    setSpeed: (speed) => {
      // A new file begins with the default.
      element.defaultPlaybackRate = speed;
      element.playbackRate = speed;
    },
    read: () => ({
      position: element.currentTime,
      duration: Number.isFinite(element.duration) ? element.duration : 0,
    }),
    show: showNames,
    control,
  };
};
