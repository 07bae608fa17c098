import { player } from "@/providers/player/player";
import { logEvent } from "@/services/analytics/analyticsService";
import { settings } from "@/settings";
import type { PdpAudiobook, Playlist } from "@/types";
import { memoryLibrary } from "./audiobookLibrary";

const previewPlaylist = (audiobook: PdpAudiobook): Playlist => {
  const { id, pdpId, title = "", backgroundImg, coverImage = "", isFreeAudiobook, preview } = audiobook;
  const host = settings.staticAssetHost;
  return {
    id,
    pdpId,
    bookTitle: title,
    backgroundImage: `${host}audiobook_backgrounds/${backgroundImg}`,
    cover: coverImage,
    isPreview: true,
    isFreeAudiobook,
    tracks: [
      {
        id: 1,
        url: `${host}audiobook_previews/${preview}`,
        title: "Chapter 1",
        artist: audiobook.narrators?.[0] ?? "",
        artwork: `${host}audiobook_covers/${coverImage}`,
        pitchAlgorithm: "speech",
        isPlayable: true,
      },
    ],
  };
};

/** Plays the preview of a book, bought or not. Fails when its sound can't be had. */
export const playPreview = async (audiobook: PdpAudiobook) => {
  // No book of the library is playing any more.
  memoryLibrary.dispatch({ type: "stop" });
  await player.operations.playPlaylist(previewPlaylist(audiobook));
  void logEvent("play_preview", { assetId: audiobook.id, title: audiobook.title });
};
