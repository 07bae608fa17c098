import { useContext, useEffect, useState } from "react";
import { PodcastContext } from "@/providers/PodcastProvider";
import type { PodcastLibraryItem, PodcastType } from "@/types";

/** What opens an episode's page: its record, or only its number from a link. */
export type EpisodeParams = Partial<PodcastLibraryItem> & {
  episodeId?: number | string;
  podcastType?: string;
};

/** The episode that a page is opened with; its record is fetched where only its number is known. None can be had: null. */
export const useEpisode = (params: EpisodeParams, isOpen = true) => {
  const { getEpisode } = useContext(PodcastContext);
  const { podEpId, episodeId } = params;
  const [fetched, setFetched] = useState<{
    episodeId: number | string;
    episode: PodcastLibraryItem | null;
  }>();
  const wanted = isOpen && !podEpId ? episodeId : undefined;

  useEffect(() => {
    if (!wanted) return;
    let isWanted = true;
    getEpisode(wanted)
      .then((episode) => isWanted && setFetched({ episodeId: wanted, episode }))
      .catch(() => isWanted && setFetched({ episodeId: wanted, episode: null }));
    return () => {
      isWanted = false;
    };
  }, [getEpisode, wanted]);

  if (podEpId) return params as PodcastLibraryItem;
  return fetched && fetched.episodeId === episodeId ? fetched.episode : undefined;
};

/** Known before the episode is, from the address. */
export const podcastTypeOf = (episode: PodcastLibraryItem | null | undefined, params: EpisodeParams) =>
  (episode ? episode.playlist?.podcastType : params.podcastType) as PodcastType | undefined;
