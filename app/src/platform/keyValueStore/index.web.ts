import type { KeyValueStore } from "./types";

export type { KeyValueStore } from "./types";

/** A browser has no keychain for pages: it serves development and keeps everything in the plain store. */
export const keyValueStore: KeyValueStore = {
  getItem: async (key) => localStorage.getItem(key),
  setItem: async (key, value) => localStorage.setItem(key, value),
  removeItem: async (key) => localStorage.removeItem(key),
  getAllKeys: async () => Object.keys(localStorage),
};
