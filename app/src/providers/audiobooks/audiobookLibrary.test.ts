/*
 * Tests the audiobook library through its reducer, its listeners for player events and the stored
 * values behind it. The library and the player are shared by all tests, so `beforeEach` closes the
 * player and fills the library anew with books 1 and 2. Actions are dispatched straight to the
 * library or caused by events on `appEmitter`, and the resulting items are then compared.
 */
import { files } from "@/platform/files";
import { player } from "@/providers/player/player";
import { logEvent } from "@/services/analytics/analyticsService";
import { appEmitter } from "@/services/appEmitter";
import { logger } from "@/services/logger";
import { stored } from "@/services/storedValues";
import type { AudiobookAction, ListeningProgress, PurchasedAudiobook } from "@/types";
import { claimLibrary, memoryLibrary } from "./audiobookLibrary";
import { removeDownload } from "./removeDownload";

const { get, dispatch } = memoryLibrary;

/**
 * The two ids differ on purpose: book 1 has `pdpId` 1001, so code that mixes them up finds no
 * book.
 */
const book = (digitalAssetId: number, more: Partial<PurchasedAudiobook> = {}): PurchasedAudiobook => ({
  digitalAssetId,
  pdpId: digitalAssetId + 1000,
  title: `Book ${digitalAssetId}`,
  authors: [],
  audioBookImg: "cover.png",
  backgroundImg: "back.png",
  fileName: `Book${digitalAssetId}`,
  fileSize: 100,
  ...more,
});
const playlistOf = (id: number) => ({
  id,
  bookTitle: `Book ${id}`,
  cover: "",
  tracks: [0, 1, 2].map((track) => ({ id: track, url: `${track}.mp3`, title: "", artist: "" })),
});
const progress: ListeningProgress = {
  status: "inProgress",
  trackIndex: 2,
  trackName: "Thaw",
  position: 40,
  duration: 60,
  timeLeft: 20,
  totalTime: 180,
};
const item = (id: number) => get().find(({ digitalAssetId }) => digitalAssetId === id)!;
/**
 * Lets pending promise callbacks run first. Listeners start work that `dispatch` doesn't wait for.
 */
const settle = () => new Promise((resolve) => setImmediate(resolve));

beforeEach(async () => {
  await player.operations.closeAudioPlayer();
  // Empties the library before the merge, because a merge keeps the progress of books that are
  // already there.
  dispatch({ type: "replace", payload: [] });
  dispatch({ type: "merge", payload: [book(1), book(2)] });
  await stored.autoRemoveDownload.write(false);
});

test("the club's list decides which books there are and their order; the listening progress stays", () => {
  dispatch({ type: "progress", payload: { id: 1, progress } });
  // Neither an empty list nor a record without an id may remove the two books.
  dispatch({ type: "merge", payload: [] });
  dispatch({ type: "merge", payload: [{ title: "no audiobook" } as PurchasedAudiobook] });
  expect(get()).toHaveLength(2);
  dispatch({ type: "merge", payload: [book(3), book(1, { title: "New" })] });
  expect(get().map(({ digitalAssetId }) => digitalAssetId)).toEqual([3, 1]);
  // Book 2 is gone and book 3 comes first, but book 1 keeps its old title along with its progress.
  expect(item(1)).toMatchObject({ title: "Book 1", progress });
});

test("an announced book gets its files once it is published, and stays published", () => {
  dispatch({ type: "merge", payload: [book(4, { hasFuturePubDate: true, fileName: "", fileSize: 0 })] });
  dispatch({ type: "merge", payload: [book(4)] });
  expect(item(4)).toMatchObject({ hasFuturePubDate: false, fileName: "Book4", fileSize: 100 });
  // A later list that calls the book announced again doesn't take the publication back.
  dispatch({ type: "merge", payload: [book(4, { hasFuturePubDate: true })] });
  expect(item(4).hasFuturePubDate).toBe(false);
});

const chapter = (downloaded: boolean, errored = false) => ({
  fileName: "Book1",
  bytesReceived: 10,
  downloaded,
  errored,
  ...(errored && { errorMessage: "The request timed out." }),
});
const statuses = (...downloaded: boolean[]) => downloaded.map((is) => chapter(is));

