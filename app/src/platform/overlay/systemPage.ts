import { useSyncExternalStore } from "react";
import { createShared } from "@/platform/createShared";

/** The open pages of the system, with the time at which each was requested. */
const openPages = createShared<{ since: number }[]>([]);

/**
 * Opens a page of the system's, such as the in-app browser, and ends when it is closed. On iPhones it comes to lie
 * below the app's own layers (react-native-screens keeps them in front), so these are out of sight until then.
 */
export const overLayers = async <Result>(open: () => Promise<Result>) => {
  const page = { since: Date.now() };
  openPages.set([...openPages.get(), page]);
  try {
    return await open();
  } finally {
    openPages.set(openPages.get().filter((other) => other !== page));
  }
};

/** How long a page of the system may take to cover the app. */
const OPENING_MS = 2000;

/**
 * A touch that reaches the app proves that nothing of the system's covers it. The in-app browser doesn't tell of every
 * end: not when iOS refused to show it, nor when a second one was opened over it.
 */
export const forgetClosedPages = () => {
  const opening = openPages.get().filter(({ since }) => Date.now() - since < OPENING_MS);
  if (opening.length < openPages.get().length) openPages.set(opening);
};

export const useHasSystemPage = () =>
  useSyncExternalStore(openPages.subscribe, () => openPages.get().length > 0);
