/** How long the system takes to release the player of a film that was closed. */
const RELEASE_MS = 1000;

const listeners = new Set<() => void>();

export const filmRelease = {
  /** Calls back each time that a film's player has been released. */
  subscribe: (listener: () => void) => void listeners.add(listener),
  /** Called when a film is unmounted. */
  announce: () => {
    setTimeout(() => {
      for (const listener of listeners) listener();
    }, RELEASE_MS);
  },
};
