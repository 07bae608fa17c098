import AsyncStorage from "@react-native-async-storage/async-storage";
import { logger } from "@/services/logger";
import type { KeyValueStore } from "./types";

const isTooBig = (error: unknown) =>
  /^(Row too big to fit into|Couldn't read row .* from) CursorWindow/.test((error as Error).message);

/**
 * Whether Android has memory for long texts. It has to allocate some for more than 16 KB, which most libraries have.
 */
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
 * Android stores a text of more than 2 MB, but can never read it again. A shorter one fails with the same error while
 * memory is short. But if another long text can be read and this one still fails, it is lost.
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
    // The libraries of books and episodes only write after a successful read: with an error here they could never be
    // saved again.
    logger.warn(`What is stored as "${key}" is too long to be read`, error);
    return null;
  }
};

/** The phone's unencrypted store. A text that can't be read any more reads as null. */
export const plainStore: KeyValueStore = {
  getItem,
  setItem: (key, value) => AsyncStorage.setItem(key, value),
  removeItem: (key) => AsyncStorage.removeItem(key),
  getAllKeys: () => AsyncStorage.getAllKeys(),
};
