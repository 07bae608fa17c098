import { countInView } from "@/platform/lifecycle/countInView";

type Listener = (seconds: number) => void;

const listeners = new Set<Listener>();
let count: ReturnType<typeof countInView> | undefined;

/**
 * Reports each second for how long no download has received data with the app in view. All downloads share one count:
 * they take turns on few connections, so that one may wait long while others receive data.
 */
export const silence = {
  broken: () => count?.restart(),
  /** Returns the unsubscribe function. */
  follow: (listener: Listener) => {
    listeners.add(listener);
    count ??= countInView((seconds) => {
      for (const one of [...listeners]) one(seconds);
    });
    silence.broken();
    return () => {
      listeners.delete(listener);
      if (listeners.size) return;
      count?.stop();
      count = undefined;
    };
  },
};
