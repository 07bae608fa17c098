import { countInView } from "@/platform/lifecycle/countInView";

type Listener = (seconds: number) => void;

const listeners = new Set<Listener>();
let count: ReturnType<typeof countInView> | undefined;

/**
 * For how long nothing has arrived before the member's eyes, told each second. All downloads share it: they take turns
 * on few connections, so that one of them may wait for long while others arrive.
 */
export const silence = {
  broken: () => count?.restart(),
  /** Yields the call that ends it. */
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
