import { usePodcastsLibrary } from "@/providers/PodcastsLibraryProvider";
import { logger } from "@/services/logger";
import type { PodcastLibraryItem } from "@/types";

/** Plays or pauses an episode. Where it can't be played its button stays as it is. */
export const usePlayEpisode = () => {
  const library = usePodcastsLibrary();
  return (episode: PodcastLibraryItem) => {
    // A page can be here before the library is; a visitor's has no episodes at all.
    library?.libraryDispatch.current({ type: "merge", payload: [episode] });
    library?.playPodcast(episode).catch((error) => logger.warn("An episode could not play", error));
  };
};
