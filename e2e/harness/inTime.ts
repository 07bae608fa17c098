import { setTimeout as pause } from "node:timers/promises";

/** Throws if the work takes longer. Most of a browser's calls have no time limit, and never end when it hangs. */
export const inTime = <Value>(work: Promise<Value>, limitMs: number): Promise<Value> => {
  const late = pause(limitMs, undefined, { ref: false }).then(() => {
    throw new Error(`No end after ${limitMs / 1000} seconds`);
  });
  return Promise.race([work, late]);
};
