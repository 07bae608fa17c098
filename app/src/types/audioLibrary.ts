import type { BoxRecord } from "./box";
import type { ListeningProgress, Playlist, PodcastType } from "./player";
import type { RichText } from "./richText";

/** An item's state in the shared player. At most one item of a library plays or is paused. */
export interface PlayerStatus {
  status: "stopped" | "playing" | "paused";
  /** Can be handed to the player. */
  isPlayable: boolean;
}

export interface DownloadStatus {
  status: "not-downloaded" | "downloading" | "queued" | "downloaded" | "failed";
  /** From 0 to 1. */
  progress: number;
  bytesReceived: number;
  totalBytes: number;
  /** Why the download failed. */
  message?: string;
}

/** A purchased audiobook as the club sends it. */
export interface PurchasedAudiobook {
  digitalAssetId: number;
  pdpId: number;
  title: string;
  authors: string[];
  /** Names of pictures. */
  audioBookImg: string;
  backgroundImg: string;
  /** The name of the book's folder and manifest. */
  fileName: string;
  /** Bytes of the whole download. */
  fileSize: number;
  hasFuturePubDate?: boolean;
  /** Its first entry is shown until the book is published. */
  delayedDeliveryMessage?: RichText[];
}

export interface AudiobookLibraryItem extends PurchasedAudiobook {
  progress: ListeningProgress;
  downloadStatus: DownloadStatus;
  playerStatus: PlayerStatus;
  /** The playlist of the downloaded files. */
  playlist?: Playlist;
}

/** The response to buying or redeeming an audiobook. */
export interface AudiobookPurchase {
  /** The member's whole library. */
  audioBooks: PurchasedAudiobook[];
  /** Hearbits earned by this purchase, and in total. */
  earnings?: number;
  totalEarnings?: number;
  box?: BoxRecord;
}

/** An episode as the club sends it. */
export interface PodcastEpisode {
  /** 1 is Tourlark, 2 Readlark. */
  podcastId: number;
  episodeId: number;
  title: string;
  /** Names of files. */
  coverImg: string;
  backgroundImg: string;
  fileName: string;
  /** The book it is about. */
  pdpId: number;
  pdp?: { id: number; title: string };
  hasFuturePubDate?: boolean;
  pubDate: string;
  /** Seconds. */
  fileLength: number;
  /** HTML. */
  description: string | null;
  isNewestEpisode: number;
  countryCode?: string;
  hasUserPlayed?: boolean;
}

/** An episode with whole addresses in place of the names of its files. */
export interface PodcastLibraryItem extends Omit<PodcastEpisode, "podcastId" | "episodeId"> {
  /** "1-57" is episode 57 of podcast 1. */
  podEpId: string;
  playlist: Playlist;
  /** Present for episodes of the library. */
  progress?: ListeningProgress;
  playerStatus?: PlayerStatus;
}

/** One chapter's part of a download. */
export interface ChapterDownloadStatus {
  fileName: string;
  bytesReceived: number;
  downloaded: boolean;
  errored: boolean;
  errorMessage?: string;
}

/** Every change of a library. `Id` is the key of its items. */
export type LibraryAction<Item, Id, ServerItem = Item> =
  | { type: "replace"; payload: Item[] }
  | { type: "merge"; payload: ServerItem[] }
  | { type: "delete" | "finish" | "play"; payload: Id }
  | { type: "progress"; payload: { id: Id; progress: ListeningProgress } }
  | { type: "stop" | "pause" | "resume" }
  | { type: "playlist"; payload: { id: Id; playlist: Playlist } }
  | { type: "download"; payload: { id: Id; status: DownloadStatus } }
  | { type: "able-to-play"; payload: { id: Id } }
  | { type: "track-status"; payload: { id: Id; statuses: ChapterDownloadStatus[] } };

export type AudiobookAction = LibraryAction<AudiobookLibraryItem, number, PurchasedAudiobook>;
export type PodcastAction = LibraryAction<PodcastLibraryItem, string>;

export type PodcastSort = "newToOld" | "oldToNew";
export type PodcastFilter = "all" | "unplayed";

export interface PodcastOptions {
  sortOption: PodcastSort;
  filterOption: PodcastFilter;
}

/** Both podcasts' episodes as the screens show them. */
export interface PodcastContextValue {
  /** A search waits or runs. */
  searchLoading: boolean;
  /** Tourlark's episodes, as sorted and filtered. */
  TRLKList: PodcastLibraryItem[];
  searchResult: PodcastLibraryItem[];
  /** Readlark's episodes, as sorted and filtered. */
  podcastList: PodcastLibraryItem[];
  /** The options hold for both podcasts, but only the list of the given one is read anew. */
  updateSortAndFilterOptions: (options: PodcastOptions, isTRLK?: boolean) => Promise<void>;
  /** Searches after a pause in typing. */
  getSearchResult: (text: string) => void;
  /** Reads a podcast's list for a page that has none yet. Throws on failure. */
  readList: (type: PodcastType) => Promise<void>;
  loadMoreTRLK: () => Promise<void>;
  markedAsPlayed: (podEpId: string, podcastType: PodcastType) => void;
  /** The newest episode has not been played yet. */
  latestEpUnplayed: boolean;
  /** By the episode's own number. */
  getEpisode: (episodeId: number | string) => Promise<PodcastLibraryItem>;
  mostRecentList: (isTRLK: boolean, limit: number) => PodcastLibraryItem[];
}

export interface PodcastsLibraryValue {
  /** Plays the episode from where the member left it, or pauses it while it plays. Fails when it can't be played. */
  playPodcast: (episode: PodcastLibraryItem) => Promise<void>;
  libraryDispatch: { current: (action: PodcastAction) => void };
}
