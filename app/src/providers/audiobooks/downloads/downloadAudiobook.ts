/*
 * Starts the download of a book in the library and sees it through to its outcome or its removal.
 * The preparation is awaited and the transfer is not, so a caller gets control back while the
 * files are still arriving. Failures of both are stored as the book's `failed` status instead of
 * being thrown. The `running` set keeps a second download of the same book out until the cleanup
 * of the first is over.
 */
import { audiobookApi } from "@/api/audiobookApi";
import { files } from "@/platform/files";
import { bookFolder } from "@/services/audio/bookFolder";
import { hasArchiveDownloads } from "@/services/audio/hasArchiveDownloads";
import { logger } from "@/services/logger";
import { messageOf } from "@/services/outcome";
import { stored } from "@/services/storedValues";
import type { AudiobookLibraryItem } from "@/types";
import { memoryLibrary } from "../audiobookLibrary";
import { downloadArchive } from "./downloadArchive";
import { downloadChapters } from "./downloadChapters";
import { DownloadErrors, failedDownload, hasGbAvailable } from "./downloadErrors";
import { watchWish } from "./watchWish";

const { get, dispatch } = memoryLibrary;

/** The ids of the books that are being downloaded, even if their member has signed out meanwhile. */
const running = new Set<number>();

export const isDownloading = (digitalAssetId: number) => running.has(digitalAssetId);

/** A book that was bought before its publication may have got its file name since. */
const withFileName = async (book: AudiobookLibraryItem) => {
  if (book.fileName) return book;
  const named = { ...book, fileName: await audiobookApi.getAudioookFilename(book.digitalAssetId) };
  // The list is read after the request has been answered, so that changes made to other books
  // meanwhile are kept.
  const payload = get().map((item) => (item.digitalAssetId === book.digitalAssetId ? named : item));
  dispatch({ type: "replace", payload });
  return named;
};

const start = async (found: AudiobookLibraryItem) => {
  const book = await withFileName(found);
  // Files left by the failed attempt must not mix with those of the new one.
  if (book.downloadStatus.status === "failed") {
    await files.delete(bookFolder(book)).catch((error) => logger.warn("ERROR deleting", error));
  }
  if (!(await hasGbAvailable())) throw new Error(DownloadErrors.NOT_ENOUGH_SPACE);
  const token = await stored.token.read();
  if (!token) throw new Error("No authentication token found.");
  const isWiFiOnly = await stored.downloadOverWiFi.read();
  return { book, terms: { headers: { Authorization: token }, isWiFiOnly } };
};

/** Starts the download of a purchased book. Progress and outcome are in the book's `downloadStatus`. */
export const downloadAudiobook = async (digitalAssetId: number) => {
  const found = get().find((item) => item.digitalAssetId === digitalAssetId);
  if (!found) throw new Error("Audiobook not found");
  const { status } = found.downloadStatus;
  if (running.has(digitalAssetId) || (status !== "not-downloaded" && status !== "failed")) return;
  // Added before the first `await`: the status changes only later, so a second tap would still
  // pass the check above.
  running.add(digitalAssetId);

  const fail = (error: unknown) => {
    logger.warn("An audiobook was not downloaded", error);
    const payload = { id: digitalAssetId, status: failedDownload(messageOf(error)) };
    dispatch({ type: "download", payload });
  };
  const end = () => void running.delete(digitalAssetId);
  const carryOut = async ({ book, terms }: Awaited<ReturnType<typeof start>>) => {
    const wish = watchWish(digitalAssetId);
    try {
      await (hasArchiveDownloads ? downloadArchive : downloadChapters)(book, terms, wish);
    } catch (error) {
      // Aborting makes the transfer fail too, but after a removal or sign-out that is no error to
      // show.
      if (wish.isWanted()) fail(error);
    }
    wish.end();
    if (wish.isWanted()) return;
    // A progress report may have changed the status after the removal, so it is reset here once
    // the transfer has ended.
    dispatch({ type: "delete", payload: digitalAssetId });
    await files.delete(bookFolder(book)).catch((error) => logger.warn("ERROR deleting", error));
  };
  try {
    const order = await start(found);
    // `end` runs after the folder is deleted, so a new download cannot write into a folder that is
    // still being cleared.
    void carryOut(order).finally(end);
  } catch (error) {
    fail(error);
    end();
  }
};
