/*
 * Wraps the platform's key-value store. Each operation goes through `guarded`, which handles
 * failures in one place, and the success callbacks run after it, so an error thrown by such a
 * callback is not reported as a failure of the store.
 */
import { keyValueStore } from "@/platform/keyValueStore";
import { logger } from "@/services/logger";

type OnSuccess = () => void;
type OnError = (message: string) => void;

const guarded = async <T>(marker: string, action: () => Promise<T>, onError?: OnError) => {
  try {
    return await action();
  } catch (error) {
    const message = error instanceof Error ? error.message : String(error);
    onError?.(message);
    logger.error(marker, error);
    // Callers get a new error with the message alone; the original's class and name are lost, so
    // they can't tell failures apart by type.
    throw new Error(message);
  }
};

/** The device's persistent texts. A failure is logged, reported to `onError` and passed on. */
export const storage = {
  putStorageObj: async (
    { key, value }: { key: string; value: unknown },
    onSuccess?: OnSuccess,
    onError?: OnError,
  ) => {
    // An object would be stored as "[object Object]" and null as "null", so callers convert such
    // values first, as `storedValue` does.
    await guarded("logged- putStorageObj e:", () => keyValueStore.setItem(key, String(value)), onError);
    onSuccess?.();
  },
  /** null when nothing is stored under the key. */
  getStorageObj: (key: string, onError?: OnError) =>
    guarded("logged- getStorageObj e:", () => keyValueStore.getItem(key), onError),
  delStorageObj: async (key: string, onSuccess?: OnSuccess, onError?: OnError) => {
    await guarded("logged- delStrorageObj e:", () => keyValueStore.removeItem(key), onError);
    onSuccess?.();
  },
  getAllKeys: () => guarded("logged- getAllKeys e:", () => keyValueStore.getAllKeys()),
};
