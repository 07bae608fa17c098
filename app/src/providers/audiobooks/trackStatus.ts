/*
 * Derives a book's download status and what can be played of it from the states of its chapters.
 * `withTrackStatuses` takes the overall status from `downloadOf`; a single failed chapter makes
 * the book and all its tracks unplayable. The item itself isn't changed.
 */
import type { AudiobookLibraryItem, ChapterDownloadStatus, DownloadStatus } from "@/types";

/** A book can be played once these chapters are downloaded. */
const FIRST_CHAPTERS = 5;

const downloadOf = (statuses: ChapterDownloadStatus[], totalBytes: number): DownloadStatus => {
  const failed = statuses.find(({ errored }) => errored);
  const none = { progress: 0, bytesReceived: 0, totalBytes: 0 };
  if (failed) return { status: "failed", ...none, message: failed.errorMessage };
  const bytesReceived = statuses.reduce((sum, status) => sum + status.bytesReceived, 0);
  if (statuses.every(({ downloaded }) => downloaded)) {
    return { status: "downloaded", progress: 1, bytesReceived, totalBytes: bytesReceived };
  }
  // With 50 of 200 bytes the progress is 0.25. A total of 0 gives 0 instead of a division by zero.
  const progress = totalBytes ? bytesReceived / totalBytes : 0;
  return { status: "downloading", progress, bytesReceived, totalBytes };
};

/** The changes of a book that follow from its chapters' downloads. `statuses` has the order of the tracks. */
export const withTrackStatuses = (
  item: AudiobookLibraryItem,
  statuses: ChapterDownloadStatus[],
): Partial<AudiobookLibraryItem> => {
  const { playlist } = item;
  if (!playlist) throw new Error("Playlist is not defined");
  const downloadStatus = downloadOf(statuses, item.downloadStatus.totalBytes);
  const hasFailed = downloadStatus.status === "failed";
  // A book of three chapters needs all three, as `slice` returns no more than there are.
  const hasStart = statuses.slice(0, FIRST_CHAPTERS).every(({ downloaded }) => downloaded);
  // Statuses and tracks are matched by index; a status without a track is dropped.
  const tracks = statuses.flatMap(({ downloaded }, index) => {
    const track = playlist.tracks[index];
    return track ? { ...track, isPlayable: !hasFailed && downloaded } : [];
  });
  return {
    downloadStatus,
    playlist: { ...playlist, tracks },
    playerStatus: { ...item.playerStatus, isPlayable: !hasFailed && hasStart },
  };
};
