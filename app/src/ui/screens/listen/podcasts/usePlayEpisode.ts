import { usePodcastsLibrary } from "@/providers/PodcastsLibraryProvider";
import { logger } from "@/services/logger";
import type { PodcastLibraryItem } from "@/types";

/** Plays or pauses an episode. If it can't be played, its button doesn't change. */
export const usePlayEpisode = () => {
  const library = usePodcastsLibrary();
  return (episode: PodcastLibraryItem) => {
    // Only episodes in the library play. It may still be loading, and a visitor's is empty.
    library?.libraryDispatch.current({ type: "merge", payload: [episode] });
    library?.playPodcast(episode).catch((error) => logger.warn("An episode could not play", error));
  };
};
