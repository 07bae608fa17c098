/** The browser's other windows and tabs with the app. They share everything that is stored. */
export const otherWindows = {
  /** Calls the listener when another window has changed or removed this stored key. Returns the unsubscribe function. */
  followKey: (key: string, listener: () => void) => {
    // The key is null when everything was removed at once.
    const follow = (event: StorageEvent) => {
      if (event.key === key || event.key === null) listener();
    };
    window.addEventListener("storage", follow);
    return () => window.removeEventListener("storage", follow);
  },
};
