/*
 * Turns podcast episodes into library items that can be shown and played. For each episode,
 * `toItem` builds the id and the addresses of its files once, then hands them to `playlistOf`, so
 * that the item and its playlist agree.
 */
import { settings } from "@/settings";
import type { Playlist, PodcastEpisode, PodcastLibraryItem } from "@/types";

/**
 * Compared with an episode's `podcastId`. An episode with any other id than this one is treated as
 * READLARK's.
 */
export const TOURLARK = 1;
export const READLARK = 2;

const playlistOf = (
  { title, pdpId, podcastId }: PodcastEpisode,
  files: { podEpId: string; cover: string; backgroundImage: string; url: string },
): Playlist => {
  const { podEpId, cover, backgroundImage, url } = files;
  // An episode is a single track, and its title also fills the artist's place.
  const track = { id: 0, url, title, artist: title, artwork: cover };
  const isTRLK = podcastId === TOURLARK;
  return {
    id: podEpId,
    pdpId,
    isPreview: false,
    isSelection: false,
    bookTitle: title,
    backgroundImage,
    cover,
    isTRLK,
    podcastType: isTRLK ? "TRLK" : "RDLK",
    tracks: [{ ...track, indentLevel: 0, isSectionHeader: false, isPlayable: true }],
  };
};

const toItem = (episode: PodcastEpisode): PodcastLibraryItem => {
  // The two ids are left out of the item; `podEpId` carries them from here on.
  const { podcastId, episodeId, ...shown } = episode;
  const [pictures, recordings] =
    podcastId === TOURLARK ? ["TRLK", "trlk-episodes"] : ["RDLK", "rdlk-episodes"];
  // Nothing is put between host and folder, so the host setting has to end with a slash.
  const address = (folder: string, name: string) => `${settings.staticAssetHost}${folder}/${name}`;
  // Podcast 1 and episode 57 give "1-57". `episodeNumber` relies on this order and on the hyphen.
  const podEpId = `${podcastId}-${episodeId}`;
  const cover = address(pictures, episode.coverImg);
  const backgroundImage = address(pictures, episode.backgroundImg);
  const url = address(recordings, episode.fileName);
  return {
    ...shown,
    podEpId,
    coverImg: cover,
    backgroundImg: backgroundImage,
    fileName: url,
    playlist: playlistOf(episode, { podEpId, cover, backgroundImage, url }),
  };
};

/** Episodes with whole addresses, each with the playlist that plays it. */
export const toPodcastLibraryObject = (episodes: PodcastEpisode[]) => episodes.map(toItem);

/** The episode's number as the endpoints take it: 57 for "1-57". */
export const episodeNumber = (podEpId: string) => Number(podEpId.split("-")[1]);
