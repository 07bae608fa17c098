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

const showNames = ({ title, artist, album, artwork }: NowPlaying) => {
  if (!navigator.mediaSession) return;
  const pictures = artwork ? [{ src: artwork }] : [];
  navigator.mediaSession.metadata = new MediaMetadata({ title, artist, album, artwork: pictures });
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
      // A browser without this button.
    }
  }
};

/** One element for the life of the page: a browser that has let it sound once lets it go on. */
export const createSound = (events: SoundEvents): Sound => {
  const element = new window.Audio();
  element.preload = "auto";

  const report = () => {
    if (!element.ended) events.playing(!element.paused);
  };
  element.addEventListener("play", report);
  element.addEventListener("pause", report);
  element.addEventListener("ended", events.ended);
  element.addEventListener("error", () => element.getAttribute("src") && events.failed());
  for (const change of ["playing", "seeked", "ratechange"]) {
    element.addEventListener(change, () => showPosition(element));
  }

  return {
    open: async () => {},
    load: async (track, position) => {
      const ready = happens(element, "loadedmetadata");
      element.src = track.url;
      // Before the file is there this is where it will begin.
      element.currentTime = position;
      await ready;
      if (element.seeking) await happens(element, "seeked");
    },
    unload: () => {
      element.pause();
      element.removeAttribute("src");
      element.load();
      if (navigator.mediaSession) navigator.mediaSession.metadata = null;
    },
    play: () => {
      element.play().catch((error) => {
        // Another file or a pause that comes in between is no refusal.
        if (error.name === "NotAllowedError") events.refused();
      });
    },
    pause: () => element.pause(),
    seekTo: async (position) => {
      const done = happens(element, "seeked");
      element.currentTime = position;
      await done;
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
