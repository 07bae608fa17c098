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

/**
 * Stores only the episodes that the member has begun, and no descriptions: pages show those of the club's lists. With
 * everything, Android could no longer read a library of about 450 episodes, and all listening progress would be lost.
 */
const write = (episodes: PodcastLibraryItem[]) => {
  const begun = episodes.filter(({ progress }) => progress && progress.status !== "notStarted");
  return stored.podcasts.write(begun.map((episode) => ({ ...episode, description: null })));
};

podcastMemoryLibrary.onDispatch(makeAudioStateRecorder({ write }));
followPlayer(podcastMemoryLibrary, "podEpId", (held) => {
  if (held) podcastMemoryLibrary.dispatch({ type: "finish", payload: held.podEpId });
});
appEmitter.on("playlistChangeFromPlayer", ({ changedToAudiobookPlaylist }) => {
  if (changedToAudiobookPlaylist) podcastMemoryLibrary.dispatch({ type: "stop" });
});
