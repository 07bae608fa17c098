/*
 * Computes the next list of audiobooks from the current one and an action, without changing the
 * old items. The club's list is merged so that held books keep their state, and download reports
 * also settle whether a book can be played. Actions not handled here, such as `replace`, go to the
 * reducer in `libraries`.
 */
import { changeItems, updateRecord } from "@/providers/libraries/libraryReducer";
import { isAudibookLibrary } from "@/services/audio/audiobookLists";
import { hasArchiveDownloads } from "@/services/audio/hasArchiveDownloads";
import { notStarted } from "@/services/audio/listeningProgress";
import type {
  AudiobookAction,
  AudiobookLibraryItem,
  DownloadStatus,
  PlayerStatus,
  PurchasedAudiobook,
} from "@/types";
import { withTrackStatuses } from "./trackStatus";

const notDownloaded: DownloadStatus = {
  status: "not-downloaded",
  progress: 0,
  bytesReceived: 0,
  totalBytes: 0,
};
const notPlayable: PlayerStatus = { status: "stopped", isPlayable: false };
const fresh = { progress: notStarted, downloadStatus: notDownloaded, playerStatus: notPlayable };

/** A book that was bought before its publication may have had no files then. */
const published = (item: AudiobookLibraryItem, sent: PurchasedAudiobook): AudiobookLibraryItem => ({
  ...item,
  hasFuturePubDate: false,
  fileName: item.fileName || sent.fileName,
  fileSize: item.fileSize || sent.fileSize,
});

/** The club's list decides which books there are and their order. Progress and downloads on this device stay. */
const merge = (items: AudiobookLibraryItem[], sent: PurchasedAudiobook[]) => {
  // An empty list, or one that is not of audiobooks, leaves the library as it is instead of
  // clearing it.
  if (!sent.length || !isAudibookLibrary(sent)) return items;
  const held = new Map(items.map((item) => [item.digitalAssetId, item]));
  // With 7 and 8 held and 8 and 9 sent, the result is the held 8 and a fresh 9, while 7 is
  // dropped.
  return sent.map((book) => {
    const item = held.get(book.digitalAssetId);
    if (!item) return { ...book, ...fresh };
    return item.hasFuturePubDate && !book.hasFuturePubDate ? published(item, book) : item;
  });
};

/**
 * Where chapters are downloaded one by one, the status decides whether the book can be played. For an archive,
 * `able-to-play` does once it is unpacked.
 */
const withPlayability = (item: AudiobookLibraryItem): AudiobookLibraryItem => {
  const { status } = item.downloadStatus;
  // `downloaded` makes a book playable and `failed` makes it unplayable. Other statuses keep the
  // present value, so a book that became playable during its download stays so.
  const isPlayable = status === "downloaded" || (status !== "failed" && item.playerStatus.isPlayable);
  if (hasArchiveDownloads || isPlayable === item.playerStatus.isPlayable) return item;
  return { ...item, playerStatus: { ...item.playerStatus, isPlayable } };
};

export const libraryReducer = (
  items: AudiobookLibraryItem[],
  action: AudiobookAction,
): AudiobookLibraryItem[] => {
  const change = (
    id: number,
    patch: Parameters<typeof updateRecord<AudiobookLibraryItem, "digitalAssetId">>[3],
  ) => updateRecord(items, "digitalAssetId", id, patch);
  switch (action.type) {
    case "merge":
      return merge(items, action.payload);
    case "delete":
      // The book stays in the library with its listening progress. Only its download and
      // playability are reset.
      return change(action.payload, { downloadStatus: notDownloaded, playerStatus: notPlayable });
    case "download":
      // Runs over the whole list, but a book whose playability already fits is returned as the
      // same object.
      return change(action.payload.id, { downloadStatus: action.payload.status }).map(withPlayability);
    case "able-to-play":
      return change(action.payload.id, ({ playerStatus }) => ({
        playerStatus: { ...playerStatus, isPlayable: true },
      }));
    case "track-status":
      return change(action.payload.id, (item) => withTrackStatuses(item, action.payload.statuses));
    default:
      return changeItems(items, "digitalAssetId", action);
  }
};
