/*
 * Turns the state of a library book into the line of text shown for it, and into the facts that
 * colour the row and fill its progress bar. Until the book is downloaded, the text speaks of the
 * download; from then on it speaks of listening.
 */
import { DownloadErrors } from "@/providers/audiobooks/downloads/downloadErrors";
import { formatFileSize, setTimeDisplay } from "@/services/audio/audioFormat";
import { hasArchiveDownloads } from "@/services/audio/hasArchiveDownloads";
import type { AudiobookLibraryItem, ListeningProgress } from "@/types";

export interface StatusProps {
  book: AudiobookLibraryItem;
  /** Downloads are allowed now. */
  canDownload: boolean;
  /** The phone saves power. */
  isPowerSave: boolean;
  isOffline: boolean;
}

/**
 * The keys are the exact error messages. `undefined` is allowed as a key type so that a failure
 * without a message can be looked up; it isn't found, and so gets the general text and a log
 * entry.
 */
const plainFailures = new Map<string | undefined, string>([
  ["The request timed out.", "Error downloading. Connection lost."],
  [DownloadErrors.NOT_ENOUGH_SPACE, "Error downloading, not enough space."],
]);

/** Whether a download failed for a reason that the member is told. Such failures aren't logged. */
export const isPlainFailure = (message?: string) => plainFailures.has(message);

const failureText = (message?: string) =>
  plainFailures.get(message) ?? "Error downloading. Tap on the book to try again.";

const downloadText = ({ book, canDownload, isPowerSave, isOffline }: StatusProps) => {
  const { status, bytesReceived, totalBytes, message } = book.downloadStatus;
  // The download's own status goes before the connection, so a book that is downloading keeps its
  // byte counts even when `isOffline` is set.
  if (status === "failed") return failureText(message);
  if (status === "downloading") return `${formatFileSize(bytesReceived)} of ${formatFileSize(totalBytes)}`;
  if (status === "queued") return "In download queue";
  if (isOffline) return "Offline, connect to Wi-fi or cellular data.";
  if (!canDownload) return "Waiting for Wi-Fi";
  if (isPowerSave) return "Disable low power mode to download";
  return `Ready to download - ${formatFileSize(book.fileSize)}`;
};

const listeningText = ({ status, timeLeft }: ListeningProgress) => {
  if (status === "notStarted") return "Start listening";
  return status === "inProgress" ? `${setTimeDisplay(timeLeft)} left` : "Finished";
};

/** What the book's download allows or, once it is on the device, how far the member has listened. */
export const statusText = (props: StatusProps) => {
  const { downloadStatus, playerStatus, progress } = props.book;
  if (downloadStatus.status !== "downloaded") return downloadText(props);
  // Waits for `isPlayable` just where archive downloads are in use; elsewhere the listening text
  // comes at once.
  return playerStatus.isPlayable || !hasArchiveDownloads ? listeningText(progress) : "Loading...";
};

export const isNotStarted = ({ downloadStatus, playerStatus, progress }: AudiobookLibraryItem) =>
  downloadStatus.status === "downloaded" && playerStatus.isPlayable && progress.status === "notStarted";

/**
 * With a total of 3600 and 900 left, 2700 are heard, which gives 75. The test of `totalTime` also
 * avoids a division by zero.
 */
export const percentHeard = ({ totalTime, timeLeft }: ListeningProgress) =>
  totalTime && timeLeft ? (100 * (totalTime - timeLeft)) / totalTime : 0;
