/*
 * Restores the stored library into memory and adds the member's purchases to it. `mergeFromClub`
 * waits for the one load of the run, reads the purchases and hands them to `mergeLibrary`, which
 * then looks for files of the books that are new. Both paths ask `checkDevice` what the device
 * holds. The load has to come first, because it replaces the whole list.
 */
import { audiobookApi } from "@/api/audiobookApi";
import { signedInMember } from "@/services/account/signedInMember";
import { finished, notStarted } from "@/services/audio/listeningProgress";
import { readNewest } from "@/services/clubReads";
import { logger } from "@/services/logger";
import { stored, storedValue, text } from "@/services/storedValues";
import type { AudiobookLibraryItem, ListeningProgress, PurchasedAudiobook } from "@/types";
import { memoryLibrary } from "./audiobookLibrary";
import { isDownloading } from "./downloads/downloadAudiobook";
import { failedDownload } from "./downloads/downloadErrors";
import { initializeDownloadStatus } from "./downloads/savedBook";

const { get, dispatch } = memoryLibrary;

/** Earlier versions of the app kept the place in a book as a text under the name of its files. */
const getLegacyReadingProgress = async (fileName: string): Promise<ListeningProgress> => {
  const written = fileName ? await storedValue(fileName, text, null).read() : null;
  if (!written) return notStarted;
  // For example, "One--!!--40--!!--20--!!--60" is chapter "One" at 40, with 20 of 60 left. Parts
  // that are missing or no numbers become 0.
  const [trackName = "", position, timeLeft, totalTime] = written.split("--!!--");
  if (trackName === "finished") return finished;
  // No chapter has been identified yet, hence the index -1. `placeIn` then goes by the title, or
  // by the time: 60 - 20 = 40.
  return {
    status: "inProgress",
    trackIndex: -1,
    trackName,
    position: Number(position) || 0,
    timeLeft: Number(timeLeft) || 0,
    totalTime: Number(totalTime) || 0,
    duration: 0,
  };
};

/**
 * An error becomes a failed status without a playlist. One bad book thus can't end the loop over
 * the others, and `findDownloads` skips it.
 */
const checkDevice = async (book: AudiobookLibraryItem) => {
  try {
    return await initializeDownloadStatus(book);
  } catch (error) {
    logger.warn("Error initializing download status", error);
    return { downloadStatus: failedDownload("Error initializing download status") };
  }
};

const restore = async () => {
  const books: AudiobookLibraryItem[] = [];
  for (const book of await stored.audiobooks.read()) {
    const progress = book.progress ?? (await getLegacyReadingProgress(book.fileName));
    const found = await checkDevice(book);
    const isPlayable = found.downloadStatus.status === "downloaded";
    // The order of the spreads matters: what was found on the device replaces the stored status,
    // and the player always starts out stopped.
    books.push({ ...book, progress, ...found, playerStatus: { status: "stopped", isPlayable } });
  }
  dispatch({ type: "replace", payload: books });
};

let loading: Promise<void> | undefined;

/** Loads the stored library once per run. Await it before any other change, which it would overwrite. */
export const loadLibrary = () => {
  // Callers share one promise. As the error is caught inside it, a failed load resolves too and
  // isn't tried again.
  loading ??= restore().catch((error) => logger.warn("Error initializing library", error));
  return loading;
};

/** Files may still be on the device from the member's last sign-in. Marks their books as downloaded. */
const findDownloads = async (ids: number[]) => {
  for (const id of ids) {
    const held = () => get().find(({ digitalAssetId }) => digitalAssetId === id);
    const book = held();
    if (!book?.fileName || isDownloading(id)) continue;
    const { downloadStatus, playlist } = await checkDevice(book);
    // The book is looked up again, since it may have been removed or its download begun during the
    // check.
    const isUntouched = held()?.downloadStatus.status === "not-downloaded" && !isDownloading(id);
    if (!playlist || !isUntouched) continue;
    dispatch({ type: "playlist", payload: { id, playlist } });
    dispatch({ type: "download", payload: { id, status: downloadStatus } });
    dispatch({ type: "able-to-play", payload: { id } });
  }
};

/** Merges the member's purchases into the library. */
export const mergeLibrary = async (books: PurchasedAudiobook[]) => {
  // Has to be read before the merge, or no book would count as new.
  const known = new Set(get().map(({ digitalAssetId }) => digitalAssetId));
  dispatch({ type: "merge", payload: books });
  const ids = get().map(({ digitalAssetId }) => digitalAssetId);
  await findDownloads(ids.filter((id) => !known.has(id)));
};

/** Brings the signed-in member's library up to date. */
export const mergeFromClub = async () => {
  if (signedInMember.id() === undefined) return;
  // Taken before the first wait, so that purchases aren't merged if the member changes meanwhile.
  const isSameMember = signedInMember.mark();
  await loadLibrary();
  const books = await readNewest("purchasedAudiobooks", audiobookApi.getAllAudioBooks);
  if (isSameMember()) await mergeLibrary(books);
};
