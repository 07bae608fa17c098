import { useSyncExternalStore } from "react";

let openPages = 0;
const listeners = new Set<() => void>();
const count = (change: 1 | -1) => {
  openPages += change;
  for (const listener of listeners) listener();
};
const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/**
 * Opens a page of the system's, such as the in-app browser, and ends when it is closed. On iPhones it comes to lie
 * below the app's own layers (react-native-screens keeps them in front), so these are out of sight until then.
 */
export const overLayers = async <Result>(open: () => Promise<Result>) => {
  count(1);
  try {
    return await open();
  } finally {
    count(-1);
  }
};

export const useHasSystemPage = () => useSyncExternalStore(subscribe, () => openPages > 0);
