/*
 * Turns typed text into search results: `follow` debounces the term, `search` dispatches the
 * request, and the outcome goes both into state and to `onResults`. The counter in `newest` ties
 * these together: a search takes the next number, while `forget` and unmounting also raise it, so
 * that an answer still under way is outdated.
 */
import { debounce } from "es-toolkit/function/debounce";
import { useContext, useEffect, useRef, useState } from "react";
import { MerchExp118Context } from "@/providers/MerchExp118Provider";
import { useLatest } from "@/services/useLatest";
import { useAppDispatch } from "@/store";
import { getSearchResults } from "@/store/operations/search";
import type { SearchResults } from "@/types";

/** Shorter terms are not searched for. */
export const shortestTerm = 3;
const typingPause = 200;

const nothing: SearchResults = { pdp: [], genre: [] };

/** The results for what is being typed: one search for each pause, of which the newest counts. */
export const useSearch = (onResults: (results: SearchResults) => void) => {
  const dispatch = useAppDispatch();
  const { showAudioMerch } = useContext(MerchExp118Context);
  const [results, setResults] = useState(nothing);
  const [isReady, setIsReady] = useState(false);
  const newest = useRef(0);

  const search = useLatest(async (term: string) => {
    newest.current += 1;
    const own = newest.current;
    setIsReady(false);
    const found = await dispatch(getSearchResults(term, showAudioMerch ? "audiobooks" : "hardcovers"));
    // If "har" took number 1 and "harp" number 2, a late answer to the first finds 2 here and is
    // dropped.
    if (own !== newest.current) return;
    setIsReady(true);
    setResults(found ?? nothing);
    onResults(found ?? nothing);
  });
  // Kept in state so that one timer serves every render. A debounced function made anew on each
  // render couldn't cancel the previous one's timer.
  const [searchSoon] = useState(() => debounce((term: string) => void search.current(term), typingPause));
  useEffect(
    () => () => {
      searchSoon.cancel();
      newest.current += 1;
    },
    [searchSoon],
  );

  return {
    results,
    isReady,
    follow: (term: string) => {
      if (term.length < shortestTerm) searchSoon.cancel();
      else searchSoon(term);
    },
    /** Clears the results and ignores the response to a pending search. */
    forget: () => {
      searchSoon.cancel();
      newest.current += 1;
      setResults(nothing);
      setIsReady(false);
    },
  };
};
