/*
 * Finds out from the files on the device whether a book is complete, both right after unpacking
 * and when the app starts. A complete book yields its playlist with playable tracks. At the start,
 * a missing manifest means `not-downloaded`, while a book that is there but incomplete becomes
 * `failed`, so that it can be downloaded again.
 */
import { files } from "@/platform/files";
import { bookFolder, manifestPath } from "@/services/audio/bookFolder";
import { hasArchiveDownloads } from "@/services/audio/hasArchiveDownloads";
import { readXml } from "@/services/audio/manifest/readXml";
import { logger } from "@/services/logger";
import type { AudiobookLibraryItem, Playlist } from "@/types";
import { DownloadErrors, failedDownload } from "./downloadErrors";

/**
 * Lies beside the book's folder, as "Salt-zip" does beside "Salt", so deleting one leaves the
 * other.
 */
export const archivePath = (book: AudiobookLibraryItem) => `${bookFolder(book)}-zip`;

/** Reads the playlist of a downloaded book. Throws if the playlist or a chapter is missing. */
export const readSavedBook = async (book: AudiobookLibraryItem): Promise<Playlist> => {
  const playlist = await readXml(book);
  const chapters = await files.ls(`${bookFolder(book)}/contents`);
  // Compares numbers, not names: two tracks need at least two files.
  if (chapters.length < playlist.tracks.length) throw new Error("Invalid Audio Content");
  return { ...playlist, tracks: playlist.tracks.map((track) => ({ ...track, isPlayable: true })) };
};

const deleteArchive = (book: AudiobookLibraryItem) =>
  files.delete(archivePath(book)).catch((error) => logger.warn("ERROR deleting", error));

/**
 * The playlist is present only for a complete book.
 */
type Found = Pick<AudiobookLibraryItem, "downloadStatus"> & Partial<Pick<AudiobookLibraryItem, "playlist">>;

/** Checks at the start of the app whether a book's files are on the device. */
export const initializeDownloadStatus = async (book: AudiobookLibraryItem): Promise<Found> => {
  const hasManifest = await files.fileExists(manifestPath(book));
  // Checked before the manifest, because an interrupted download counts as failed even if all its
  // files are there.
  if (hasArchiveDownloads && book.downloadStatus?.status === "downloading") {
    await deleteArchive(book);
    return { downloadStatus: failedDownload(DownloadErrors.CORRUPT_FILES) };
  }
  if (!hasManifest) {
    // The app may have been closed while it unpacked the archive.
    if (hasArchiveDownloads && book.downloadStatus?.status !== "not-downloaded") await deleteArchive(book);
    return { downloadStatus: { status: "not-downloaded", progress: 0, bytesReceived: 0, totalBytes: 0 } };
  }
  try {
    const playlist = await readSavedBook(book);
    const size = playlist.audiobookSize ?? 0;
    return {
      downloadStatus: { status: "downloaded", progress: 1, bytesReceived: size, totalBytes: size },
      playlist,
    };
  } catch (error) {
    logger.warn("Error initializing download status", error);
    return { downloadStatus: failedDownload(DownloadErrors.CORRUPT_FILES) };
  }
};
