/** Stand-in: the stored podcast episodes. */

import type { ReactNode } from "react";

export const PodcastsLibraryProvider = ({ children }: { children?: ReactNode }) => children;
