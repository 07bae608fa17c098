/*
 * Loads the episodes of two podcasts, searches them and records which ones the member has played.
 * A request takes a handle from `begin` before it waits and writes its answer through it, so that
 * an answer overtaken by a newer request is dropped. Both podcasts share one set of sort and
 * filter options, which `readList` takes from the state. Playing an episode changes the list here
 * first and then tells the API.
 */
import { podcastApi } from "@/api/podcastApi";
import { createMemberState } from "@/providers/memberState";
import { logger } from "@/services/logger";
import {
  episodeNumber,
  READLARK,
  TOURLARK,
  toPodcastLibraryObject,
} from "@/services/podcasts/toPodcastLibraryObject";
import type { PodcastContextValue, PodcastLibraryItem, PodcastOptions, PodcastType } from "@/types";

interface ListsState {
  TRLKList: PodcastLibraryItem[];
  podcastList: PodcastLibraryItem[];
  /** Every episode, the newest first: the last response to a request with that order and without a filter. */
  newest: Record<PodcastType, PodcastLibraryItem[]>;
  searchResult: PodcastLibraryItem[];
  searchLoading: boolean;
  latestEpUnplayed: boolean;
  options: PodcastOptions;
}

const firstState: ListsState = {
  TRLKList: [],
  podcastList: [],
  newest: { TRLK: [], RDLK: [] },
  searchResult: [],
  searchLoading: false,
  latestEpUnplayed: false,
  options: { sortOption: "newToOld", filterOption: "all" },
};

/**
 * `list` is both the name of the state's field and the key for `begin`, so requests for one
 * podcast don't outdate those for the other.
 */
const podcasts = {
  TRLK: { id: TOURLARK, list: "TRLKList", failure: "logged- Podcastcontext getTRLKList error" },
  RDLK: { id: READLARK, list: "podcastList", failure: "logged- Podcastcontext getPodcastList error" },
} as const;

const SEARCH_PAUSE_MS = 500;

const hasNewUnplayed = (episodes: PodcastLibraryItem[]) =>
  episodes.some(({ isNewestEpisode, hasUserPlayed }) => isNewestEpisode && !hasUserPlayed);

/** Both podcasts' lists as the member sorts and filters them, and the search. */
export const createPodcastLists = () => {
  const lists = createMemberState(firstState);
  const { get, set, begin } = lists;
  let pause: ReturnType<typeof setTimeout> | undefined;

  // `before` holds the options from ahead of a change. `latestEpUnplayed` is worked out again only
  // if those sorted the newest first.
  const readList = async (type: PodcastType, before = get().options) => {
    const { id, list } = podcasts[type];
    const { options } = get();
    const read = begin(list);
    const episodes = toPodcastLibraryObject(await podcastApi.getPodcastList(id, options));
    const isWhole = options.sortOption === "newToOld" && options.filterOption === "all";
    // Takes `newest` from the state at the time of writing. The other podcast's list may have
    // arrived during the wait and must not be lost.
    read.set(({ newest }) => ({
      [list]: episodes,
      ...(before.sortOption === "newToOld" && { latestEpUnplayed: hasNewUnplayed(episodes) }),
      ...(isWhole && { newest: { ...newest, [type]: episodes } }),
    }));
  };

  const fetchList = (type: PodcastType, before?: PodcastOptions) =>
    readList(type, before).catch((error) => logger.warn(podcasts[type].failure, error));

  const search = async (text: string, read: ReturnType<typeof begin>) => {
    if (!text) {
      read.set({ searchResult: [], searchLoading: false });
      return;
    }
    try {
      const found = await podcastApi.getSearchResultForTRLKList(text);
      read.set({ searchResult: toPodcastLibraryObject(found) });
    } catch {
      // Keeps the last results.
    } finally {
      read.set({ searchLoading: false });
    }
  };

  const markedAsPlayed = (podEpId: string, podcastType: PodcastType) => {
    const { list } = podcasts[podcastType];
    const before = get()[list];
    // An id that isn't in this list leaves the state untouched.
    if (!before.some((episode) => episode.podEpId === podEpId)) return;
    const after = before.map((episode) =>
      episode.podEpId === podEpId ? { ...episode, hasUserPlayed: true } : episode,
    );
    set({ [list]: after, latestEpUnplayed: hasNewUnplayed(after) });
  };

  const operations = {
    updateSortAndFilterOptions: async (options, isTRLK = true) => {
      const before = get().options;
      // Must precede the fetch, which reads its options from the state.
      set({ options });
      await fetchList(isTRLK ? "TRLK" : "RDLK", before);
    },
    getSearchResult: (text) => {
      clearTimeout(pause);
      // Makes a pending search outdated: its response would be for another text.
      const read = begin("search");
      // Shows loading from the first keystroke on, before any request is sent.
      read.set({ searchLoading: true });
      // Typing "ca" and then "cat" 200 ms later sends one request, for "cat", 700 ms after the
      // first keystroke.
      pause = setTimeout(() => void search(text, read), SEARCH_PAUSE_MS);
    },
    // Rejects when the request fails, so the caller has to handle it. `loadMoreTRLK` logs the
    // error instead.
    readList: (type) => readList(type),
    loadMoreTRLK: () => fetchList("TRLK"),
    markedAsPlayed,
    getEpisode: async (episodeId) => {
      const [episode] = toPodcastLibraryObject([await podcastApi.getPodcastEpisode(episodeId)]);
      return episode!;
    },
  } satisfies Partial<PodcastContextValue>;

  return {
    lists,
    operations,
    load: async () => {
      // `fetchList` catches its own errors, so the second podcast loads even if the first one
      // fails.
      await fetchList("TRLK");
      await fetchList("RDLK");
    },
    /** Tells the club of the first time that an episode plays. */
    markPlaying: async (podEpId: string) => {
      const { TRLKList, podcastList } = get();
      // Does nothing until both lists have episodes.
      if (!TRLKList.length || !podcastList.length) return;
      const episode = [...TRLKList, ...podcastList].find((listed) => listed.podEpId === podEpId);
      if (!episode || episode.hasUserPlayed) return;
      // Marked before the request, so that a second call during the wait stops at `hasUserPlayed`
      // and the club is told once. The mark stays if the request fails.
      markedAsPlayed(podEpId, episode.playlist.podcastType ?? "TRLK");
      try {
        await podcastApi.markedAsPlayed(episodeNumber(podEpId));
      } catch (error) {
        logger.warn("logged- Podcastcontext markedAsPlayed error", error);
      }
    },
  };
};
