import { createLibrary, makeAudioStateRecorder } from "@/providers/libraries/createLibrary";
import { followPlayer } from "@/providers/libraries/followPlayer";
import { changeItems, updateRecord } from "@/providers/libraries/libraryReducer";
import { appEmitter } from "@/services/appEmitter";
import { notStarted } from "@/services/audio/listeningProgress";
import { stored } from "@/services/storedValues";
import type { PlayerStatus, PodcastAction, PodcastLibraryItem } from "@/types";

export const playable: PlayerStatus = { status: "stopped", isPlayable: true };

export const podcastLibraryReducer = (
  items: PodcastLibraryItem[],
  action: PodcastAction,
): PodcastLibraryItem[] => {
  switch (action.type) {
    case "merge": {
      const held = new Set(items.map(({ podEpId }) => podEpId));
      const added = action.payload.filter(({ podEpId }) => podEpId && !held.has(podEpId));
      if (!added.length) return items;
      return [...items, ...added.map((item) => ({ ...item, progress: notStarted, playerStatus: playable }))];
    }
    case "delete":
      return updateRecord(items, "podEpId", action.payload, {
        playerStatus: { status: "stopped", isPlayable: false },
      });
    default:
      return changeItems(items, "podEpId", action);
  }
};

/** The episodes of both podcasts, with how far the member got and which one is playing. */
export const podcastMemoryLibrary = createLibrary(podcastLibraryReducer);

podcastMemoryLibrary.onDispatch(makeAudioStateRecorder(stored.podcasts));
followPlayer(podcastMemoryLibrary, "podEpId", (held) => {
  if (held) podcastMemoryLibrary.dispatch({ type: "finish", payload: held.podEpId });
});
appEmitter.on("playlistChangeFromPlayer", ({ changedToAudiobookPlaylist }) => {
  if (changedToAudiobookPlaylist) podcastMemoryLibrary.dispatch({ type: "stop" });
});
