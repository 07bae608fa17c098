/** Stand-in: the stored podcast episodes. */

import { createContext, type ReactNode, useContext } from "react";
import type { PodcastLibraryItem, PodcastsLibraryValue } from "@/types";

const PodcastsLibraryContext = createContext<PodcastsLibraryValue | null>(null);
const SinglePodcastContext = createContext<PodcastLibraryItem | null>(null);

export const PodcastsLibraryProvider = ({ children }: { children?: ReactNode }) => children;

export const usePodcastsLibrary = () => useContext(PodcastsLibraryContext);

/** Names the episode for the controls inside. */
export const SinglePodcastProvider = ({ children }: { id: string; children?: ReactNode }) => children;

/** The library's own copy of the episode, with the member's progress. */
export const useSinglePodcast = () => useContext(SinglePodcastContext);
