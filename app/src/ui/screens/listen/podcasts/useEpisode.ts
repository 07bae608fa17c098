import { useContext } from "react";
import { PodcastContext } from "@/providers/PodcastProvider";
import { useClubRead } from "@/services/useClubRead";
import type { PodcastLibraryItem, PodcastType } from "@/types";

/** What opens an episode's page: its record, or only its number from a link. */
export type EpisodeParams = Partial<PodcastLibraryItem> & {
  episodeId?: number | string;
  podcastType?: string;
};

/** The episode that a page is opened with, fetched if only its number is known. Null if it can't be read. */
export const useEpisode = (params: EpisodeParams, isOpen = true) => {
  const { getEpisode } = useContext(PodcastContext);
  const { podEpId, episodeId = "" } = params;
  const { answer, hasFailed } = useClubRead(["episode", episodeId], () => getEpisode(episodeId), {
    isWanted: isOpen && !podEpId && Boolean(episodeId),
  });
  if (podEpId) return params as PodcastLibraryItem;
  return hasFailed ? null : answer;
};

/** Falls back to the params until the episode has loaded. */
export const podcastTypeOf = (episode: PodcastLibraryItem | null | undefined, params: EpisodeParams) =>
  (episode ? episode.playlist?.podcastType : params.podcastType) as PodcastType | undefined;
