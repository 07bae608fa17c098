/** Stand-in: the podcast episodes and what was played. */

import { createContext, type ReactNode } from "react";
import type { PodcastContextValue, PodcastLibraryItem } from "@/types";

export const PodcastContext = createContext<PodcastContextValue>({
  searchLoading: false,
  TRLKList: [],
  searchResult: [],
  podcastList: [],
  updateSortAndFilterOptions: async () => {},
  getSearchResult: () => {},
  loadMoreTRLK: async () => {},
  markedAsPlayed: () => {},
  latestEpUnplayed: false,
  getEpisode: async () => ({}) as PodcastLibraryItem,
  mostRecentList: () => [],
});

export const PodcastProvider = ({ children }: { children?: ReactNode }) => children;
