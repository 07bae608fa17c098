import AsyncStorage from "@react-native-async-storage/async-storage";
import { logger } from "@/services/logger";
import { secretStore } from "./secretStore";
import type { KeyValueStore } from "./types";

export type { KeyValueStore } from "./types";

/** Secrets, kept by the phone's keychain in place of the plain store. */
const secretKeys = ["token"];

/** An iPhone's keychain outlives the app, whose plain store is empty only until somebody has opened it. */
const forgetLastInstallation = async () => {
  const plain = await AsyncStorage.getAllKeys();
  if (plain.length) return;
  await Promise.all(secretKeys.map(secretStore.removeItem));
};
// Asked before anything can be written.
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

/** Android stores a text of more than 2 MB, but can never read it again. */
const isTooLong = (error: unknown) =>
  /^(Row too big to fit into|Couldn't read row .* from) CursorWindow/.test((error as Error).message);

const plainTexts: Omit<KeyValueStore, "getAllKeys"> = {
  getItem: async (key) => {
    try {
      return await AsyncStorage.getItem(key);
    } catch (error) {
      if (!isTooLong(error)) throw error;
      // The libraries write nothing before they have read: without an answer they would stay lost for good.
      logger.warn(`What is stored as "${key}" is too long to be read`, error);
      return null;
    }
  },
  setItem: (key, value) => AsyncStorage.setItem(key, value),
  removeItem: (key) => AsyncStorage.removeItem(key),
};

const storeOf = (key: string) => (secretKeys.includes(key) ? secrets : plainTexts);

export const keyValueStore: KeyValueStore = {
  getItem: (key) => storeOf(key).getItem(key),
  setItem: (key, value) => storeOf(key).setItem(key, value),
  removeItem: (key) => storeOf(key).removeItem(key),
  getAllKeys: async () => {
    const plain = await AsyncStorage.getAllKeys();
    const held = await Promise.all(secretKeys.map(secrets.getItem));
    return [...plain, ...secretKeys.filter((_, i) => held[i] !== null)];
  },
};
