import AsyncStorage from "@react-native-async-storage/async-storage";
import { logger } from "@/services/logger";
import type { KeyValueStore } from "./types";

const isTooBig = (error: unknown) =>
  /^(Row too big to fit into|Couldn't read row .* from) CursorWindow/.test((error as Error).message);

/** For a text of more than 16 KB, as most libraries are, Android has to ask for memory first. */
const canReadLongText = async () => {
  const text = "works".repeat(5000);
  try {
    await AsyncStorage.setItem("trial", text);
    return (await AsyncStorage.getItem("trial")) === text;
  } catch {
    return false;
  }
};

/**
 * Android stores a text of more than 2 MB, but can never read it again. A shorter one fails in the same words while
 * there is no memory for it. But if another long text can be read and this one still fails, it is lost.
 */
const getItem = async (key: string) => {
  try {
    return await AsyncStorage.getItem(key);
  } catch (error) {
    if (!isTooBig(error) || !(await canReadLongText())) throw error;
  }
  try {
    return await AsyncStorage.getItem(key);
  } catch (error) {
    if (!isTooBig(error)) throw error;
    // The libraries write nothing before they have read: without an answer they could never be kept again.
    logger.warn(`What is stored as "${key}" is too long to be read`, error);
    return null;
  }
};

/** The phone's open store. A text that can't be read any more reads as null. */
export const plainStore: KeyValueStore = {
  getItem,
  setItem: (key, value) => AsyncStorage.setItem(key, value),
  removeItem: (key) => AsyncStorage.removeItem(key),
  getAllKeys: () => AsyncStorage.getAllKeys(),
};
