import { player } from "@/providers/player/player";
import { logEvent } from "@/services/analytics/analyticsService";
import { settings } from "@/settings";
import type { AudiobookLibraryItem, ListeningProgress, PdpAudiobook, Playlist, PlaylistTrack } from "@/types";
import { memoryLibrary } from "./audiobookLibrary";
import { initializeDownloadStatus } from "./downloads/savedBook";
import { removeDownload } from "./removeDownload";

const REFRESH_MS = 3000;
const { get, dispatch } = memoryLibrary;
const { playPlaylist, setCurrentPlaylist } = player.operations;

const findBook = (id: number) => get().find(({ digitalAssetId }) => digitalAssetId === id);

const isAt = (seconds: number) => (track: PlaylistTrack) =>
  Number(track.startTime) <= seconds && seconds < Number(track.endTime);

/**
 * Progress that earlier versions stored has no chapter's id. The chapter is then found by its title, or by the time.
 */
const placeIn = (tracks: PlaylistTrack[], progress: ListeningProgress) => {
  const { status, trackIndex, trackName, position, totalTime, timeLeft } = progress;
  if (status !== "inProgress") return undefined;
  let index = tracks.findIndex(({ id }) => id === trackIndex);
  if (index === -1) index = tracks.findIndex(({ title }) => title === trackName);
  if (index === -1 && totalTime) index = tracks.findIndex(isAt(totalTime - timeLeft));
  return index === -1 ? undefined : { index, position };
};

let refresher: ReturnType<typeof setTimeout> | undefined;

/** Shows the player which chapters have arrived, for as long as it plays the book. */
const updatePlaylistWhileDownloading = (id: number) => {
  clearTimeout(refresher);
  refresher = setTimeout(() => {
    const book = findBook(id);
    const { currentPlaylist } = player.get();
    const status = book?.downloadStatus.status;
    if (!book?.playlist || (status !== "downloading" && status !== "downloaded")) return;
    if (currentPlaylist?.id !== id || currentPlaylist.isPreview) return;
    setCurrentPlaylist(book.playlist);
    if (status === "downloading") updatePlaylistWhileDownloading(id);
  }, REFRESH_MS);
};

/**
 * The device may have deleted the book's files while the app was running. Marks it as not downloaded, so that the
 * member can download it again.
 */
const forgetLostFiles = async (book: AudiobookLibraryItem) => {
  if (book.downloadStatus.status !== "downloaded") return;
  const { downloadStatus } = await initializeDownloadStatus(book);
  if (downloadStatus.status !== "downloaded") await removeDownload(memoryLibrary, book.digitalAssetId);
};

/** Plays a purchased book from where the member left it. Fails when it can't be played. */
export const playAudiobook = async (digitalAssetId: number) => {
  const book = findBook(digitalAssetId);
  if (!book) throw new Error("Audiobook not found in library");
  if (!book.playerStatus.isPlayable) throw new Error("Audiobook has not been donwnloaded");
  if (!book.playlist) throw new Error("Audiobook is missing playlist");
  // Read before "play": from then on, the player's progress is recorded for this book.
  const place = placeIn(book.playlist.tracks, book.progress);
  dispatch({ type: "play", payload: digitalAssetId });
  if (book.downloadStatus.status === "downloading") updatePlaylistWhileDownloading(digitalAssetId);
  try {
    await playPlaylist(book.playlist, place);
  } catch (error) {
    await forgetLostFiles(book);
    throw error;
  }
};

const previewOf = (audiobook: PdpAudiobook): Playlist => {
  const { id, pdpId, title = "", backgroundImg, coverImage = "", preview, narrators } = audiobook;
  const { staticAssetHost } = settings;
  const track = {
    id: 1,
    url: `${staticAssetHost}audiobook_previews/${preview}`,
    title: "Chapter 1",
    artist: narrators?.[0] ?? "",
    artwork: `${staticAssetHost}audiobook_covers/${coverImage}`,
    isPlayable: true,
  };
  return {
    id,
    pdpId,
    bookTitle: title,
    backgroundImage: `${staticAssetHost}audiobook_backgrounds/${backgroundImg}`,
    cover: coverImage,
    isPreview: true,
    isFreeAudiobook: audiobook.isFreeAudiobook,
    tracks: [track],
  };
};

export const playPreview = async (audiobook: PdpAudiobook) => {
  // The preview replaces the book that was playing.
  dispatch({ type: "stop" });
  await playPlaylist(previewOf(audiobook));
  void logEvent("play_preview", { assetId: audiobook.id, title: audiobook.title });
};
