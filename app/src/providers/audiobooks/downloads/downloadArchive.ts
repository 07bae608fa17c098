/*
 * Downloads a book as one zip, unpacks it into the book's folder and tells the library how far it
 * has come, from `queued` to a playable book with its playlist. Errors go on to the caller, which
 * sets the `failed` status. The zip is deleted on success and on failure alike.
 */
import { throttle } from "es-toolkit/function/throttle";
import { audiobookApi } from "@/api/audiobookApi";
import { type Download, files } from "@/platform/files";
import { bookFolder } from "@/services/audio/bookFolder";
import { logger } from "@/services/logger";
import type { AudiobookLibraryItem, DownloadStatus } from "@/types";
import { memoryLibrary } from "../audiobookLibrary";
import { DownloadErrors } from "./downloadErrors";
import { archivePath, readSavedBook } from "./savedBook";
import type { Wish } from "./watchWish";

const { dispatch } = memoryLibrary;
const REPORT_MS = 1000;

const unpack = async (book: AudiobookLibraryItem, isWanted: Wish["isWanted"]) => {
  const id = book.digitalAssetId;
  try {
    await files.unzip(archivePath(book), bookFolder(book));
    const playlist = await readSavedBook(book);
    // After a removal or sign-out, the book must not become playable: the caller is about to
    // delete its folder.
    if (!isWanted()) return;
    dispatch({ type: "able-to-play", payload: { id } });
    dispatch({ type: "playlist", payload: { id, playlist } });
  } catch (error) {
    logger.warn("A downloaded audiobook is damaged", error);
    await files.delete(bookFolder(book)).catch((e) => logger.warn("ERROR deleting in failsafe", e));
    throw new Error(DownloadErrors.CORRUPT_FILES, { cause: error });
  }
};

/** Fetches a book as one archive and unpacks it. */
export const downloadArchive = async (
  book: AudiobookLibraryItem,
  terms: Download,
  { signal, isWanted }: Wish,
) => {
  const id = book.digitalAssetId;
  const totalBytes = Number(book.fileSize) || 0;
  const tell = (status: DownloadStatus["status"], bytesReceived: number) => {
    // With 200 bytes in total, 50 received give 0.25 and 210 give 1. An unknown size counts as 0
    // and keeps the progress at 0.
    const progress = totalBytes ? Math.min(1, bytesReceived / totalBytes) : 0;
    dispatch({ type: "download", payload: { id, status: { status, progress, bytesReceived, totalBytes } } });
  };
  const onProgress = throttle((bytesReceived: number) => tell("downloading", bytesReceived), REPORT_MS);
  const archive = archivePath(book);
  tell("queued", 0);
  try {
    await files.downloadFile(audiobookApi.buildDownloadUrl(id, { isZip: true }), archive, {
      ...terms,
      signal,
      onProgress,
    });
    // A throttled report still waiting would otherwise set the status back to `downloading`.
    onProgress.cancel();
    tell("downloaded", totalBytes);
    await unpack(book, isWanted);
  } finally {
    onProgress.cancel();
    await files.delete(archive).catch((error) => logger.warn("ERROR deleting", error));
  }
};
