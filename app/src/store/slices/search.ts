/*
 * Keeps the search term and the results, which are set by separate actions. A new term leaves the
 * earlier results in place until they are replaced or cleared, and clearing them leaves the term.
 */
import type { SearchResults } from "@/types";
import { withField } from "./helpers";

export interface SearchState {
  searchTerm: string;
  searchResults: SearchResults;
}

export const SET_SEARCH_TERM = "SET_SEARCH_TERM";
export const SET_SEARCH_RESULTS = "SET_SEARCH_RESULTS";
export const CLEAR_SEARCH_RESULTS = "CLEAR_SEARCH_RESULTS";

export const setSearchTerm = (payload: string) => ({ type: SET_SEARCH_TERM, payload }) as const;
export const setSearchResults = (payload: SearchResults) => ({ type: SET_SEARCH_RESULTS, payload }) as const;
export const clearSearchResults = () => ({ type: CLEAR_SEARCH_RESULTS }) as const;

export type SearchAction = ReturnType<
  typeof setSearchTerm | typeof setSearchResults | typeof clearSearchResults
>;

const initialState: SearchState = { searchTerm: "", searchResults: { genre: [], pdp: [] } };

export const search = (state = initialState, action: SearchAction): SearchState => {
  switch (action.type) {
    case SET_SEARCH_TERM:
      return withField(state, "searchTerm", action.payload);
    case SET_SEARCH_RESULTS:
      return withField(state, "searchResults", action.payload);
    case CLEAR_SEARCH_RESULTS:
      // Reuses the initial object, so clearing twice returns the same state. A new literal would
      // never pass the identity check in `withField`.
      return withField(state, "searchResults", initialState.searchResults);
    default:
      return state;
  }
};
