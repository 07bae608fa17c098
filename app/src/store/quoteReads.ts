import { useSyncExternalStore } from "react";

let underWay = 0;
const listeners = new Set<() => void>();

const change = (by: number) => {
  underWay += by;
  for (const listener of [...listeners]) listener();
};

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** Counts a read of a plan's price until it has ended, however it ends. */
export const countQuoteRead = async <Value>(read: () => Promise<Value>): Promise<Value> => {
  change(1);
  try {
    return await read();
  } finally {
    change(-1);
  }
};

/** Whether the price on the page may be about to change: nothing is bought meanwhile. */
export const useIsQuoting = () => useSyncExternalStore(subscribe, () => underWay > 0);
