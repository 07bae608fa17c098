import type { ReactNode } from "react";

export const PodcastsLibraryProvider = ({ children }: { children?: ReactNode }) => children;
