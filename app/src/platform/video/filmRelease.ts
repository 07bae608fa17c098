/** By then the system has released the player of a film that left its page. */
const RELEASE_MS = 1000;

const listeners = new Set<() => void>();

export const filmRelease = {
  /** Called after each. */
  subscribe: (listener: () => void) => void listeners.add(listener),
  /** To be called as a film leaves its page. */
  announce: () => {
    setTimeout(() => {
      for (const listener of listeners) listener();
    }, RELEASE_MS);
  },
};
