import { createContext, type ReactNode, useEffect, useState } from "react";
import { useAccount } from "@/providers/AccountProvider";
import { useMemberState } from "@/providers/memberState";
import { useWakes } from "@/services/useWakes";
import type { PodcastContextValue, PodcastLibraryItem } from "@/types";
import { createPodcastLists } from "./podcasts/createPodcastLists";
import { podcastMemoryLibrary } from "./podcasts/podcastLibrary";

export const PodcastContext = createContext<PodcastContextValue>({
  searchLoading: false,
  TRLKList: [],
  searchResult: [],
  podcastList: [],
  updateSortAndFilterOptions: async () => {},
  getSearchResult: () => {},
  readList: async () => {},
  loadMoreTRLK: async () => {},
  markedAsPlayed: () => {},
  latestEpUnplayed: false,
  getEpisode: async () => ({}) as PodcastLibraryItem,
  mostRecentList: () => [],
});

/** Both podcasts' episodes as the screens list them. */
export const PodcastProvider = ({ children }: { children?: ReactNode }) => {
  const { account } = useAccount();
  const [{ lists, operations, load, markPlaying }] = useState(createPodcastLists);
  const { newest, options: _, ...state } = useMemberState(lists);

  const { id, countryCode } = account ?? {};
  const wakes = useWakes();
  // biome-ignore lint/correctness/useExhaustiveDependencies: each return may find new episodes, and each member and country has other lists
  useEffect(() => {
    if (countryCode) void load();
  }, [id, countryCode, wakes, load]);

  useEffect(
    () =>
      podcastMemoryLibrary.onDispatch(({ action }) => {
        if (action.type === "play") void markPlaying(action.payload);
      }),
    [markPlaying],
  );

  // A new function for each change of the lists, so that the components that call it render again.
  const mostRecentList: PodcastContextValue["mostRecentList"] = (isTRLK, limit) =>
    newest[isTRLK ? "TRLK" : "RDLK"].slice(0, limit);

  return (
    <PodcastContext.Provider value={{ ...state, ...operations, mostRecentList }}>
      {children}
    </PodcastContext.Provider>
  );
};
