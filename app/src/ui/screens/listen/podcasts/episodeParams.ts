import { episodeNumber } from "@/services/podcasts/toPodcastLibraryObject";
import type { PodcastLibraryItem } from "@/types";

/** What an episode's page is opened with: the record to show, and what the browser's address keeps of it. */
export const episodeParams = (episode: PodcastLibraryItem) => ({
  ...episode,
  episodeId: episodeNumber(episode.podEpId),
  podcastType: episode.playlist.podcastType,
});
