import AsyncStorage from "@react-native-async-storage/async-storage";
import * as SecureStore from "expo-secure-store";
import { Platform } from "react-native";

/**
 * How many encryption keys this Android phone has lost, kept in the plain store. After each loss the secrets move to a
 * new keychain service with a new key.
 */
const LOST_KEYS = "lostSecretKeys";

const keychainAfter = (lostKeys: number): SecureStore.SecureStoreOptions => ({
  // Readable while the phone is locked, since audiobooks go on playing and loading then. Never part of a backup.
  keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
  ...(lostKeys ? { keychainService: `secrets${lostKeys}` } : {}),
});

const countLostKeys = async () => Number(await AsyncStorage.getItem(LOST_KEYS));

const isUsable = async (keychain: SecureStore.SecureStoreOptions) => {
  try {
    await SecureStore.setItemAsync("trial", "works", keychain);
    return (await SecureStore.getItemAsync("trial", keychain)) === "works";
  } catch {
    return false;
  }
};

/**
 * An Android phone can damage a key, or the data encrypted with it. Reads then fail for good, and with a damaged key
 * writes too. A temporary failure looks the same. But if a new key works and the old one still fails, the old one is
 * lost, with the secrets.
 */
const withKeychain = async <T>(use: (keychain: SecureStore.SecureStoreOptions) => Promise<T>): Promise<T> => {
  const lostKeys = await countLostKeys();
  const keychain = keychainAfter(lostKeys);
  try {
    return await use(keychain);
  } catch (error) {
    const next = keychainAfter(lostKeys + 1);
    if (Platform.OS !== "android" || !(await isUsable(next))) throw error;
    return use(keychain).catch(async () => {
      await AsyncStorage.setItem(LOST_KEYS, String(lostKeys + 1));
      return use(next);
    });
  }
};

/** The phone's keychain. A secret that can't be unlocked any more reads as null. */
export const secretStore = {
  getItem: (key: string) => withKeychain((keychain) => SecureStore.getItemAsync(key, keychain)),
  setItem: (key: string, value: string) =>
    withKeychain((keychain) => SecureStore.setItemAsync(key, value, keychain)),
  removeItem: async (key: string) => SecureStore.deleteItemAsync(key, keychainAfter(await countLostKeys())),
};
