/*
 * Searches the club and stores what it finds, so that the store and the caller get the same
 * results.
 */
import { searchApi } from "@/api/searchApi";
import { tryRead } from "@/services/outcome";
import type { AppThunk } from "@/store";
import { clearSearchResults, setSearchResults } from "@/store/actions";
import type { CategoryFilter, SearchResults } from "@/types";

/** A failed search finds nothing. */
export const getSearchResults =
  (term: string, formatFilter: CategoryFilter): AppThunk<Promise<SearchResults | undefined>> =>
  async (dispatch) => {
    const answer = await tryRead("The search failed", () => searchApi.query(term, formatFilter));
    // A group missing from the answer becomes an empty list. Without an answer `results` is falsy,
    // which clears the earlier results.
    const results = answer && { pdp: answer.pdp ?? [], genre: answer.genre ?? [] };
    dispatch(results ? setSearchResults(results) : clearSearchResults());
    return results ?? undefined;
  };
