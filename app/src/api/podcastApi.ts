/*
 * Reads podcast episodes and reports one as played; the API version goes to the client as an
 * argument of its own, apart from the path.
 */
import { apiClient } from "@/api/apiClient";
import { pathSegment, queryValue } from "@/api/encode";
import type { PodcastEpisode, PodcastOptions } from "@/types";

const V2 = "v2/rdvn/";

export const podcastApi = {
  getPodcastList: (podcastId: number, { sortOption, filterOption }: PodcastOptions) =>
    apiClient.get<PodcastEpisode[]>(
      `trlkGuest/podcast/${podcastId}/episodes?sort=${sortOption}&filter=${filterOption}`,
      V2,
    ),
  getPodcastEpisode: (episodeId: number | string) =>
    apiClient.get<PodcastEpisode>(`trlkGuest/podcastEpisode/${pathSegment(episodeId)}`, V2),
  /** Of Tourlark alone. */
  getSearchResultForTRLKList: (text: string) =>
    apiClient.get<PodcastEpisode[]>(`trlkGuest/episodes?search=${queryValue(text)}`, V2),
  // The id goes in the body, unlike the ids of the reads above, which are part of the path.
  markedAsPlayed: (trlkId: number) => apiClient.put("trlkGuest/episodePlayed", { trlkId }, V2),
};
