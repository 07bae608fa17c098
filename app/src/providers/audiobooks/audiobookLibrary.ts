import { claimKept, createLibrary, makeAudioStateRecorder } from "@/providers/libraries/createLibrary";
import { followPlayer, heldItem } from "@/providers/libraries/followPlayer";
import { player } from "@/providers/player/player";
import { logEvent } from "@/services/analytics/analyticsService";
import { appEmitter } from "@/services/appEmitter";
import { logger } from "@/services/logger";
import { stored } from "@/services/storedValues";
import type { AudiobookLibraryItem } from "@/types";
import { libraryReducer } from "./libraryReducer";
import { removeDownload } from "./removeDownload";

/** The purchased audiobooks, with how far the member got and what of them lies on the device. */
export const memoryLibrary = createLibrary(libraryReducer);
const { get, dispatch, onDispatch } = memoryLibrary;

const removeIfWanted = async (digitalAssetId: number) => {
  if (await stored.autoRemoveDownload.read()) await removeDownload(memoryLibrary, digitalAssetId);
};

/**
 * Stores the books without their playlists, which each start reads from the files. With them, Android could no longer
 * read a library of about 140 books, and all listening progress would be lost.
 */
const write = (books: AudiobookLibraryItem[]) =>
  stored.audiobooks.write(books.map(({ playlist: _, ...book }) => book));

onDispatch(makeAudioStateRecorder({ write }));
onDispatch(({ action }) => {
  if (action.type !== "finish") return;
  removeIfWanted(action.payload).catch((error) => logger.warn("A finished book's files stay", error));
});

followPlayer(memoryLibrary, "digitalAssetId", (held) => {
  if (!held) {
    void logEvent("finished_preview");
    return;
  }
  dispatch({ type: "stop" });
  dispatch({ type: "finish", payload: held.digitalAssetId });
});
appEmitter.on("playlistChangeFromPlayer", ({ changedToPodcastPlaylist }) => {
  if (changedToPodcastPlaylist) dispatch({ type: "stop" });
});
// A finished book counts as stopped. If the member resumes it in the player, its progress has to be recorded again.
appEmitter.on("resumeFromPlayer", () => {
  const playlist = player.get().currentPlaylist;
  const book = get().find(({ digitalAssetId }) => digitalAssetId === playlist?.id);
  if (book && !playlist?.isPreview && !heldItem(get())) {
    dispatch({ type: "play", payload: book.digitalAssetId });
  }
});

/** Removes another member's books from the library before this member's are merged in. */
export const claimLibrary = (member: number) =>
  claimKept(stored.audiobooksOwner, member, () => dispatch({ type: "replace", payload: [] }));
