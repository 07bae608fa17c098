import { useContext, useState } from "react";
import { PodcastContext } from "@/providers/PodcastProvider";

/** A podcast's episodes, or those found. The whole list stays in place while a search runs. */
export const useEpisodeList = (isTRLK: boolean) => {
  const { TRLKList, podcastList, searchResult, searchLoading, getSearchResult } = useContext(PodcastContext);
  const [searchText, setSearchText] = useState("");
  const hasFound = searchText !== "" && !searchLoading;
  return {
    episodes: hasFound ? searchResult : isTRLK ? TRLKList : podcastList,
    isNothingFound: hasFound && searchResult.length === 0,
    searchText,
    search: (text: string) => {
      setSearchText(text);
      getSearchResult(text);
    },
  };
};
