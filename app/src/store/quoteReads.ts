import { useSyncExternalStore } from "react";
import { createShared } from "@/platform/createShared";

const underWay = createShared(0);

/** Counts a read of a plan's price until it has ended, however it ends. */
export const countQuoteRead = async <Value>(read: () => Promise<Value>): Promise<Value> => {
  underWay.set(underWay.get() + 1);
  try {
    return await read();
  } finally {
    underWay.set(underWay.get() - 1);
  }
};

/** Whether the price on the page may be about to change: nothing is bought meanwhile. */
export const useIsQuoting = () => useSyncExternalStore(underWay.subscribe, () => underWay.get() > 0);
