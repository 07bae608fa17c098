/*
 * Searches titles and genres, with the device's country deciding whether the results are limited
 * to Canada.
 */
import { apiClient } from "@/api/apiClient";
import { queryValue } from "@/api/encode";
import { device } from "@/platform/device";
import { logEvent } from "@/services/analytics/analyticsService";
import type { CategoryFilter, SearchResults } from "@/types";

export const searchApi = {
  /** Titles and genres that match what a member has typed. */
  query: async (term: string, formatFilter: CategoryFilter) => {
    const onlyCanada = device.country() === "CA";
    const results = await apiClient.get<Partial<SearchResults> | null>(
      `search/query?s=${queryValue(term)}&onlyCanada=${onlyCanada}&formatFilter=${formatFilter}`,
      "v2/rdvn/",
    );
    // Logged only once the server has answered, so a failed search leaves no event. Nothing waits
    // for the logging.
    void logEvent("search", { search_term: term });
    return results;
  },
};