// A book becomes playable before it is complete: two of three chapters (67 %) are too few, five of
// six (83 %) are enough. A failed chapter makes the whole download count as failed, even though
// another has arrived.
test.each([
  ["all of three", statuses(true, true, true), "downloaded", true],
  ["two of three", statuses(true, true, false), "downloading", false],
  ["five of six", statuses(true, true, true, true, true, false), "downloading", true],
  ["one of two, and the other failed", [chapter(true), chapter(false, true)], "failed", false],
])("chapters downloaded: %s", (_, chapters, status, isPlayable) => {
  dispatch({ type: "playlist", payload: { id: 1, playlist: playlistOf(1) } });
  dispatch({ type: "track-status", payload: { id: 1, statuses: chapters } });
  expect(item(1)).toMatchObject({ downloadStatus: { status }, playerStatus: { isPlayable } });
  expect(item(2).downloadStatus.status).toBe("not-downloaded");
});

test("the player's events change the book that it plays, and no other", () => {
  dispatch({ type: "play", payload: 1 });
  dispatch({ type: "play", payload: 2 });
  appEmitter.emit("progressFromPlayer", { progress });
  appEmitter.emit("pauseFromPlayer", {});
  // A paused book is still the one the player holds, so position 50 replaces 40.
  appEmitter.emit("progressFromPlayer", { progress: { ...progress, position: 50 } });
  expect([item(1).playerStatus.status, item(2).playerStatus.status]).toEqual(["stopped", "paused"]);
  expect([item(1).progress.position, item(2).progress.position]).toEqual([0, 50]);
  appEmitter.emit("finishFromPlayer", {});
  expect(item(2)).toMatchObject({ playerStatus: { status: "stopped" }, progress: { status: "finished" } });
  expect(logEvent).not.toHaveBeenCalled();
  // The first finish has released book 2. With no book held, the same event is taken for the end
  // of a preview and logged as such.
  appEmitter.emit("finishFromPlayer", {});
  expect(logEvent).toHaveBeenCalledWith("finished_preview");
});

test("a finished book that is resumed in the player counts as playing again", async () => {
  await player.operations.playPlaylist(playlistOf(1));
  // No `play` was dispatched. Book 1 is found by the id of the player's current playlist.
  appEmitter.emit("resumeFromPlayer", {});
  expect(item(1).playerStatus.status).toBe("playing");
  await player.operations.playPlaylist({ ...playlistOf(2), isPreview: true });
  // Releases any held book, so that only `isPreview` can keep book 2 from playing.
  dispatch({ type: "stop" });
  appEmitter.emit("resumeFromPlayer", {});
  expect(item(2).playerStatus.status).toBe("stopped");
});

test("a finished book's files are deleted if the member wants that, and no others", async () => {
  const remove = jest.spyOn(files, "delete").mockResolvedValue();
  const finish: AudiobookAction = { type: "finish", payload: 1 };
  dispatch(finish);
  // The setting is read asynchronously after the dispatch. Without this pause, the next check
  // would pass even if a deletion followed.
  await settle();
  expect(remove).not.toHaveBeenCalled();
  await stored.autoRemoveDownload.write(true);
  await player.operations.playPlaylist(playlistOf(1));
  dispatch(finish);
  await settle();
  expect(remove.mock.calls).toEqual([["Book1"]]);
  // The player had this book's playlist open, and must let go of it when the files are deleted.
  expect(player.get().currentPlaylist).toBeNull();

  jest.spyOn(logger, "warn").mockImplementation();
  for (const fileName of ["", "..", "../Book2", "a/b"]) {
    // `item(1)` is read before the replacement, so each round changes only the file name. None of
    // these names may reach `files.delete`, whose count stays at one.
    dispatch({ type: "replace", payload: [{ ...item(1), fileName }] });
    await removeDownload(memoryLibrary, 1);
  }
  expect(remove).toHaveBeenCalledTimes(1);
  jest.restoreAllMocks();
});

test("another member starts with an empty library, the same member keeps theirs", async () => {
  // With no owner recorded, the first member to claim the library keeps the books in it. Only a
  // claim by a different member, here 102, empties it.
  await stored.audiobooksOwner.clear();
  await claimLibrary(101);
  await claimLibrary(101);
  expect(get()).toHaveLength(2);
  await claimLibrary(102);
  // The stored copy is written by a dispatch listener, so it is checked only after a pause.
  await settle();
  expect([get(), await stored.audiobooks.read()]).toEqual([[], []]);
});
