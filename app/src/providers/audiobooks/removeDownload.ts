import { files } from "@/platform/files";
import { player } from "@/providers/player/player";
import { bookFolder } from "@/services/audio/bookFolder";
import { logger } from "@/services/logger";
import type { AudiobookAction, AudiobookLibraryItem } from "@/types";

interface Library {
  get: () => AudiobookLibraryItem[];
  dispatch: (action: AudiobookAction) => void;
}

/** Deletes a book's files from the device. The book stays in the library, with the member's place in it. */
export const removeDownload = async ({ get, dispatch }: Library, digitalAssetId: number) => {
  const book = get().find((item) => item.digitalAssetId === digitalAssetId);
  if (!book) return;
  const { currentPlaylist } = player.get();
  const isInPlayer = currentPlaylist?.id === digitalAssetId && !currentPlaylist.isPreview;
  if (isInPlayer) await player.operations.closeAudioPlayer();
  try {
    await files.delete(bookFolder(book));
  } catch (error) {
    logger.warn("ERROR deleting", error);
  }
  dispatch({ type: "delete", payload: digitalAssetId });
};
