/** Stand-in: the podcast episodes and what was played. */

import { createContext, type ReactNode } from "react";

interface PodcastContextValue {
  /** The newest episode has not been played yet. */
  latestEpUnplayed: boolean;
}

export const PodcastContext = createContext<PodcastContextValue>({ latestEpUnplayed: false });

export const PodcastProvider = ({ children }: { children?: ReactNode }) => children;
