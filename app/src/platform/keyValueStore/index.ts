import AsyncStorage from "@react-native-async-storage/async-storage";
import * as SecureStore from "expo-secure-store";
import type { KeyValueStore } from "./types";

export type { KeyValueStore } from "./types";

/** Secrets, kept by the phone's keychain in place of the plain store. */
const secretKeys = ["token"];

/** Audiobooks play on, and load, while the phone is locked; backups never hold the secrets. */
const secretOptions: SecureStore.SecureStoreOptions = {
  keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
};

export const keyValueStore: KeyValueStore = {
  getItem: (key) =>
    secretKeys.includes(key) ? SecureStore.getItemAsync(key, secretOptions) : AsyncStorage.getItem(key),
  setItem: (key, value) =>
    secretKeys.includes(key)
      ? SecureStore.setItemAsync(key, value, secretOptions)
      : AsyncStorage.setItem(key, value),
  removeItem: (key) =>
    secretKeys.includes(key) ? SecureStore.deleteItemAsync(key, secretOptions) : AsyncStorage.removeItem(key),
  getAllKeys: async () => {
    const plain = await AsyncStorage.getAllKeys();
    const secrets = await Promise.all(secretKeys.map((key) => SecureStore.getItemAsync(key, secretOptions)));
    return [...plain, ...secretKeys.filter((_, i) => secrets[i] !== null)];
  },
};
