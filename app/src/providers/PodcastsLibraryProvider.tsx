import {
  createContext,
  type ReactNode,
  useContext,
  useEffect,
  useRef,
  useState,
  useSyncExternalStore,
} from "react";
import { podcastApi } from "@/api/podcastApi";
import { useAccount } from "@/providers/AccountProvider";
import { useAppStatus } from "@/providers/AppStatusProvider";
import { signedInMember } from "@/services/account/signedInMember";
import { logger } from "@/services/logger";
import { READLARK, TOURLARK, toPodcastLibraryObject } from "@/services/podcasts/toPodcastLibraryObject";
import { stored } from "@/services/storedValues";
import type { PodcastLibraryItem, PodcastOptions, PodcastsLibraryValue } from "@/types";
import { claimKept } from "./libraries/createLibrary";
import { playPodcast } from "./podcasts/playPodcast";
import { playable, podcastMemoryLibrary } from "./podcasts/podcastLibrary";

const { dispatch, get, subscribe } = podcastMemoryLibrary;

/** Loads the member's stored episodes, with none of them playing. */
const restore = async (member: number) => {
  const isSameMember = signedInMember.mark();
  await claimKept(stored.podcastsOwner, member, () => stored.podcasts.write([]));
  const kept = await stored.podcasts.read();
  if (!isSameMember()) return;
  dispatch({ type: "replace", payload: kept.map((item) => ({ ...item, playerStatus: playable })) });
};

const ALL: PodcastOptions = { sortOption: "newToOld", filterOption: "all" };

const mergeFromClub = async () => {
  const isSameMember = signedInMember.mark();
  const readlark = await podcastApi.getPodcastList(READLARK, ALL);
  const tourlark = await podcastApi.getPodcastList(TOURLARK, ALL);
  if (isSameMember())
    dispatch({ type: "merge", payload: toPodcastLibraryObject([...readlark, ...tourlark]) });
};

const value: PodcastsLibraryValue = { playPodcast, libraryDispatch: { current: dispatch } };

const PodcastsLibraryContext = createContext<PodcastsLibraryValue | null>(null);
const SinglePodcastContext = createContext<PodcastLibraryItem | null>(null);

/** Restores how far the member got in each episode, and adds the other episodes that the club lists. */
export const PodcastsLibraryProvider = ({ children }: { children?: ReactNode }) => {
  const member = useAccount().account?.id;
  const { isOnline } = useAppStatus();
  const before = useRef<number | undefined>(undefined);
  const [restoredFor, setRestoredFor] = useState<number>();

  useEffect(() => {
    const earlier = before.current;
    before.current = member;
    // The next member must not see the episodes of the one before.
    if (earlier !== undefined && earlier !== member) dispatch({ type: "replace", payload: [] });
    if (member === undefined) return;
    restore(member)
      .catch((error) => logger.warn("Error initializing library", error))
      .finally(() => setRestoredFor(member));
  }, [member]);

  useEffect(() => {
    if (!isOnline || member === undefined || restoredFor !== member) return;
    // If this fails, `usePlayEpisode` adds the episode that the member plays.
    mergeFromClub().catch(() => {});
  }, [isOnline, member, restoredFor]);

  return <PodcastsLibraryContext.Provider value={value}>{children}</PodcastsLibraryContext.Provider>;
};

/** Null outside the provider. */
export const usePodcastsLibrary = () => useContext(PodcastsLibraryContext);

/** Provides the episode with this id to `useSinglePodcast` in the components inside. */
export const SinglePodcastProvider = ({ id, children }: { id: string; children?: ReactNode }) => {
  const episode = useSyncExternalStore(subscribe, () => get().find(({ podEpId }) => podEpId === id) ?? null);
  return <SinglePodcastContext.Provider value={episode}>{children}</SinglePodcastContext.Provider>;
};

/** The library's own copy of the episode, with the member's progress. */
export const useSinglePodcast = () => useContext(SinglePodcastContext);
