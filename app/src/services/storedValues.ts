import { otherWindows } from "@/platform/otherWindows";
import { storage } from "@/services/storage";
import type { AudiobookLibraryItem, PodcastLibraryItem, SignInClaims } from "@/types";

/** How a value is converted to the text that the store holds, and back. */
interface Form<Value> {
  write: (value: Value) => string;
  /** Yields nothing for a text that this form doesn't know. */
  read: (text: string) => Value | undefined;
}

export const text: Form<string> = { write: String, read: (stored) => stored };
const flag: Form<boolean> = { write: String, read: (stored) => stored === "true" };
/** Digits of base 36. */
const base36: Form<string> = {
  write: String,
  read: (stored) => (/^[0-9a-z]+$/i.test(stored) ? stored : undefined),
};
const id: Form<number> = {
  write: String,
  read: (stored) => (/^\d+$/.test(stored) ? Number(stored) : undefined),
};

const json = <Value>(isValue: (parsed: unknown) => boolean): Form<Value> => ({
  write: (value) => JSON.stringify(value),
  read: (stored) => {
    try {
      const parsed: unknown = JSON.parse(stored);
      return isValue(parsed) ? (parsed as Value) : undefined;
    } catch {
      return undefined;
    }
  },
});
/** A record or a list as JSON. What lies in the store may be of another shape, which counts as unreadable. */
export const record = <Value extends object = Record<string, unknown>>() =>
  json<Value>((parsed) => typeof parsed === "object" && parsed !== null && !Array.isArray(parsed));
export const list = <Entry>() => json<Entry[]>(Array.isArray);

/**
 * A value that outlives the run. It reads as `first` when nothing is stored or the text is unreadable. A
 * failure of the store itself is logged there and passed on. Call it here only, or for a key that is made from data.
 */
export const storedValue = <Value, First = Value>(key: string, form: Form<Value>, first: First) => ({
  read: async (): Promise<Value | First> => {
    const stored = await storage.getStorageObj(key);
    return stored === null ? first : (form.read(stored) ?? first);
  },
  write: (value: Value) => storage.putStorageObj({ key, value: form.write(value) }),
  clear: () => storage.delStorageObj(key),
  /** Calls the listener when another window of the browser has changed the value. Returns the unsubscribe function. */
  followOthers: (listener: () => void) => otherWindows.followKey(key, listener),
});

/** What the sign-in leaves on the device. The sign-out clears it. */
const ofSignIn = {
  token: storedValue("token", text, null),
  accountId: storedValue("accountId", id, null),
  /** What the sign-in cookie says of the member, for the time when the club cannot be asked. */
  claims: storedValue("jwt", record<SignInClaims>(), null),
};

/** Values that stay on the device after a sign-out. */
const ofDevice = {
  hasSeenTutorial: storedValue("hasLoggedInBefore", flag, false),
  visitorId: storedValue("visitor_id", base36, null),
  /** The API host that a tester has chosen. */
  apiHost: storedValue("apiHost", text, null),
  /** In the order in which they were chosen. If a book or an episode has several, the last one applies. */
  playingSpeeds: storedValue("playingSpeed", list<{ bookId: number | string; speed: string }>(), null),
  podcasts: storedValue("podcasts", list<PodcastLibraryItem>(), []),
  /** The account whose progress these episodes hold. */
  podcastsOwner: storedValue("podcastsOwner", id, null),
  audiobooks: storedValue("audioBooks", list<AudiobookLibraryItem>(), []),
  /** The account whose audiobooks these are. */
  audiobooksOwner: storedValue("audioBooksOwner", id, null),
  /** Whether a book's files are deleted once it has been heard to its end. */
  autoRemoveDownload: storedValue("autoRemoveDownload", flag, false),
  downloadOverWiFi: storedValue("downloadOverWiFi", flag, false),
};

/** Every key that the app stores, one line each. */
export const stored = { ...ofSignIn, ...ofDevice };

export const forgetSignIn = async () => {
  for (const value of Object.values(ofSignIn)) await value.clear();
};
