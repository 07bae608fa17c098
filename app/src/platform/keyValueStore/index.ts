import { logger } from "@/services/logger";
import { plainStore } from "./plainStore";
import { secretStore } from "./secretStore";
import type { KeyValueStore } from "./types";

export type { KeyValueStore } from "./types";

/** The keys of secrets, which are stored in the phone's keychain instead of the plain store. */
const secretKeys = ["token"];

/**
 * iOS keeps the keychain when the app is deleted. An empty plain store means a new installation, which must not find
 * the old sign-in.
 */
const forgetLastInstallation = async () => {
  const plain = await plainStore.getAllKeys();
  if (plain.length) return;
  await Promise.all(secretKeys.map(secretStore.removeItem));
};
// Started before anything is written, since the plain store is only empty until then.
const ready = forgetLastInstallation().catch((e) => logger.warn("An earlier sign-in may be left", e));

const secrets: Omit<KeyValueStore, "getAllKeys"> = {
  getItem: async (key) => {
    await ready;
    return secretStore.getItem(key);
  },
  setItem: async (key, value) => {
    await ready;
    await secretStore.setItem(key, value);
  },
  removeItem: secretStore.removeItem,
};

const storeOf = (key: string) => (secretKeys.includes(key) ? secrets : plainStore);

export const keyValueStore: KeyValueStore = {
  getItem: (key) => storeOf(key).getItem(key),
  setItem: (key, value) => storeOf(key).setItem(key, value),
  removeItem: (key) => storeOf(key).removeItem(key),
  getAllKeys: async () => {
    const plain = await plainStore.getAllKeys();
    const held = await Promise.all(secretKeys.map(secrets.getItem));
    return [...plain, ...secretKeys.filter((_, i) => held[i] !== null)];
  },
};
