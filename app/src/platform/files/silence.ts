import { lifecycle } from "@/platform/lifecycle";

type Listener = (seconds: number) => void;

const listeners = new Set<Listener>();
let seconds = 0;
let clock: ReturnType<typeof setInterval> | undefined;

/** Hidden, a phone may sleep at any time and goes on once it is taken up again: that is no silence. */
const tick = () => {
  if (lifecycle.current() !== "active") return;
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
    clock ??= setInterval(tick, 1000);
    return () => {
      listeners.delete(listener);
      if (listeners.size) return;
      clearInterval(clock);
      clock = undefined;
    };
  },
};
