import { eachSecondInView } from "@/platform/lifecycle/eachSecondInView";

type Listener = (seconds: number) => void;

const listeners = new Set<Listener>();
let seconds = 0;
let stopClock: (() => void) | undefined;

const tick = () => {
  seconds += 1;
  for (const listener of [...listeners]) listener(seconds);
};

/**
 * For how long nothing has arrived, told each second. All downloads share it: they take turns on few connections, so
 * that one of them may wait for long while others arrive.
 */
export const silence = {
  broken: () => {
    seconds = 0;
  },
  /** Yields the call that ends it. */
  follow: (listener: Listener) => {
    listeners.add(listener);
    silence.broken();
    stopClock ??= eachSecondInView(tick);
    return () => {
      listeners.delete(listener);
      if (listeners.size) return;
      stopClock?.();
      stopClock = undefined;
    };
  },
};
