import { audio } from "@/platform/audio";
import { player } from "@/providers/player/player";
import type { ListeningProgress, PodcastLibraryItem } from "@/types";
import { podcastMemoryLibrary } from "./podcastLibrary";

/** An episode that was heard to its end begins anew. */
const resumeAt = ({ status, position, duration }: ListeningProgress) => {
  const isHeard = duration > 0 && duration - position < 1;
  return status === "inProgress" && !isHeard ? position : 0;
};

/** Plays an episode from where the member left it, or pauses it while it plays. */
export const playPodcast = async (episode: PodcastLibraryItem) => {
  if (!episode) throw new Error("Podcast object is missing");
  const { get, dispatch } = podcastMemoryLibrary;
  const item = get().find(({ podEpId }) => podEpId === episode.podEpId);
  if (!item) throw new Error("Podcast missing from library");
  if (item.playerStatus?.status === "playing") {
    // On pausing, the player also emits its last position.
    audio.pause();
    dispatch({ type: "pause" });
    return;
  }
  const position = item.progress ? resumeAt(item.progress) : 0;
  dispatch({ type: "play", payload: item.podEpId });
  if (!item.playlist) throw new Error("Podcast is missing playlist");
  await player.operations.playPlaylist(item.playlist, { index: 0, position });
};
