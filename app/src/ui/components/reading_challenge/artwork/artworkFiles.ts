import type { ComponentType } from "react";
import type { FilledBadgeProps } from "./FilledBadge";
import type { PastBadgeProps, RoundBadgeProps } from "./RoundBadge";

/** Drawings by the lower-case name of their badge. */
export type Drawings<Props> = ReadonlyMap<string, ComponentType<Props>>;

/** Each family of drawings, in a file that the browser fetches when it needs it. */
export const artworkFiles = {
  rc2024: async (): Promise<Drawings<RoundBadgeProps>> => (await import("./roundDrawings")).rc2024,
  pastYears: async (): Promise<Drawings<PastBadgeProps>> => (await import("./roundDrawings")).pastYears,
  rc2025: async (): Promise<Drawings<FilledBadgeProps>> => (await import("./rc2025/drawings")).drawings,
};
