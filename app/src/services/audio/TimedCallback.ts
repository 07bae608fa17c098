let timer: ReturnType<typeof setTimeout> | undefined;
let due: { at: number; callback: () => void } | undefined;

const cancelSleepTimer = () => {
  clearTimeout(timer);
  due = undefined;
};

/**
 * Calls back after the given minutes. On Android no timer runs while the screen is off: there the player calls `check`
 * during playback.
 */
export const TimedCallback = {
  setSleepTimer: (minutes: number, callback: () => void) => {
    cancelSleepTimer();
    const duration = minutes * 60_000;
    due = { at: Date.now() + duration, callback };
    timer = setTimeout(TimedCallback.check, duration);
  },
  cancelSleepTimer,
  check: () => {
    if (!due || Date.now() < due.at) return;
    const { callback } = due;
    cancelSleepTimer();
    callback();
  },
};
