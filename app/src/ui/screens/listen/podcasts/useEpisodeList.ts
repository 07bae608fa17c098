import { useContext, useState } from "react";
import { PodcastContext } from "@/providers/PodcastProvider";
import { useClubRead } from "@/services/useClubRead";

/** A podcast's episodes, or the results of a search. The whole list stays in place while a search runs. */
export const useEpisodeList = (isTRLK: boolean) => {
  const { TRLKList, podcastList, readList, searchResult, searchLoading, getSearchResult } =
    useContext(PodcastContext);
  const [searchText, setSearchText] = useState("");
  const hasFound = searchText !== "" && !searchLoading;
  const type = isTRLK ? "TRLK" : "RDLK";
  const all = isTRLK ? TRLKList : podcastList;
  // The lists are read at the sign-in. If that failed, the page requests its list itself.
  const isMissing = all.length === 0;
  const { isHere, hasFailed, readAgain } = useClubRead(["episodes", type], () => readList(type), {
    isWanted: isMissing,
  });
  return {
    episodes: hasFound ? searchResult : all,
    isNothingFound: hasFound && searchResult.length === 0,
    isLoading: isMissing && !hasFound && !isHere && !hasFailed,
    hasFailed: isMissing && !hasFound && hasFailed,
    readAgain,
    searchText,
    search: (text: string) => {
      setSearchText(text);
      getSearchResult(text);
    },
  };
};
